/*
 * Shows the attachment lists in their variants beside the two ways to add a file. All exhibits
 * share one list in state, so a file added or deleted in one changes the others too.
 */
import { useState } from 'react';
import { Exhibit, GallerySection } from '@/ui_kit/gallery/GallerySection';
import { CommonButton } from '@/ui_kit/buttons/CommonButton';
import { addAttachment } from './addAttachment';
import { readAttachments } from './attachment';
import { AttachmentList } from './AttachmentList';
import { UploadedAttachments } from './UploadedAttachments';

/**
 * Three files: one short name, one long enough to strain the layout, and a picture. The comma at
 * the end adds no fourth.
 */
const addresses =
  'https://files.example/1/血常规检查报告.pdf,https://files.example/1/2024年第一季度心血管内科多学科会诊病例讨论记录与随访计划（最终修订稿）.docx,https://files.example/1/CT.png,';

export default function Attachments() {
  // Passed as a function so that the text is parsed on the first render only.
  const [files, setFiles] = useState(() => readAttachments(addresses));
  // Goes by position, so of two files with the same address only the chosen one disappears.
  const remove = (index: number) => setFiles((present) => present.filter((_, position) => position !== index));
  const add = async () => {
    const file = await addAttachment(files.length, { withPictures: true });
    // The upload takes time; adding to `present` rather than `files` keeps what was added or
    // deleted meanwhile.
    if (file) setFiles((present) => [...present, file]);
  };
  return (
    <GallerySection title="Attachments">
      {() => (
        <>
          <Exhibit name="addAttachment">{CommonButton.borderButton(() => void add(), '点击上传', { height: 32 })}</Exhibit>
          <Exhibit name="UploadedAttachments">
            <UploadedAttachments files={files} onAdd={(file) => setFiles((present) => [...present, file])} onDelete={remove} />
          </Exhibit>
          <Exhibit name="AttachmentList to read">
            <AttachmentList files={files} />
          </Exhibit>
          <Exhibit name="AttachmentList compact">
            <AttachmentList files={files} onDelete={remove} isCompact />
          </Exhibit>
          <Exhibit name="AttachmentList compact to read">
            <AttachmentList files={files} isCompact />
          </Exhibit>
        </>
      )}
    </GallerySection>
  );
}
