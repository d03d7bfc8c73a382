import { useState } from 'react';
import { Captcha, CommonTextField, SearchFieldWidget, TextEditingController } from '../..';
import { Exhibit, GallerySection } from '../GallerySection';

export default function Fields() {
  const [captcha] = useState(() => new TextEditingController());
  const [price] = useState(() => new TextEditingController());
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
          <Exhibit name="CommonTextField">
            <CommonTextField
              controller={price}
              width={160}
              height={32}
              hint="请输入价格"
              hintStyle={{ color: '#999999', fontSize: 12 }}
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
