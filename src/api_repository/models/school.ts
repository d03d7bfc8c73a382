import { int, list, record, text } from '@/core/records';
import type { RecordClass } from '@/core/records/fields';
import { answer } from './envelopes';

export class SchoolHomeBannerModel extends record(
  { id: int, title: text, cover: text, redirectUrl: text },
  { props: 'all' },
) {}

/** An icon entry of the grid. */
export class SchoolHomeVajraModel extends record(
  { id: int, name: text, cover: text, redirectUrl: text },
  { props: 'all' },
) {}

/** An article or video. */
export class SchoolHomeCmsBodyTabItemModel extends record(
  {
    id: int,
    parentId: int,
    title: text,
    cover: text,
    author: text,
    /** Joined by "|". */
    tags: text,
    likeCount: int,
    commentCount: int,
    videoUrl: text,
    type: int,
  },
  { props: 'all' },
) {}

/** A topic of the academic centre; its content stands in its own list or in sub-topics. */
export class SchoolHomeCmsBodyModel extends record(
  {
    id: int,
    parentId: int,
    name: text,
    /** 1 articles, 2 videos; others aren't shown. */
    type: int,
    subList: list((): RecordClass<SchoolHomeCmsBodyModel> => SchoolHomeCmsBodyModel),
    articleList: list(SchoolHomeCmsBodyTabItemModel),
    videoList: list(SchoolHomeCmsBodyTabItemModel),
  },
  { props: 'all' },
) {}

export class SchoolHomeBodyModel extends record(
  {
    adResList: list(SchoolHomeBannerModel),
    vajraResList: list(SchoolHomeVajraModel),
    cmsTopicRespList: list(SchoolHomeCmsBodyModel),
  },
  { props: 'all' },
) {}
export class SchoolHomeModel extends answer(SchoolHomeBodyModel) {}
