/*
 * Lets the doctor fill in and send a report for one order. The form object from useDraft is the
 * only state: both cards read it as observers and write through its set method, the text fields
 * through their own controllers. Saving asks the form for its complaint first and leaves the page
 * only after the server has the report.
 */
import { observer } from 'mobx-react-lite';
import { attachmentsHint, UploadedAttachments } from '@/base_business/files/attachments/UploadedAttachments';
import { CalendarTool } from '@/base_business/page_parts/date_pickers/CalendarTool';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { UploadedPictures } from '@/base_business/files/image_upload/UploadedPictures';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { CommonButton, CommonListItem, CommonRadio, NvrAppBar, ToastUtil, WidgetImage } from '@/ui_kit';
import { asFiles, ExamineServiceUploadController, onPaper } from './ExamineServiceUploadController';
import './report-upload.css';

/** Brings the report of an examination to its patient, as pictures of the paper or as files. */
export const PageExamineServiceUpload = observer(function PageExamineServiceUpload({ orderId }: { orderId: number }) {
  // The order's id is part of the draft's name, so reports on two orders do not share one name.
  const { form: report, leave, finish } = useDraft({ of: `report of order ${orderId}`, create: () => new ExamineServiceUploadController(orderId) });
  // A complaint ends the attempt with a toast before anything is sent. When save gives false the
  // page stays open with all entries, and the doctor can try again.
  const save = async () => {
    if (report.complaint) return ToastUtil.nativeShow(report.complaint);
    if (await report.save()) finish();
  };
  return (
    <div className="page">
      {NvrAppBar.titleAppbar('上传检测报告', { leftCallback: leave })}
      <main className="page-cards">
        <Facts report={report} />
        <Content report={report} />
      </main>
      {CommonButton.bottomButton(() => void save(), { title: '保存' })}
    </div>
  );
});

interface PartProps {
  report: ExamineServiceUploadController;
}

const Facts = observer(function Facts({ report }: PartProps) {
  const { title, organisation, detectionTime } = report;
  // The tapped day is cut down to its first millisecond before it is stored, which is the form
  // that detectionTime promises. Tapping 15:30 of a day and tapping its morning therefore store
  // the same number.
  const chooseDay = () =>
    CalendarTool.showDateDialog(
      () => undefined,
      (day) => report.set({ detectionTime: TimeUtil.dayWithZeroMillis(day.getTime()) }),
      { defaultSelectDay: new Date(detectionTime), ignoreSelectBeforeToday: false },
    );
  return (
    <section className="row-card">
      {CommonListItem.listItem(title, '例如血常规检查', '报告名称')}
      {CommonListItem.listItemWithSelect(detectionTime ? TimeUtil.getNowTimeFormatAll(detectionTime) : '请选择', '检测时间', { onTap: chooseDay })}
      {CommonListItem.listItem(organisation, '请输入检测机构名称', '检测机构')}
    </section>
  );
});

const Content = observer(function Content({ report }: PartProps) {
  const { type, pictures, files } = report;
  // Changing the type sets nothing but the type, so pictures already uploaded are there again when
  // the doctor switches back.
  const choice = (value: number, label: string) => (
    <CommonRadio value={value} groupValue={type} label={label} onChanged={() => report.set({ type: value })} />
  );
  // New pictures and files are appended to what the report holds at that moment, not to the list
  // of this rendering; two uploads that end shortly after one another thus both stay. A picture is
  // deleted by its address, which takes out every entry with that address, a file by its position.
  return (
    <section className="detail-card report-form-content">
      <h2>
        {WidgetImage.asset('images/page_certify_require_warning.png')}
        上传报告类型
      </h2>
      <small>{type === onPaper ? '（最多上传9张）' : attachmentsHint}</small>
      <div className="report-form-types" role="radiogroup" aria-label="上传报告类型">
        {choice(onPaper, '纸质报告')}
        {choice(asFiles, '附件')}
      </div>
      {type === onPaper ?
        <UploadedPictures
          pictures={[...pictures]}
          most={9}
          label="报告"
          onAdd={(address) => report.set({ pictures: [...report.pictures, address] })}
          onDelete={(address) => report.set({ pictures: report.pictures.filter((other) => other !== address) })}
        />
      : <UploadedAttachments
          files={files}
          onAdd={(file) => report.set({ files: [...report.files, file] })}
          onDelete={(index) => report.set({ files: files.filter((_, position) => position !== index) })}
        />
      }
    </section>
  );
});
