import { useEffect } from 'react';
import { S } from '@/core/screen';
import { WidgetImage } from '../pictures/WidgetImage';
import { WidgetText } from '../texts/WidgetText';
import { ToastUtil } from '../toast/ToastUtil';
import type { QuillController } from './QuillController';
import { QuillEditor } from './QuillEditor';
import { QuillTextButton } from './QuillTextButton';
import './RichTextField.css';

interface Props {
  controller: QuillController;
  title: string;
  hint?: string;
  /** On the button that puts a picture in. */
  pictureText?: string;
  isRequired?: boolean;
  /** Takes the height of its box instead of one of its own. */
  isFilling?: boolean;
}

/** A document with pictures under its title. The pictures stay on the phone until the page sends the document. */
export function RichTextField(props: Props) {
  const { controller, title, hint = '请输入', pictureText = '点击添加图片', isRequired = false, isFilling = false } = props;
  useEffect(() => {
    if (controller.hasLostPictures) ToastUtil.show('图片未能保留，请重新添加');
  }, [controller]);
  const keepPicture = (picture: File) => {
    controller.insertText(controller.selection.index, '\n');
    return Promise.resolve(URL.createObjectURL(picture));
  };
  return (
    <section className={isFilling ? 'rich-text-field rich-text-field-filling' : 'rich-text-field'}>
      <header>
        {isRequired && WidgetImage.asset('images/common_star_tip_icon.png')}
        <h2>{title}</h2>
        <QuillTextButton controller={controller} onImagePickCallback={keepPicture}>
          {WidgetText.getTextNormal(pictureText, { color: 'var(--green)', fontSize: S(14) })}
        </QuillTextButton>
      </header>
      <div className="rich-text-field-box">
        <QuillEditor controller={controller} placeholder={hint} label={title} />
      </div>
    </section>
  );
}
