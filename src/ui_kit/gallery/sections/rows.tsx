/*
 * Lays out the kit's list rows, labelled rows and small layouts with sample data. The helpers are
 * called as functions whose results are placed straight into the page, and the editable ones work
 * on the controllers and state held here. Their callbacks either set that state, which redraws the
 * section, or pass a word to report.
 */
import { useState } from 'react';
import {
  CommonDecoration,
  CommonListItem,
  CountdownController,
  TextEditingController,
  WidgetButton,
  WidgetRedCount,
  WidgetRowColumn,
  WidgetSmall,
  WidgetText,
  WidgetTextField,
} from '../..';
import { Exhibit, GallerySection } from '../GallerySection';

/**
 * A long text with digits, brackets and spaces, used in three places: beside a plain label, beside
 * a second widget and as the value of a common row.
 */
const medicine = '阿莫西林克拉维酸钾片（4:1）0.3125克 × 12片 薄膜衣 口服';

/**
 * Because the helpers are called and not mounted as components, a hook directly inside one would
 * count as a hook of the component that calls it. Such calls must keep the same number and order
 * from one render to the next.
 */
export default function Rows() {
  // Four inputs share this controller: both listItem rows, the starred input and the big text
  // field. They work on one text although their limits differ, for example a maxLength of 11 for
  // the name and 300 for the big field.
  const [text] = useState(() => new TextEditingController());
  const [code] = useState(() => new TextEditingController());
  // The code row gets this controller together with a callback that restarts it. Both must mean
  // the same object, or the restart would not reach the countdown that the row was given.
  const [countdown] = useState(() => new CountdownController());
  // setSex is handed over as it is, so whatever value the radio row passes to onChange becomes the
  // state and comes back as the selection.
  const [sex, setSex] = useState(0);
  // Drives the checkbox row and the switch row together. The checkbox row gets isOn and !isOn, so
  // exactly one of the two is true. Its second callback negates the value to keep it so: true from
  // the second box calls setOn(false), after which the first value is false and the second true.
  const [isOn, setOn] = useState(false);
  // Gives an element, not a string, for the layouts here that are handed ready widgets in place of
  // words.
  const dark = (words: string) => WidgetText.getTextNormal(words, { color: 'var(--text)', fontSize: 14 });
  return (
    <GallerySection title="Rows">
      {(report) => (
        <>
          <Exhibit name="CommonListItem">
            {CommonListItem.simpleListItem('姓名', { hint: '王医生' })}
            {CommonListItem.simpleListItem2('知情同意书')}
            {CommonListItem.mySimpleListItem('北京协和医院', '医院')}
            {CommonListItem.payListItem('¥128.00', 'var(--orange)', '合计')}
            {CommonListItem.listItemWithSubTitleInBottom('未设置', '支付密码')}
            {CommonListItem.listItemWithIcon(48, 'images/page_me_settings.png', '设置')}
            {CommonListItem.listItemWithSelect('请选择', '学历', { onTap: () => report('education') })}
            {CommonListItem.listItemWithSelect('主任医师', '职称', { showRedDot: false, textAlignment: 'right' })}
            {CommonListItem.listItemWithTitleAndSub('点击添加', () => report('add'), '添加患者', { hintColor: 'var(--green)' })}
            {CommonListItem.listItem(text, '请输入您的姓名', '姓名', { maxLength: 11 })}
            {CommonListItem.listItem(text, '请输入您的擅长', '擅长', { maxLine: 20 })}
            {CommonListItem.listItemWithRadio(sex, { onChange: setSex })}
            {CommonListItem.listItemWithCheckBox(isOn, setOn, !isOn, (value) => setOn(!value))}
            {CommonListItem.listItemWithSwitch(setOn, isOn)}
            {CommonListItem.listItemWithImage('', () => report('avatar'))}
            {CommonListItem.listItemWithTextButton('2024-03-05 08:07', () => report('time'))}
            {CommonListItem.listItemValidateCode(code, countdown, () => countdown.restart())}
          </Exhibit>
          <Exhibit name="WidgetRowColumn">
            {WidgetRowColumn.buildRowWithStarText(true, true, '开始时间', '', { hint: '请选择', onClick: () => report('time') })}
            {WidgetRowColumn.buildRowWithStarText(true, false, '会诊患者', '张三')}
            {WidgetRowColumn.buildRowWithStarInput(text, 20, '会诊主题')}
            {WidgetRowColumn.genCommonRow('频次', { tip: '请选择' })}
            {WidgetRowColumn.genCommonRow('用法', { value: '口服' })}
            {WidgetTextField.getBigTextField(text, { hint: '请在此输入你要反馈的问题', lines: 3, maxLength: 300 })}
          </Exhibit>
          <Exhibit name="WidgetSmall">
            {WidgetSmall.layoutFourStat(88, 128, 6, 0)}
            {WidgetSmall.layoutRowLeftRightText('过敏史', '青霉素')}
            {WidgetSmall.layoutRowLeftLeftText('既往病史', 0, '高血压病史十年，规律服药，血压控制尚可；2型糖尿病五年。')}
            {WidgetSmall.layoutRowLeftLeftRightRight(dark('一'), dark('二'), dark('三'), dark('四'))}
            {WidgetSmall.layoutRowLeftRightText('药品名称', medicine)}
            {WidgetSmall.layoutRowLeftRightWidget(dark(medicine), dark('待支付'))}
            {WidgetRowColumn.genCommonRow('药品名称', { value: medicine })}
            {WidgetSmall.genDividerDot()}
            {WidgetSmall.btnLeftIconRightText(
              CommonDecoration.buttonSelectedBorder(),
              28,
              'images/page_home_qr_code_icon.png',
              WidgetText.getTextNormal('绑定患者', { color: 'var(--green)', fontSize: 12 }),
            )}
            {WidgetSmall.iconRedDotWidgetText(() => report('delete'), WidgetButton.getBtnIllnessName('高血压'))}
            {WidgetRedCount.getRedCountWithWhiteCircle('#fff', 24, WidgetText.getTextNormal('12', { fontSize: 12, fontWeight: 500 }), 18)}
          </Exhibit>
        </>
      )}
    </GallerySection>
  );
}
