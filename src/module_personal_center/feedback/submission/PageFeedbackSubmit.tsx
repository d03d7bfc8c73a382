/*
 * Lets the doctor write feedback with a contact number, a description and pictures. The page takes
 * its form from useDraft, the observed FeedbackEdit changes it, and the confirm button has the
 * form check and send itself. With a ticket id the page follows up that ticket and can show the
 * earlier exchange; without one it offers the way to the feedback history.
 */
import { observer } from 'mobx-react-lite';
import type { TraceBean } from '@/api_repository/models';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { UploadedPictures } from '@/base_business/files/image_upload/UploadedPictures';
import { nav } from '@/core/navigation';
import { CommonButton, CommonListItem, NvrAppBar, TextArea, WidgetImage } from '@/ui_kit';
import { FeedBackAndAnswer } from '../exchange/FeedBackAndAnswer';
import { FeedbackSubmitController } from './FeedbackSubmitController';
import './submission.css';

interface Props {
  /** Given when the doctor writes again because he wasn't helped. */
  ticketId?: number;
  exchange?: TraceBean;
}

/** Writes to the service staff; closes with true when it was sent. */
export function PageFeedbackSubmit({ ticketId, exchange }: Props) {
  // The ticket id is part of the draft's name, so what was begun for ticket 7 is kept apart from a
  // draft for ticket 8 or for a new ticket.
  const { form, finish } = useDraft({
    of: `feedback on ticket ${ticketId ?? 'new'}`,
    create: () => new FeedbackSubmitController(ticketId),
    isKeptSilently: true,
  });
  const submit = async () => {
    // A refused or unsent form answers false, and the page then stays open with the input in
    // place. Callers such as FeedbackBottom wait for the true given here.
    if (await form.workOrderSubmit()) finish(true);
  };
  return (
    <div className="page">
      {NvrAppBar.titleAppbar('反馈详情')}
      <main className="page-cards">
        <FeedbackEdit form={form} />
        {exchange && <FeedBackAndAnswer trace={[exchange]} />}
        {CommonButton.singleConfirmButton(() => void submit())}
        {ticketId === undefined && (
          <button type="button" className="feedback-history" onClick={() => void nav.push('/pageFeedBackList')}>
            查看历史反馈
            {WidgetImage.asset('images/common_to_right.png')}
          </button>
        )}
      </main>
    </div>
  );
}

/**
 * Must be an observer: the page itself isn't one, so a change to the form's pictures is drawn
 * because this component reads them while rendering. Adding and deleting set a new array instead
 * of changing the old one, and the adding callback reads form.pictures at the time of the call, so
 * uploads that finish one after another don't overwrite each other. Deleting goes by address and
 * removes every equal one.
 */
const FeedbackEdit = observer(function FeedbackEdit({ form }: { form: FeedbackSubmitController }) {
  const { contact, problem, pictures } = form;
  return (
    <section className="detail-card feedback-edit">
      {CommonListItem.listItem(contact, '请输入手机号', '联系方式', { keyboardType: 'tel', maxLength: 11 })}
      {CommonListItem.simpleListItem('问题描述')}
      <TextArea controller={problem} hint="请在此输入你要反馈的问题" lines={7} maxLength={300} />
      <p>
        上传图片<small>（最多上传5张，支持jpg/png/jpeg等格式）</small>
      </p>
      <UploadedPictures
        pictures={pictures}
        most={5}
        use="feedback"
        onAdd={(address) => form.set({ pictures: [...form.pictures, address] })}
        onDelete={(address) => form.set({ pictures: form.pictures.filter((other) => other !== address) })}
      />
    </section>
  );
});
