/*
 * Edits one service, which arrives as the argument of the route. A ServiceForm made from that
 * service holds the values, the fields write into its controllers, and useDraft hands over the
 * form together with the two ways out, leave and finish. Saving asks the form first; only when it
 * succeeds is the draft finished and the home page told to refresh.
 */
import { observer } from 'mobx-react-lite';
import type { DoctorServerInfoModel } from '@/api_repository/models';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { homePageBus, HomePageRefreshEvent } from '@/base_business/page_parts/refresh/buses';
import { useRoute } from '@/core/navigation';
import { MoneyTextInputFormatter } from '@/core/utils/MoneyTextInputFormatter';
import { digitsOnly, hideKeyboard, Switch, TextArea, TextInput, WidgetButton, WidgetDialog, WidgetImage } from '@/ui_kit';
import { SettingsPage } from '../SettingsPage';
import { durationUnits, ServiceForm } from './ServiceForm';
import './services.css';

/** The switch, the duration, the price and the description of one service. */
export const ServiceSettingDetail = observer(function ServiceSettingDetail() {
  const route = useRoute();
  // The cast checks nothing at run time, so the page has to be opened with a service as its
  // argument, as ServiceSettingList does.
  const service = route.arguments as DoctorServerInfoModel;
  // The draft is named after the service's id, so what was typed for service 7 is kept apart from
  // what was typed for service 8.
  const { form, leave, finish } = useDraft({ of: `service ${service.id}`, create: () => new ServiceForm(service) });
  const save = async () => {
    // When the form reports no success, nothing below runs: the page stays open and the typed
    // values remain in the form.
    if (!(await form.save())) return;
    finish('refresh');
    void homePageBus.add(new HomePageRefreshEvent());
  };
  return (
    <SettingsPage title={service.title} onBack={leave}>
      <main className="page-cards">
        <section className="detail-card">
          <h2>服务状态</h2>
          <label className="service-form-line">
            {form.isOn ? '已开启' : '已关闭'}
            <Switch value={form.isOn} onToggle={form.turn} label="服务状态" />
          </label>
        </section>
        <section className="detail-card">
          <h2>单次服务限制</h2>
          <div className="service-form-line">
            <TextInput
              controller={form.duration}
              inputMode="numeric"
              inputFormatters={[digitsOnly]}
              maxLength={5}
              placeholder="请输入"
              aria-label="单次服务限制"
            />
            <DurationUnit form={form} />
          </div>
        </section>
        <section className="detail-card">
          <h2>服务费用</h2>
          <label className="service-form-line service-form-price">
            ¥
            <TextInput
              controller={form.price}
              inputMode="decimal"
              inputFormatters={[MoneyTextInputFormatter.formatEditUpdate]}
              placeholder="（请输入服务费用，免费设置为0）"
              aria-label="服务费用"
            />
          </label>
        </section>
        <section className="detail-card">
          <h2>服务描述</h2>
          <TextArea controller={form.brief} hint="请输入服务内容介绍（100字以内）" label="服务描述" lines={4} maxLength={100} />
        </section>
        <div className="page-submit">{WidgetButton.getBtnOldNormal(() => void save(), '保存')}</div>
      </main>
    </SettingsPage>
  );
});

/**
 * An observer of its own, because form.unit is read here and not in the page: a new unit redraws
 * just this button.
 */
const DurationUnit = observer(function DurationUnit({ form }: { form: ServiceForm }) {
  const choose = () => {
    hideKeyboard();
    // The form counts units from 1, the array from 0. Choosing the third entry gives index 2 and
    // stores unit 3, and the button then shows durationUnits[3 - 1]. Both offsets have to change
    // together.
    WidgetDialog.genBottomSelectDialog(durationUnits, { title: '时长单位', indexCallback: (index) => form.set({ unit: index + 1 }) });
  };
  return (
    <button type="button" className="finger-room" onClick={choose}>
      {durationUnits[form.unit - 1]}
      {WidgetImage.asset('images/page_me_forward_grey.png')}
    </button>
  );
});
