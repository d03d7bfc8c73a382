/*
 * Shows the kit's text inputs together: two search fields, a captcha, three plain inputs with
 * different restrictions and one styled field. The search fields report their text through a
 * callback, told apart as "live" and "demand". The others each work on a controller from this
 * component's state, which nothing here reads back.
 */
import { useState } from 'react';
import { MoneyTextInputFormatter } from '@/core/utils/MoneyTextInputFormatter';
import { Captcha, CommonTextField, phoneDigits, SearchFieldWidget, TextEditingController, TextInput } from '../..';
import { Exhibit, GallerySection } from '../GallerySection';

export default function Fields() {
  // Every controller comes from a lazy initialiser, so it survives redraws with its text. Each
  // input has its own, since a shared one would tie their contents together.
  const [captcha] = useState(() => new TextEditingController());
  const [price] = useState(() => new TextEditingController());
  const [phone] = useState(() => new TextEditingController());
  // Its input gets formatEditUpdate as a bare function, which therefore can't count on being
  // called as a method of MoneyTextInputFormatter.
  const [money] = useState(() => new TextEditingController());
  // Starts with eight characters while its input has a maxLength of 5, so the text is over the
  // limit before anything is typed.
  const [short] = useState(() => new TextEditingController('比五个字长的文字'));
  return (
    <GallerySection title="Fields">
      {(report) => (
        <>
          <Exhibit name="SearchFieldWidget">
            <SearchFieldWidget hint="输入药品名称" onChanged={(text) => report('live', text)} />
          </Exhibit>
          <Exhibit name="SearchFieldWidget on demand">
            <SearchFieldWidget hint="输入姓名/疾病/手机号搜索" showSearch onDemandOnly onChanged={(text) => report('demand', text)} />
          </Exhibit>
          <Exhibit name="Captcha">
            <Captcha imageUrl="/imageCode/getImageCode?mobile=13800000001" controller={captcha} />
          </Exhibit>
          <Exhibit name="TextInput">
            <TextInput controller={phone} inputMode="tel" inputFormatters={[phoneDigits]} placeholder="请输入手机号" aria-label="手机号" />
            <TextInput controller={money} inputMode="decimal" inputFormatters={[MoneyTextInputFormatter.formatEditUpdate]} placeholder="请输入金额" />
            <TextInput controller={short} maxLength={5} placeholder="最多5个字" />
          </Exhibit>
          <Exhibit name="CommonTextField">
            <CommonTextField
              controller={price}
              width={160}
              height={32}
              hint="请输入价格"
              hintStyle={{ color: 'var(--text-faint)', fontSize: 12 }}
              fillColor="#F5F5F5"
              borderColor="#E5E5E5"
              keyboardType="decimal"
            />
          </Exhibit>
        </>
      )}
    </GallerySection>
  );
}
