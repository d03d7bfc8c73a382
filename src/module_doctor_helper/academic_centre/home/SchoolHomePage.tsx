/*
 * Draws the academic centre by the status of a bloc that the page owns. The first sight of the
 * tab, a pull on the list, the retry button and the topic cards all end in the same `refresh`; its
 * answer changes the bloc, and the observer draws again. A reload that fails after a success
 * leaves the status at 'loaded', so the content stays and no retry button replaces it.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { SchoolHomeBannerModel, SchoolHomeBodyModel, SchoolHomeVajraModel } from '@/api_repository/models';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { PageCommonRetry } from '@/base_business/page_parts/empty/PageCommonRetry';
import { openWebPage } from '@/base_business/web/view/openWebPage';
import { useOwned } from '@/core/bloc';
import { LoadingBox } from '@/core/overlay';
import { S, W } from '@/core/screen';
import { TitleWidget } from '@/ui_kit/bars/TitleWidget';
import { WidgetFlowBanner } from '@/ui_kit/banners/WidgetFlowBanner';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { RefreshList } from '@/ui_kit/refresh/RefreshList';
import { WidgetText } from '@/ui_kit/texts/WidgetText';
import { SchoolHomeBloc } from './SchoolHomeBloc';
import { isShown, TopicCard } from './TopicCard';
import './school-home.css';

interface Props {
  /** Another tab is in sight; the first load waits for the doctor. */
  isCovered: boolean;
}

/** The main page's tab with articles and films for doctors. */
export const SchoolHomePage = observer(function SchoolHomePage({ isCovered }: Props) {
  const bloc = useOwned(() => new SchoolHomeBloc());
  const { content, status, version, refresh } = bloc;
  // Starts the first load only. Once that has succeeded or failed, coming back to the tab asks for
  // nothing; the doctor pulls or retries instead.
  useEffect(() => {
    if (!isCovered && bloc.status === 'initial') void bloc.refresh();
  }, [bloc, isCovered]);
  return (
    <div className="page school-home">
      <TitleWidget title="学术中心" hideBack />
      <RefreshList list={{ refresh }}>
        {status === 'loaded' && <Content content={content} version={version} reload={() => void refresh()} />}
        {status === 'initial' && !isCovered && <LoadingBox isLate />}
        {status === 'failed' && <PageCommonRetry onRetry={() => void refresh()} />}
      </RefreshList>
    </div>
  );
});

/**
 * `version` rises with each successful answer, which lets a topic card notice a reload even when
 * its topic looks the same.
 */
interface ContentProps {
  content: SchoolHomeBodyModel | undefined;
  version: number;
  reload: () => void;
}

function Content({ content, version, reload }: ContentProps) {
  // The defaults stand in for a missing list and, through `?? {}`, for an answer without content,
  // so both end in the empty page if nothing else is there.
  const { adResList: banners = [], vajraResList: entries = [], cmsTopicRespList: topics = [] } = content ?? {};
  if (banners.length + entries.length + topics.length === 0) return <PageCommonEmpty />;
  return (
    <>
      {banners.length > 0 && <Banners banners={banners} />}
      {entries.length > 0 && <Entries entries={entries} />}
      {topics.filter(isShown).map((topic) => (
        <TopicCard key={topic.id} topic={topic} version={version} reload={reload} />
      ))}
    </>
  );
}

/**
 * Without an address a tap does nothing.
 */
const open = (title: string | undefined, url: string | undefined) => url && void openWebPage(title ?? '', url);

/**
 * The joined covers are the key: a reload with other pictures mounts a new banner, while one with
 * the same pictures keeps the banner and its place.
 */
function Banners({ banners }: { banners: SchoolHomeBannerModel[] }) {
  const covers = banners.map(({ cover = '' }) => cover);
  return (
    <div className="school-banners">
      <WidgetFlowBanner key={covers.join()} images={covers} height={W(160)} onTap={(index) => open(banners[index]?.title, banners[index]?.redirectUrl)} />
    </div>
  );
}

const Entries = ({ entries }: { entries: SchoolHomeVajraModel[] }) => (
  <div className="school-entries">
    {entries.map(({ id, name = '', cover = '', redirectUrl }) => (
      <button key={id} type="button" onClick={() => open(name, redirectUrl)}>
        {WidgetImage.getImageRect(8, W(63), cover, W(112))}
        {WidgetText.getTextNormal(name, { color: 'var(--text)', fontSize: S(12) })}
      </button>
    ))}
  </div>
);
