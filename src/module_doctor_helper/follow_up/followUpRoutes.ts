/*
 * Ties the route names of the follow-up pages to components that are imported only when a route
 * needs them. Each entry has a loader and a function that turns the route's arguments into props.
 * The arguments are merely cast, so whoever opens a route must pass the shape its page expects.
 */
import type { RecentListBean } from '@/api_repository/models';
import { lazyPage, type RouteTable } from '@/core/navigation';
import type { VisitFormArguments } from './form_page/PageVisitFormWebView';
import type { ReminderArguments } from './reminders/ReminderEditor';
import type { ReminderKind } from './reminders/reminderKinds';

/**
 * Admission and revisit reminders share one list and one editor; the kind fixed here is what tells
 * them apart.
 */
const reminderList = (kind: ReminderKind) => lazyPage(async () => (await import('./reminders/ReminderList')).ReminderList, () => ({ kind }));
/**
 * Spreading absent arguments adds nothing, so the editor then gets the kind alone.
 */
const reminderEditor = (kind: ReminderKind) =>
  lazyPage(
    async () => (await import('./reminders/ReminderEditor')).ReminderEditor,
    (args) => ({ kind, ...(args as ReminderArguments) }),
  );

export const followUpRoutes: RouteTable = {
  /** The patient whose tasks are shown; nothing for all. */
  '/page_visit_home': lazyPage(
    async () => (await import('./task_list/PageVisitHome')).PageVisitHome,
    (args) => ({ patientId: (args ?? undefined) as number | undefined }),
  ),
  '/page_visit_detail': lazyPage(
    async () => (await import('./task_detail/PageVisitDetail')).PageVisitDetail,
    (args) => ({ task: args as RecentListBean }),
  ),
  '/page_visit_todo_or_doing_detail': lazyPage(
    async () => (await import('./task_detail/PageVisitTodoOrDoingDetail')).PageVisitTodoOrDoingDetail,
    (args) => ({ task: args as RecentListBean }),
  ),
  '/page_visit_form_webView': lazyPage(
    async () => (await import('./form_page/PageVisitFormWebView')).PageVisitFormWebView,
    (args) => args as VisitFormArguments,
  ),
  '/pageHospitalRemindHome': reminderList('admission'),
  '/pageHospitalRemindDetail': reminderEditor('admission'),
  '/pageHospitalVisitHome': reminderList('revisit'),
  '/pageHospitalVisitDetail': reminderEditor('revisit'),
};
