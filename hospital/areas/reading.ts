/*
 * Serves a doctor's profile page, found by the token in the address, or a hint to log in again
 * when no doctor matches.
 */
import type { Hospital } from '../Hospital';
import { html } from '../web/html';
import { page, row } from '../web/page';

/** The doctor's own page for his patients. */
export function reading({ app, data }: Hospital): void {
  app.get('/doctor/home', ({ query }, response) => {
    // A token left out is undefined and equals no stored string.
    const doctor = data.doctors.find((one) => one.token !== '' && one.token === query.token);
    const body = doctor
      ? html`
          <h1>${doctor.doctorName}</h1>
          <div class="card">
            ${row('职称', doctor.technicalName)} ${row('科室', doctor.deptName)} ${row('医院', doctor.hospitalName)}
          </div>
        `
      : html`<p class="middle hint">请重新登录后查看</p>`;
    response.send(page('我的主页', body));
  });
}
