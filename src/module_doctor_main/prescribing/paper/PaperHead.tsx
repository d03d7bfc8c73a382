import type { MedicineSuggestContentModel } from '@/api_repository/models';
import { sexText } from '@/base_business/patients/sexText';
import { WidgetSmall } from '@/ui_kit';
import './paper.css';

interface Props {
  hospital: string;
  title: string;
  prescription: MedicineSuggestContentModel;
  /** When it was written, where the paper says so. */
  date?: string;
}

/** The head of a prescription's paper. */
export function PaperHead({ hospital, title, prescription, date }: Props) {
  const { orderNo, patientName, patientSex = 1, patientAge } = prescription;
  return (
    <section className="prescription-card paper-head">
      <h2>{hospital}</h2>
      <p className="paper-title">{title}</p>
      {WidgetSmall.genDividerDot()}
      <dl>
        <Entry name="编号" value={orderNo} />
        <Entry name="费别" value="自费" />
      </dl>
      <dl>
        <Entry name="姓名" value={patientName} />
        <Entry name="性别" value={sexText(patientSex)} />
        <Entry name="年龄" value={patientAge} />
      </dl>
      {date && (
        <dl>
          <Entry name="开方日期" value={date} />
        </dl>
      )}
    </section>
  );
}

const Entry = ({ name, value }: { name: string; value?: string | number }) => (
  <div>
    <dt>{name}：</dt>
    <dd>{value}</dd>
  </div>
);
