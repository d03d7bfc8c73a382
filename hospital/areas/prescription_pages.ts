import type { Hospital } from '../Hospital';
import { Html, html } from '../web/html';
import { page, row } from '../web/page';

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
}
</script>`);

const planSender = new Html(`<script type="module">
const query = new URLSearchParams(location.search);
const numberOf = (key) => Number(query.get(key));
document.getElementById('send').onclick = () =>
  post('illnessPlanSendToPatient', {
    dpId: numberOf('dpId'),
    patientAccountId: numberOf('patientAccountId'),
    patientId: numberOf('patientId'),
  });
</script>`);

/** The web pages of prescriptions and of disease-management plans. */
export function prescriptionPages({ api, app }: Hospital): void {
  api.post('cdm/sendRpMsg', { keys: ['dpId', 'patientAccountId', 'patientId'] }, () => null);

  app.get('/d/rp', (_request, response) => {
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
      </div>
      <template id="drug">
        <div class="row"><span></span><span></span></div>
        <small></small>
      </template>
      ${showPrescription}
    `;
    response.send(page('处方详情', body));
  });

  app.get('/d/plan', (_request, response) => {
    const body = html`
      <h1>高血压管理计划</h1>
      <div class="card">
        ${row('周期', '12 周')} ${row('血压监测', '每日早晚各一次')} ${row('复诊', '每 4 周一次')}
        ${row('运动', '每周 5 次，每次 30 分钟')}
      </div>
      <div class="card">
        <h2>饮食建议</h2>
        <p>每日食盐不超过 5 克，多吃蔬菜和全谷物，戒烟限酒。</p>
      </div>
      <button id="send">发送给患者</button>
      ${planSender}
    `;
    response.send(page('疾病管理计划', body));
  });
}
