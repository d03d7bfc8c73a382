import type { CommonFileModel } from '@/api_repository/models';
import { overlay } from '@/core/overlay';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { getFileImageIconByDot } from '../../doctor/profile/doctorProfile';
import { extensionOf, openAttachment } from './attachment';
import './AttachmentList.css';

interface Props {
  files: readonly CommonFileModel[];
  /** While they can still be taken away; gets the file's position. */
  onDelete?: (index: number) => void;
  /** One line for each file, for lists that stand in the middle of a form. */
  isCompact?: boolean;
}

/** Files that belong to a form or a report; a tap shows one. */
export function AttachmentList({ files, onDelete, isCompact = false }: Props) {
  if (files.length === 0) return null;
  const remove = (index: number) => {
    // The next file moves under the finger.
    overlay.settle();
    onDelete?.(index);
  };
  return (
    <ul className={isCompact ? 'attachments attachments-compact' : 'attachments'}>
      {files.map((file, index) => (
        <li key={`${file.url} ${index}`}>
          <button type="button" className="attachment" disabled={!file.url} onClick={() => openAttachment(file)}>
            {getFileImageIconByDot(extensionOf(file.url)) ?? getFileImageIconByDot('.pdf')}
            <span className="attachment-text">
              <span className="two-lines">{file.name}</span>
              {onDelete && !isCompact && <small>上传成功</small>}
            </span>
            {isCompact && !onDelete && <span className="attachment-preview">预览</span>}
          </button>
          {onDelete && (
            <button type="button" className="attachment-delete" aria-label={`删除${file.name}`} onClick={() => remove(index)}>
              {WidgetImage.asset('images/common_delete_gray.png')}
            </button>
          )}
        </li>
      ))}
    </ul>
  );
}
