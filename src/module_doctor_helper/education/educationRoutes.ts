import type { PatientArticleModel } from '@/api_repository/models';
import { lazyPage, type RouteTable } from '@/core/navigation';

export const educationRoutes: RouteTable = {
  '/pagePagePatientArticle': lazyPage(async () => (await import('./library/PagePatientArticle')).PagePatientArticle),
  PageMyPatientArticle: lazyPage(async () => (await import('./library/PageMyPatientArticle')).PageMyPatientArticle),
  /** The id of the article. */
  '/pagePagePatientArticleDetail': lazyPage(
    async () => (await import('./detail/PagePatientArticleDetail')).PagePatientArticleDetail,
    (args) => ({ id: args as number }),
  ),
  /** The article to change; without one the doctor writes a new one. */
  PagePatientArticleEdit: lazyPage(
    async () => (await import('./editor/PagePatientArticleEdit')).PagePatientArticleEdit,
    (args) => ({ article: args as PatientArticleModel | undefined }),
  ),
};
