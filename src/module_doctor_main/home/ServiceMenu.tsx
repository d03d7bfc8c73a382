/*
 * Shows the doctor's switched-on services as cards with a picture, a title and a red count.
 * ServiceMenu filters the list and turns a tap into a route, while the inner menu only draws and
 * hands the tapped service back.
 */
import type { DoctorServiceInfoResVoList } from '@/api_repository/models';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { openApproved } from './certifiedDoctor';
import { RedCount } from './RedCount';

const switchedOn = 1;
/**
 * A businessType outside this table, the default 0 included, gives openApproved an undefined
 * route.
 */
const listRoutes: Record<number, string> = { 1: '/pageVideoHome', 2: '/online_consulting_page', 7: '/onlineConsultingNewPage' };

interface Props {
  services: DoctorServiceInfoResVoList[];
  reload: () => void;
}

/** The doctor's paid services, each the way to its orders. */
export function ServiceMenu({ services, reload }: Props) {
  const open = ({ businessType = 0 }: DoctorServiceInfoResVoList) => openApproved(listRoutes[businessType], reload);
  return <WidgetHomePageMenu list={services.filter(({ state }) => state === switchedOn)} onTap={open} />;
}

interface MenuProps {
  list: DoctorServiceInfoResVoList[];
  onTap: (service: DoctorServiceInfoResVoList) => void;
}

function WidgetHomePageMenu({ list, onTap }: MenuProps) {
  if (list.length === 0) return null;
  return (
    <div className="home-services">
      {list.slice(0, 2).map((service, index) => (
        <button key={index} type="button" className="home-card" onClick={() => onTap(service)}>
          <span className="home-counted">
            {WidgetImage.asset(pictureOfService(service.businessType))}
            <RedCount count={service.count} />
          </span>
          <span className="two-lines home-service-title">{service.title}</span>
        </button>
      ))}
    </div>
  );
}

/**
 * A missing type gets the picture of 2, and all types other than 2 and 7 share the video picture.
 */
function pictureOfService(businessType = 2): string {
  if (businessType === 7) return 'images/page_home_menu_online_counsel.png';
  return businessType === 2 ? 'images/page_home_menu_online_ask.png' : 'images/page_home_menu_online_video.png';
}
