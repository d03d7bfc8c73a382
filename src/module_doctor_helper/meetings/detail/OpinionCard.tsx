import { useEffect, useRef } from 'react';
import { CommonButton, type TextEditingController, ToastUtil, WidgetImage, WidgetTextField } from '@/ui_kit';

interface Props {
  /** Sums up what the others said. */
  isSponsor: boolean;
  opinion: TextEditingController;
  /** What the meeting has of his already, and doesn't exchange. */
  given?: string;
  onSubmit: (opinion: string) => void;
}

export function OpinionCard({ isSponsor, opinion, given, onSubmit }: Props) {
  const label = isSponsor ? '填写会诊综合意见' : '填写会诊意见书';
  const card = useRef<HTMLElement>(null);
  // The meeting may end while the doctor looks at something further down.
  useEffect(() => void card.current!.scrollIntoView({ block: 'nearest' }), []);
  const submit = () => {
    if (opinion.text.trim()) onSubmit(opinion.text);
    else ToastUtil.show('请输入会诊意见');
  };
  return (
    <section ref={card} className="meeting-opinion">
      <header>
        {WidgetImage.asset('images/common_star_tip_icon.png')}
        <h2>{label}</h2>
        {!given && CommonButton.singleConfirmButton(submit, { fontSize: 12, height: 24, text: '提交' })}
      </header>
      {given && (
        <p className="meeting-opinion-given">
          已提交的意见是“{given}”，不能再修改。
          <strong>以下内容没有提交：</strong>
        </p>
      )}
      {WidgetTextField.getBigTextField(opinion, { label })}
    </section>
  );
}
