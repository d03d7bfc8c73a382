/*
 * Takes one phrase from the doctor as a draft and has a cubit of its own keep it. The close button
 * goes through the draft's `leave`; the save button ends the draft with `finish`, but only once
 * `addPhrase` has answered true.
 */
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { useOwned } from '@/core/bloc';
import { RouteNote } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { TextEditingController, TextArea, WidgetImage } from '@/ui_kit';
import './AddPhrasePage.css';
import { ChatCubit } from './ChatCubit';

export function AddPhrasePage() {
  const cubit = useOwned(() => new ChatCubit());
  const { form: phrase, leave, finish } = useDraft({ of: 'phrase', create: () => new TextEditingController() });
  const save = async () => {
    // An empty text ends here with the toast, so no request goes out for it.
    if (!phrase.text) return overlay.showToast('请填写内容');
    if (await cubit.addPhrase(phrase.text)) finish();
  };
  return (
    <main className="add-phrase">
      <header>
        <button type="button" aria-label="关闭" onClick={leave}>
          {WidgetImage.asset('images/page_password_setting_dismiss.png')}
        </button>
        <button type="button" onClick={() => void save()}>
          保存
        </button>
      </header>
      <RouteNote />
      <h1>添加常用语</h1>
      <TextArea controller={phrase} hint="请输入你的常用语" lines={5} maxLength={50} />
    </main>
  );
}
