/*
 * Shows the certification steps as a numbered list under a notice, all from the constant `steps`
 * and framed by `GuideFrame`. Nothing is loaded and no state is kept.
 */
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { GuideFrame } from './GuideFrame';

/**
 * `number` is the path of a picture, not a count, and also serves as the React key, so it must
 * differ between steps. `note` is optional: only the second step has one, and the others draw no
 * paragraph for it.
 */
const steps = [
  {
    number: 'images/welcome_guide_number_01.png',
    text: '填写基础资料，医生姓名、身份证号、医院、科室、职称等信息',
    picture: 'images/welcome_guide_base_icon.png',
  },
  {
    number: 'images/welcome_guide_number_02.png',
    text: '上传证件照片，上传医生执业证书、资格证、职称证',
    note: '执业证件照可以是证件拍照 也可以直接登录医师电子化注册信息系统保存证件图片',
    picture: 'images/welcome_guide_people_icon.png',
  },
  {
    number: 'images/welcome_guide_number_03.png',
    text: '医生信息通过审核后即开通以下服务',
    picture: 'images/welcome_guide_check_icon.png',
  },
];

/** How a doctor gets certified. */
export function WelcomeMainGuideBack() {
  return (
    <GuideFrame title="认证备案">
      <p className="guide-notice">
        {WidgetImage.asset('images/common_tip_yellow.png')}
        医生备案审核会在提交资料后1个工作日内完成。
      </p>
      <ol className="guide-steps">
        {steps.map(({ number, text, note, picture }) => (
          <li key={number}>
            <div className="guide-step-text">
              {WidgetImage.asset(number)}
              <p>{text}</p>
            </div>
            {note && <p className="guide-step-note">{note}</p>}
            {WidgetImage.asset(picture, { width: '100%' })}
          </li>
        ))}
      </ol>
    </GuideFrame>
  );
}
