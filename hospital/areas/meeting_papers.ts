/*
 * Draws the papers around meetings as SVG when they are asked for. One route draws an invited
 * outsider's portrait, one a cardiogram titled with the file's name, and one the advice sheet. The
 * sheet joins the meeting with its sponsor's and guests' entries among the colleagues, wraps the
 * text and hands it to the shared paper layout.
 */
import dayjs from 'dayjs';
import { colleaguePortraits, outsiders } from '../data/colleagues';
import { meetingFiles, type Meeting } from '../data/meetings';
import { drawPortrait } from '../data/portraits/patientPortrait';
import type { Hospital } from '../Hospital';
import { html, type Html } from '../web/html';
import { drawPaper, wrap } from '../web/paper';

/** The pictures around meetings: who is invited, what is shown there, and the advice. */
export function meetingPapers(hospital: Hospital): void {
  const { app, data } = hospital;

  app.get(`${colleaguePortraits}:name`, ({ params }, response, next) => {
    // The id is what stands before the first dot; a name that is no number becomes NaN, matches
    // nobody and goes on to the next route.
    const sitter = outsiders.find(({ id }) => id === Number(params.name.split('.')[0]));
    if (!sitter) return next();
    response.type('svg').send(drawPortrait(sitter));
  });

  app.get(`${meetingFiles}:name`, ({ params }, response) => {
    response.type('svg').send(drawCardiogram(params.name).source);
  });

  /** A picture of the advice lies beside the file, as ".png". */
  app.get('/papers/meeting-:name', ({ params }, response, next) => {
    const meeting = data.meetings.find(params.name.split('.')[0]);
    if (!meeting?.proposal) return next();
    response.type('svg').send(drawAdvice(hospital, meeting).source);
  });
}

function drawAdvice({ data }: Hospital, meeting: Meeting): Html {
  const { id, title, patientName, patientPhone, diagnosis, startTime, sponsorId, proposal, guests } = meeting;
  // The sponsor has to be among the colleagues, since his entry is unpacked without a check.
  const { departmentName, doctorName, hospitalName } = data.colleagues.find(sponsorId)!;
  const head = [
    [`编号：HZ${id}`, `日期：${dayjs(startTime).format('YYYY-MM-DD')}`, `科别：${departmentName}`],
    [`姓名：${patientName}`, `电话：${patientPhone}`],
    [`诊断：${diagnosis}`],
  ];
  const opinions = guests
    .filter((guest) => guest.proposal)
    .map((guest) => `${data.colleagues.find(guest.accountId)?.doctorName}：${guest.proposal}`);
  const lines = [`会诊主题：${title}`, `综合意见：${proposal}`, ...opinions].flatMap(wrap);
  // Text lines start at 240 and step by 30, so the nineteenth sits at 780, the last one above the
  // sponsor at 800.
  return drawPaper(
    { hospitalName, title: '会诊诊疗意见书', head },
    html`
      ${lines.map((text, y) => html`<text x="40" y="${240 + y * 30}" font-size="18">${text}</text>`)}
      <text x="40" y="800">发起医师：${doctorName}</text>
    `,
  );
}

/** Three leads of a heart that beats regularly. */
function drawCardiogram(name: string): Html {
  // One beat is 90 wide and ends at the height where it began, so six join into a level line from
  // 27 to 567.
  const beat = 'h14q5-9 10 0h6l3 5 5-46 6 56 4-15h9q8-16 16 0h17';
  const lead = (label: string, y: number) => html`
    <text x="40" y="${y - 56}">${label}</text>
    <path d="M27 ${y}${beat.repeat(6)}" fill="none" stroke="#333" stroke-width="1.5" />
  `;
  return html`<svg xmlns="http://www.w3.org/2000/svg" width="595" height="520" viewBox="0 0 595 520" font-family="sans-serif" font-size="15" fill="#333">
    <defs><pattern id="grid" width="15" height="15" patternUnits="userSpaceOnUse"><path d="M15 0H0v15" fill="none" stroke="#f6c9c9" /></pattern></defs>
    <rect width="595" height="520" fill="#fff7f7" />
    <rect width="595" height="520" fill="url(#grid)" />
    <text x="298" y="40" text-anchor="middle" font-size="18">${name.replace(/\.\w+$/, '')}</text>
    ${[lead('I', 150), lead('II', 290), lead('III', 430)]}
  </svg>`;
}
