/*
 * Starts the hospital server and then prints where it runs and which doctors can sign in. The
 * frontend has to be ready first, since it is passed to `Hospital.start`; the list comes last
 * because it reads the data of the running hospital.
 */
import { Hospital } from './Hospital';

/** With `--dev` the app comes straight from its sources and follows every change. */
async function frontend() {
  if (!process.argv.includes('--dev')) return undefined;
  // Imported only here, so a start without `--dev` never loads Vite.
  const { createServer } = await import('vite');
  // The port for hot reloading follows the process id, so that several servers can run side by
  // side: process 12345 gets 22345.
  const vite = await createServer({ server: { middlewareMode: true, hmr: { port: 20_000 + (process.pid % 10_000) } } });
  return vite.middlewares;
}

const port = Number(process.env.PORT ?? 8080);
const hospital = await Hospital.start({ port, frontend: await frontend(), log: console.log }).catch((error: NodeJS.ErrnoException) => {
  // Only a taken port gets the friendly message; other errors end the start with their own stack.
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(`\nPort ${port} is taken. Choose another one, for example: PORT=${port + 1} npm start`);
  process.exit(1);
});

console.log(`\n  The doctor app and its hospital: ${hospital.url}`);
if (process.argv.includes('--dev')) console.log(`  The UI kit: ${hospital.url}/src/ui_kit/gallery/index.html`);
console.log('');
console.log('  Doctors to sign in as (password Doctor123):');
for (const doctor of hospital.data.doctors) {
  const state = { 1: '审核中', 2: '已认证', 3: '未通过' }[doctor.approvalStatus] ?? '未认证';
  const note = doctor.isPwd === 1 ? '  未设置密码，请用验证码登录' : '';
  console.log(`    ${doctor.mobile}  ${doctor.doctorName || '新医生'}  ${state}  ${doctor.tenantName}${note}`);
}
console.log('  SMS codes appear here when they are sent.\n');
