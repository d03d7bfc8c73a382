/*
 * Maps two route names to pages whose modules are imported on demand; only the editor's route
 * passes on arguments, cast without a check at run time.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';
import type { CalendarArguments } from './editor/PageCalendarEdit';

export const scheduleRoutes: RouteTable = {
  page_Calendar: lazyPage(async () => (await import('./view/PageCalenderShow')).PageCalenderShow),
  page_doctor_Calendar: lazyPage(
    async () => (await import('./editor/PageCalendarEdit')).PageCalendarEdit,
    (args) => args as CalendarArguments,
  ),
};
