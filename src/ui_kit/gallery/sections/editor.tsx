/*
 * Mounts a rich text field with a button that reports the controller's parts in short form. A
 * string insert is reported as it is, an object insert only as the list of its keys, so { image:
 * '…' } becomes ['image'].
 */
import { useState } from 'react';
import { QuillController } from '../../editor/QuillController';
import { RichTextField } from '../../editor/RichTextField';
import { Exhibit, GallerySection } from '../GallerySection';

export default function Editor() {
  // The field and the button must share this one controller, or the report would miss what was
  // typed.
  const [controller] = useState(() => new QuillController());
  return (
    <GallerySection title="Editor">
      {(report) => (
        <Exhibit name="RichTextField">
          <RichTextField controller={controller} title="结果分析" />
          <button
            type="button"
            onClick={() => report(controller.parts.map(({ insert }) => (typeof insert === 'string' ? insert : Object.keys(insert))))}
          >
            Report
          </button>
        </Exhibit>
      )}
    </GallerySection>
  );
}
