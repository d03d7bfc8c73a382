/*
 * Serves one prescription page as a shell, which a script in the browser then fills. The script
 * takes the prescription id from the query string, fetches the record and writes its fields
 * through textContent, so names and reasons show as text and are not parsed as markup. Without
 * data in the answer it unhides the notice in place of the prescription. Status 4 brings up the
 * reason and the edit button; otherwise the send button shows if the record has a plan, and
 * hideBtn in the address hides both.
 */
import type { Hospital } from '../Hospital';
import { Html, html } from '../web/html';
import { page } from '../web/page';

/** The page asks the doctor API itself, with the doctor's token from its address. */
const showPrescription = new Html(`<script type="module">
const query = new URLSearchParams(location.search);
const id = query.get('prescriptionId');
const answer = await fetch('/doctor-api/doctor/v1/prescriptionOrder/getPrescriptionOrder?orderId=' + id, {
  headers: { token: query.get('token') },
}).then((response) => response.json());
const put = (name, text) => (document.getElementById(name).textContent = text || '—');
const rp = answer.data;
document.getElementById('missing').hidden = !!rp;
document.getElementById('prescription').hidden = !rp;
if (rp) {
  put('patient', [rp.patientName, { 1: '男', 2: '女' }[rp.patientSex], rp.patientAge && rp.patientAge + '岁'].filter(Boolean).join('  '));
  put('number', rp.orderNo);
  put('diagnosis', rp.diagnosisIcdList?.map((one) => one.diseaseDesc ?? one.name).join('、'));
  for (const drug of rp.list ?? []) {
    const line = document.getElementById('drug').content.cloneNode(true);
    const [name, amount, usage] = line.querySelectorAll('span, small');
    name.textContent = [drug.drugName, drug.specification].filter(Boolean).join(' ');
    amount.textContent = '×' + (drug.drugAmount ?? 1) + (drug.packAgeUnit ?? '');
    usage.textContent = [drug.drugUsage, drug.frequency, drug.perDosage && '每次' + drug.perDosage + (drug.useUnit ?? '')].filter(Boolean).join('  ');
    document.getElementById('drugs').append(line);
  }
  const isRejected = rp.status === 4;
  document.getElementById('rejected').hidden = !isRejected;
  put('reason', rp.refusedReason);
  const edit = document.getElementById('edit');
  edit.hidden = !isRejected || query.has('hideBtn');
  edit.onclick = () => post('prescriptionEditById', '"' + JSON.stringify({ rpId: rp.id }) + '"');
  const send = document.getElementById('send');
  send.hidden = !rp.plan || isRejected || query.has('hideBtn');
  send.onclick = () => post('illnessPlanSendToPatient', { dpId: rp.id, patientAccountId: rp.patientAccountId, patientId: rp.patientId });
}
</script>`);

/** The web page of a prescription. */
export function prescriptionPages({ app }: Hospital): void {
  // The handler reads nothing from the request, so an unknown prescription gets the same body and
  // the script decides what to show.
  app.get('/d/rp', (_request, response) => {
    // The script finds these elements by id, so an id changed here must change there too. Both
    // main blocks start hidden and stay so until the fetch has answered. In the drug template the
    // order counts: the first span takes the name, the second the amount, such as ×2盒, and the
    // small the usage.
    const body = html`
      <p id="missing" class="card middle hint" hidden>没有找到该处方</p>
      <div id="prescription" hidden>
        <div id="rejected" class="card" hidden>
          <h2>药师已驳回</h2>
          <span id="reason"></span>
        </div>
        <div class="card">
          <h2>处方笺</h2>
          <div class="row"><span>患者</span><span id="patient"></span></div>
          <div class="row"><span>处方编号</span><span id="number"></span></div>
          <div class="row"><span>临床诊断</span><span id="diagnosis"></span></div>
        </div>
        <div class="card" id="drugs"><h2>Rp.</h2></div>
        <button id="edit" hidden>修改处方</button>
        <button id="send" hidden>发送给患者</button>
      </div>
      <template id="drug">
        <div class="row"><span></span><span></span></div>
        <small></small>
      </template>
      ${showPrescription}
    `;
    response.send(page('处方详情', body));
  });
}
