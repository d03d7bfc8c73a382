/*
 * Shows the check boxes, radios, tags and number picker with sample values. Only the radio choice
 * is kept here; the other controls that take a callback send their changes to the log and get the
 * same fixed props again on each render.
 */
import { useState } from 'react';
import { CheckBoxCommonManyWidget, CheckBoxCommonWidget, CheckBoxWithValue, CommonRadio, CommonTags, ShoppingSelectNumberWidget } from '../..';
import { Exhibit, GallerySection } from '../GallerySection';

/**
 * The position of a label is its radio value, so reordering changes what a value means. The labels
 * are also React keys and must differ.
 */
const visitKinds = ['单次随访', '多次随访（固定间隔）', '多次随访（自定义）'];

export default function Choices() {
  // Starts at 0, which matches the first label; the third one has the value 2.
  const [kind, setKind] = useState(0);
  return (
    <GallerySection title="Choices">
      {(report) => (
        <>
          <Exhibit name="CheckBoxCommonWidget">
            <CheckBoxCommonWidget value label="已阅读" onChanged={(value) => report('kept', value)} />
          </Exhibit>
          <Exhibit name="CheckBoxWithValue, not followed by its caller">
            <CheckBoxWithValue value={false} label="中草药处方" onChanged={(value) => report('owned', value)} />
          </Exhibit>
          <Exhibit name="CheckBoxCommonManyWidget">
            <CheckBoxCommonManyWidget selected={0} options={['线上', '线下']} onChanged={(index) => report('many', index)} />
          </Exhibit>
          <Exhibit name="CommonRadio">
            {visitKinds.map((label, value) => (
              <CommonRadio key={label} value={value} groupValue={kind} label={label} onChanged={setKind} />
            ))}
          </Exhibit>
          <Exhibit name="CommonTags">
            <CommonTags tags={['高血压', '一二三四五六七八九', '一二三四五六七八九十', '糖尿病', '冠状动脉粥样硬化性心脏病']} />
          </Exhibit>
          <Exhibit name="ShoppingSelectNumberWidget">
            <ShoppingSelectNumberWidget number={1} maxNumber={3} onChanged={(number) => report('number', number)} />
          </Exhibit>
        </>
      )}
    </GallerySection>
  );
}
