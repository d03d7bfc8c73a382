/*
 * Describes patient-education articles and the comments on them as the API returns them. One
 * article record serves both as an item of a list page and as the whole `data` of a single query,
 * so making a field required or optional there changes both answers.
 */
import { bool, int, record, required, text } from '@/core/records';
import { answer, fullPage } from './envelopes';

/** A patient-education article. `content` is HTML in pieces joined by "$KX$"; `open` 1 makes it public. */
export class PatientArticleModel extends record({
  id: required(int),
  tenantId: required(int),
  title: required(text),
  content: required(text),
  open: required(int),
  tags: required(text),
  isLike: bool,
  imgUrl: text,
  createdTime: required(int),
  author: text,
  hospitalName: text,
  creatorId: required(int),
  likeCount: required(int),
  commentCount: required(int),
  shareCount: required(int),
  watchCount: required(int),
}) {}

export class PatientArticleListContentModel extends fullPage(PatientArticleModel) {}

export class PatientArticleListModel extends answer(PatientArticleListContentModel) {}
/**
 * `data` may be missing, so a caller has to handle an answer that carries a code and message but
 * no article.
 */
export class PatientArticleQueryModel extends answer(PatientArticleModel) {}

export class PatientArticleCommentModel extends record({
  accountName: required(text),
  content: required(text),
  createdTime: required(int),
  technicalName: text,
  avatar: text,
}) {}

export class PatientArticleCommentListContentModel extends fullPage(PatientArticleCommentModel) {}

export class PatientArticleCommentListModel extends answer(PatientArticleCommentListContentModel) {}
