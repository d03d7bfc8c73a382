import { observer } from 'mobx-react-lite';
import { useOwned } from '@/core/bloc';
import { useRoute } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { TextEditingController, TextInput, WidgetImage } from '@/ui_kit';
import './AddPhrasePage.css';
import { ChatCubit } from './ChatCubit';

const longest = 50;
const hint = '请输入你的常用语';

export const AddPhrasePage = observer(function AddPhrasePage() {
  const route = useRoute();
  const cubit = useOwned(() => new ChatCubit());
  const phrase = useOwned(() => new TextEditingController());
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
      <div className="add-phrase-box">
        <TextInput multiline controller={phrase} maxLength={longest} placeholder={hint} aria-label={hint} />
        <p>
          {phrase.text.length}/{longest}
        </p>
      </div>
    </main>
  );
});
