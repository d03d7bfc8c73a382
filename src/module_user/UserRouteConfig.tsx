/*
 * Maps the route names of signing in, passwords, the choice of business and certification to their
 * pages. The login page is imported directly, the others through lazyPage. Pages with props have a
 * function beside them that turns the route's argument into those props.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';
import { PageLogin } from './sign_in/PageLogin';

export class UserRouteConfig {
  /** Where a sign-in leads. */
  static readonly pageLoginHomeEventRoute = { submitEvent: '/' } as const;

  /**
   * Arguments are treated in two ways. Pages with optional props fall back to an empty object, so
   * '/certify_search' can be pushed without any; '/message_validate' and '/doctor_certify_step2'
   * pass theirs on as they are and rely on the caller for them. The login page can do without too,
   * since spreading undefined into props adds nothing.
   */
  static readonly routes: RouteTable = {
    // The first screen: it comes with the app's own code instead of after it.
    '/login': (args) => <PageLogin {...(args as { jumpType?: number } | undefined)} />,
    '/login_password': lazyPage(async () => (await import('./sign_in/PasswordLogin')).PasswordLogin),
    '/password_forget': lazyPage(async () => (await import('./password/PageForgetPassword')).PageForgetPassword),
    '/message_validate': lazyPage(
      async () => (await import('./password/MessageValidate')).MessageValidate,
      (args) => args as { phone: string; type: number },
    ),
    '/password_setting': lazyPage(
      async () => (await import('./password/PassWordSetting')).PassWordSetting,
      (args) => (args ?? {}) as { pwdToken?: string },
    ),
    '/doctor_business_type_select': lazyPage(async () => (await import('./business_type/PageBusinessTypeSelect')).PageBusinessTypeSelect),
    '/doctor_certify_step2': lazyPage(
      async () => (await import('./certification/DoctorCertifyStep2')).DoctorCertifyStep2,
      (args) => args as { commitType: string; onBackType: string },
    ),
    '/doctor_certify_step3': lazyPage(async () => (await import('./certification/DoctorCertifyStep3')).DoctorCertifyStep3),
    '/certify_search': lazyPage(
      async () => (await import('./certification/search/CertifySearch')).CertifySearch,
      (args) => (args ?? {}) as { type?: number; hciId?: string },
    ),
    '/add_hospital': lazyPage(async () => (await import('./certification/search/AddHospital')).AddHospital),
    three_certify_images: lazyPage(async () => (await import('./certification/supplement/PageThreeCertifyImages')).PageThreeCertifyImages),
  };
}
