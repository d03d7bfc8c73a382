import { HttpManagerClient } from '@/core/http/HttpManagerClient';
import { CheckPayPwdModel, CommonBaseResponse, MeetingListModel, MeetingScheduleListModel } from './models';
import { fixed, get, int, post, service, text } from './operation';

/** The doctor's consultation meetings, which stand on the shorter base address. */
export const apiClientMeeting = service(
  {
    scheduleList: get('order/hz/schedule/list', [], MeetingScheduleListModel),
    meetingList: get('order/hz/list', [text('status'), int('pageNo'), fixed('pageSize', 10)], MeetingListModel),
    uploadVideo: post('order/hz/uploadVideo', [int('id'), text('videoUrl')], CommonBaseResponse),
    /** True: the meeting already has a video. */
    uploadVideoDetect: post('order/hz/uploadVideo/detect', [int('id')], CheckPayPwdModel),
  },
  () => HttpManagerClient.shortClientBaseUrl,
);
