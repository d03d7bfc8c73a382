import { useState } from 'react';
import { S } from '@/core/screen';
import { WidgetText } from '../..';
import { QuillController } from '../../editor/QuillController';
import { QuillEditor } from '../../editor/QuillEditor';
import { QuillTextButton } from '../../editor/QuillTextButton';
import { Exhibit, GallerySection } from '../GallerySection';

export default function Editor() {
  const [controller] = useState(() => new QuillController());
  const keep = (picture: File) => {
    controller.insertText(controller.selection.index, '\n');
    return Promise.resolve(URL.createObjectURL(picture));
  };
  return (
    <GallerySection title="Editor">
      {(report) => (
        <Exhibit name="QuillEditor">
          <QuillTextButton controller={controller} onImagePickCallback={keep}>
            {WidgetText.getTextNormal('点击添加图片', { color: '#1AB370', fontSize: S(14) })}
          </QuillTextButton>
          <div style={{ height: 300, border: '0.5px solid #EEEEEE', borderRadius: 8 }}>
            <QuillEditor controller={controller} placeholder="请输入" />
          </div>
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
