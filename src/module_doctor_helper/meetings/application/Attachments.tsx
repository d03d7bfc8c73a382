/*
 * Lets the doctor add and remove files for one text of the meeting application. The form owns the
 * addresses: this component reads the list that it is told to show, and sends each change back
 * through addFile and removeFile.
 */
import { observer } from 'mobx-react-lite';
import { addAttachment } from '@/base_business/files/attachments/addAttachment';
import { joinAddresses, readAttachments } from '@/base_business/files/attachments/attachment';
import { AttachmentList } from '@/base_business/files/attachments/AttachmentList';
import { WidgetImage } from '@/ui_kit';
import type { DoctorMeetingCommitBloc, FileList } from './DoctorMeetingCommitBloc';

interface Props {
  form: DoctorMeetingCommitBloc;
  list: FileList;
}

/** The files of one text of the form. */
export const Attachments = observer(function Attachments({ form, list }: Props) {
  const files = form.choices[list];
  const add = async () => {
    // The current count goes along so that the limit can be applied. Without a returned address
    // nothing is added.
    const file = await addAttachment(files.length, { withPictures: true, limitText: '最多上传5个文件' });
    if (file?.url) form.addFile(list, file.url);
  };
  // The rows must keep the order of the addresses, because deletion hands the form an index, not
  // an address.
  return (
    <div className="meeting-attachments">
      <button type="button" onClick={() => void add()}>
        {WidgetImage.asset('images/common_add_file.png')}
        添加附件
      </button>
      <p>支持jpg、png、jpeg、pdf、doc、docx文件,30M以内,最多上传5个</p>
      <AttachmentList files={readAttachments(joinAddresses(files))} onDelete={(index) => form.removeFile(list, index)} isCompact />
    </div>
  );
});
