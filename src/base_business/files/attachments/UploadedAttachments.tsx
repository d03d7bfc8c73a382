import type { CommonFileModel } from '@/api_repository/models';
import { CommonButton } from '@/ui_kit/buttons/CommonButton';
import { addAttachment } from './addAttachment';
import { AttachmentList } from './AttachmentList';
import './UploadedAttachments.css';

interface Props {
  /** Which the form holds. */
  files: readonly CommonFileModel[];
  /** An upload may end after another one: add the file to those of that moment. */
  onAdd: (file: CommonFileModel) => void;
  onDelete: (index: number) => void;
}

export const attachmentsHint = '（支持doc、docx、pdf文件，30M以内，最多上传5个)';

/** The documents of a form: a button that adds one, then those there are. */
export function UploadedAttachments({ files, onAdd, onDelete }: Props) {
  const add = async () => {
    const file = await addAttachment(files.length);
    if (file) onAdd(file);
  };
  return (
    <div className="uploaded-attachments">
      {CommonButton.borderButton(() => void add(), '点击上传', { height: 32, fontSize: 12 })}
      <AttachmentList files={files} onDelete={onDelete} />
    </div>
  );
}
