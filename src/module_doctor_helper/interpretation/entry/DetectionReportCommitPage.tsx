/*
 * Lets the doctor write an interpretation, attach files and hand both in. The text and the files
 * live in a DetectionReportCommitBloc, which useDraft keeps under the order's id; the page changes
 * the files through bloc.set and reads the text from the editor. Submitting checks the text here
 * first, then leaves publishing and sending to the bloc, and ends the draft only when that
 * succeeds.
 */
import { observer } from 'mobx-react-lite';
import type { CommonFileModel, OrderItemEntity } from '@/api_repository/models';
import { mostAttachments, tooManyAttachments } from '@/base_business/files/attachments/addAttachment';
import { attachmentsHint, UploadedAttachments } from '@/base_business/files/attachments/UploadedAttachments';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { isBlank } from '@/base_business/files/rich_text/isBlank';
import { nav } from '@/core/navigation';
import { CommonButton, KeyboardConfig, NvrAppBar, ToastUtil, WidgetImage } from '@/ui_kit';
import { RichTextField } from '@/ui_kit/editor/RichTextField';
import { LabelledRows } from '@/base_business/page_parts/detail_pages/LabelledRows';
import { DetectionReportCommitBloc } from './DetectionReportCommitBloc';
import './entry.css';

export interface EntryArguments {
  data: OrderItemEntity;
}

/**
 * Exactly 500 still passes, 501 is refused.
 */
const mostCharacters = 500;

/** Where the doctor interprets a patient's report: a text with pictures, and documents for the patient to keep. */
export const DetectionReportCommitPage = observer(function DetectionReportCommitPage({ data: order }: EntryArguments) {
  const { id = 0 } = order;
  // The order's id is part of the name, so that what was written for one order does not turn up in
  // another.
  const { form: bloc, finish } = useDraft({ of: `interpretation of order ${id}`, create: () => new DetectionReportCommitBloc(id), isKeptSilently: true });
  // Puts a new array in place of the old one, since files is readonly. It does not check the
  // number of files itself.
  const addFile = (file: CommonFileModel) => bloc.set({ files: [...bloc.files, file] });

  const chooseTemplate = async () => {
    // Resolves with the file picked from the template list, or with nothing when the doctor goes
    // back without one.
    const file = await nav.push<CommonFileModel>('/pageDetectionReportTemplateList');
    if (!file) return;
    // A template is checked against the limit here, because it does not come through
    // UploadedAttachments.
    if (bloc.files.length < mostAttachments) addFile(file);
    else ToastUtil.show(tooManyAttachments);
  };
  const submit = async () => {
    const { parts } = bloc.editor;
    // Pictures are inserts that are not strings and add nothing to the length, but line breaks do
    // count: "AB\n", a picture and "C\n" make 5. The length is in UTF-16 units, so that most emoji
    // count as two or more.
    const text = parts.map(({ insert }) => (typeof insert === 'string' ? insert : '')).join('');
    if (isBlank(parts)) ToastUtil.show('请输入');
    else if (text.length > mostCharacters) ToastUtil.show(`最多输入${mostCharacters}个字符`);
    else if (await bloc.submit()) {
      // Reached only when submit gave true. After a failure the draft is not finished and the
      // doctor can try again with the same text and files.
      finish();
    }
  };

  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '录入解读报告' })}
      <main className="page-cards">
        <div className="detail-card interpretation-editor">
          <RichTextField controller={bloc.editor} title="结果分析" />
        </div>
        <section className="detail-card interpretation-files">
          <header>
            <h2>上传附件</h2>
            <button type="button" onClick={() => void chooseTemplate()}>
              查看解读模板
              {WidgetImage.asset('images/common_to_right.png')}
            </button>
          </header>
          <p>{attachmentsHint}</p>
          <UploadedAttachments files={bloc.files} onAdd={addFile} onDelete={(index) => bloc.set({ files: bloc.files.toSpliced(index, 1) })} />
        </section>
        <section className="detail-card">
          <LabelledRows
            rows={[
              ['表单号', order.serialNo],
              ['受检者', order.patientName],
              ['随检医生', order.doctorName],
              ['解读时间', ''],
            ]}
          />
        </section>
      </main>
      {CommonButton.bottomButton(() => void submit(), { title: '提交' })}
      {KeyboardConfig.buildDoneForIOSConfig()}
    </div>
  );
});
