import { useResumable } from '@/base_business/drafts/useResumable';
import { useOwned } from '@/core/bloc';
import { useRoute } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { TextEditingController, TextArea, WidgetImage } from '@/ui_kit';
import './AddPhrasePage.css';
import { ChatCubit } from './ChatCubit';

export function AddPhrasePage() {
  const route = useRoute();
  const cubit = useOwned(() => new ChatCubit());
  const phrase = useResumable('phrase', () => new TextEditingController());
  const save = () => {
    if (phrase.text) void cubit.addPhrase(route, phrase.text);
    else overlay.showToast('请填写内容');
  };
  return (
    <main className="add-phrase">
      <header>
        <button type="button" aria-label="关闭" onClick={() => route.close()}>
          {WidgetImage.asset('images/page_password_setting_dismiss.png')}
        </button>
        <button type="button" onClick={save}>
          保存
        </button>
      </header>
      <h1>添加常用语</h1>
      <TextArea controller={phrase} hint="请输入你的常用语" lines={5} maxLength={50} />
    </main>
  );
}
