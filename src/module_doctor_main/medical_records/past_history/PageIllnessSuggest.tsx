/*
 * Lets the doctor type a past history or build it by tapping phrases. Both ways write to one
 * controller, which lives in a draft, and withPhrase keeps the taps within the length that the
 * field allows. Saving closes the page with the text for the record's form, which takes it over;
 * going back uses the draft's own way of leaving.
 */
import { useEffect, useRef } from 'react';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { NvrAppBar, TextArea, TextEditingController, WidgetButton } from '@/ui_kit';
import { withPhrase, longestHistory } from './withPhrase';
import '@/base_business/care/prescriptions/prescriptions.css';

/**
 * A phrase is the key of its chip, so it must be unique within its group; '无' may stand in several
 * groups.
 */
const groups = [
  {
    title: '常用输入',
    phrases: ['无', '高血压', '糖尿病', '冠心病', '脑血管病', '肾病', '慢性肝病', '吸烟', '酗酒', '未初潮', '已绝经', '花粉过敏', '霉菌过敏'],
  },
  { title: '药物过敏', phrases: ['无', '青霉素过敏', '磺胺过敏', '链霉素过敏'] },
  { title: '家族史', phrases: ['无', '父亲', '母亲', '兄弟姐妹', '子女'] },
];

export interface PastHistoryArguments {
  /** What the record says so far. */
  text?: string;
  /** The record's draft. */
  draftOf: string;
}

/** Puts a patient's past history together from phrases; closes with the text. */
export function PageIllnessSuggest({ text, draftOf }: PastHistoryArguments) {
  // The name lies below that of the record's draft, which keeps the histories of different orders
  // apart. `text` serves to create the form.
  const { form: history, leave, finish } = useDraft({ of: `${draftOf}/past history`, create: () => new TextEditingController(text) });
  const field = useRef<HTMLTextAreaElement>(null);
  // The cursor is put into the field on opening without the page scrolling to it.
  useEffect(() => field.current?.focus({ preventScroll: true }), []);
  const save = () => {
    finish(history.text);
  };
  return (
    <div className="page prescription-page">
      {NvrAppBar.getTitleAppBarNormal({ title: '既往病史', onBackClickCallback: leave })}
      <main className="prescription-body">
        <section className="prescription-card">
          <TextArea ref={field} controller={history} enterKeyHint="done" label="既往病史" lines={3} maxLength={longestHistory} />
        </section>
        {groups.map(({ title, phrases }) => (
          <section key={title} className="prescription-card">
            <h2>{title}</h2>
            <div className="removable-chips">
              {phrases.map((phrase) => (
                <div key={phrase}>
                  {WidgetButton.getBtnIllnessName(phrase, { onPressed: () => history.setText(withPhrase(history.text, phrase)) })}
                </div>
              ))}
            </div>
          </section>
        ))}
        <div className="prescription-submit">{WidgetButton.getBtnOldNormal(save, '保存')}</div>
      </main>
    </div>
  );
}
