/*
 * Builds the example sheets that tell a doctor how to photograph himself and his papers. All of
 * them go through `showDemoDialog`, which gives them the same frame and hands back the route of
 * the open dialog. The portrait sheet also offers to take or pick a picture, while the sheets for
 * papers only show examples through `showPapers`.
 */
import type { ReactNode } from 'react';
import { nav, type Route } from '@/core/navigation';
import { S } from '@/core/screen';
import { CommonButton, WidgetImage } from '@/ui_kit';
import './DoctorInfoDemo.css';

/**
 * Each text is also the React key of its row, so no two may be equal.
 */
const goodAvatar = ['纯色背景', '清晰的工作服免冠照', '露出正脸及肩部，头顶留空'];

/**
 * Keyed by `text` as well, not by the picture.
 */
const badAvatars = [
  { picture: 'images/doctor_demo_avatar_wrong1.png', text: '请勿背景杂乱或虚化' },
  { picture: 'images/doctor_demo_avatar_wrong2.png', text: '请勿使用自拍、美颜滤镜等生活照或者模糊头像' },
  { picture: 'images/doctor_demo_avatar_wrong3.png', text: '请勿戴口罩、大头照、头顶截断' },
];

/** Shows what the pictures of a certification should look like. Each function gives the open sheet, to be closed by the caller. */
export class DoctorInfoDemo {
  /**
   * The content is built once, when the sheet is opened, so it doesn't follow later changes of
   * what it was made from.
   */
  static showDemoDialog(content: ReactNode): Route {
    return nav.openDialog(() => (
      <div className="demo-sheet" role="dialog">
        {content}
      </div>
    ));
  }

  /**
   * The buttons run their callbacks and nothing more. A caller who wants the sheet gone closes the
   * returned route himself, as `pickAvatar` does before it starts the camera or the gallery.
   */
  static showAvatarDemoDialog(onCamera: () => void, onGallery: () => void): Route {
    return this.showDemoDialog(
      <>
        <h2>头像上传注意事项</h2>
        <div className="demo-sheet-scroll goes-on">
          <div className="demo-sheet-example">
            {WidgetImage.asset('images/doctor_demo_avatar_header.png', { width: S(92) })}
            <div>
              <h3>正确示例</h3>
              {goodAvatar.map((text) => (
                <p key={text}>
                  {WidgetImage.asset('images/doctor_demo_avatar_right_icon.png')}
                  {text}
                </p>
              ))}
            </div>
          </div>
          <h3>错误示例</h3>
          {badAvatars.map(({ picture, text }) => (
            <div key={text} className="demo-sheet-example">
              {WidgetImage.asset(picture, { width: S(60) })}
              <p>
                {WidgetImage.asset('images/doctor_demo_avatar_wrong_icon.png')}
                {text}
              </p>
            </div>
          ))}
        </div>
        <p className="demo-sheet-note">为确保头像符合上述要求，平台会对您上传的图片做相关处理</p>
        <div className="demo-sheet-buttons">
          {CommonButton.borderButton(onCamera, '拍照上传')}
          {CommonButton.singleConfirmButton(onGallery, { text: '从相册选择' })}
        </div>
      </>,
    );
  }

  /**
   * The one sheet of papers with two examples, front and back, shown in the order of the list.
   */
  static showIdCardDemoDialog(): Route {
    return this.showPapers('医师身份证示例图', ['images/doctor_demo_id_card_front.png', 'images/doctor_demo_id_card_back.png']);
  }

  static showPracticeCertificateDemoDialog(): Route {
    return this.showPapers('医师执业证示例图', ['images/doctor_demo_practice_certificate.png']);
  }

  static showQualificationDemoDialog(): Route {
    return this.showPapers('医师资格证示例图', ['images/doctor_demo_qualification.png']);
  }

  /**
   * This sheet says 职称证 for the certificate that `CertificateBlocks` titles 专业技术资格证; both mean the
   * same block.
   */
  static showPracticingQualificationCertificateDemoDialog(): Route {
    return this.showPapers('职称证示例图', ['images/doctor_demo_practicing_qualification_certificate.png']);
  }

  /**
   * The path of a picture is its key, so a list must not name the same picture twice.
   */
  private static showPapers(title: string, pictures: string[]): Route {
    return this.showDemoDialog(
      <>
        <h2>{title}</h2>
        <p className="demo-sheet-note">请上传完整、清晰的彩色照片或扫描件</p>
        <div className="demo-sheet-scroll goes-on">
          {pictures.map((picture) => (
            <div key={picture} className="demo-sheet-paper">
              {WidgetImage.asset(picture, { width: '100%' })}
            </div>
          ))}
        </div>
      </>,
    );
  }
}
