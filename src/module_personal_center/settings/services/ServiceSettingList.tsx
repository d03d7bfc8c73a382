/*
 * Loads the doctor's services through an AnswerCubit and shows each as a row with a picture, its
 * titles and whether it is switched on. A tapped row opens the detail route with the whole service
 * as its argument, so the detail page needs no request of its own to fill its form. The empty page
 * stands in both while the answer is awaited and when it holds no services.
 */
import { homeApi } from '@/api_repository';
import type { DoctorServerInfoModel } from '@/api_repository/models';
import { AnswerCubit } from '@/base_business/page_parts/answers/AnswerCubit';
import { AnswerView } from '@/base_business/page_parts/answers/AnswerView';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { useOwned } from '@/core/bloc';
import { nav } from '@/core/navigation';
import { WidgetImage } from '@/ui_kit';
import { SettingsPage } from '../SettingsPage';
import { ServiceState } from './ServiceForm';
import './services.css';

/** The doctor's paid services, each the way to its price and its switch. */
export function ServiceSettingList() {
  const cubit = useOwned(() => new AnswerCubit(() => homeApi.getDoctorServerInfo()));
  // The list loads again once the push resolves, whatever the result was, so that a changed switch
  // shows here too.
  const open = (service: DoctorServerInfoModel) => void nav.push('page_me_service_setting_detail', service).then(() => cubit.load());
  return (
    <SettingsPage title="服务设置">
      <AnswerView cubit={cubit} waiting={<PageCommonEmpty />}>
        {({ data }) => <ServiceCard services={data?.data ?? []} onTap={open} />}
      </AnswerView>
    </SettingsPage>
  );
}

function ServiceCard({ services, onTap }: { services: DoctorServerInfoModel[]; onTap: (service: DoctorServerInfoModel) => void }) {
  // An answer without data also ends here, since the caller turns it into an empty array.
  if (services.length === 0) return <PageCommonEmpty />;
  return (
    <main className="page-cards">
      <div className="row-card">
        {services.map((service, index) => (
          <button key={service.id ?? index} type="button" className="service-row" onClick={() => onTap(service)}>
            {WidgetImage.asset(pictureOfService(service.businessType), { width: 40 })}
            <span className="service-row-title">
              {service.title}
              <small>{service.subtitle}</small>
            </span>
            <span data-on={service.state === ServiceState.on}>{service.state === ServiceState.on ? '已开启' : '已关闭'}</span>
            {WidgetImage.asset('images/page_me_forward_grey.png')}
          </button>
        ))}
      </div>
    </main>
  );
}

/**
 * Only 2 and 6 have pictures of their own; any other type, a missing one included, gets the video
 * picture.
 */
function pictureOfService(businessType: number | undefined): string {
  if (businessType === 2) return 'images/page_home_menu_online_ask.png';
  return businessType === 6 ? 'images/product_detection_report_analyse.png' : 'images/page_home_menu_online_video.png';
}
