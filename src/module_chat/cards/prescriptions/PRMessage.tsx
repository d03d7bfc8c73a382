/*
 * Draws the cards of a prescription through its stages. A saved or submitted one lists its drugs
 * in an ActionCard, whose button goes on to editing or signing; a signed, rejected or passed one
 * is a green line with a link to its web page. The messages carry just enough to draw the card: a
 * tap first asks for the prescription by rpId and takes addresses and further ids from that
 * answer. Recipe relies on isComplete having run, which the card table sees to for both submit
 * types.
 */
import type { DrugModel } from '@/api_repository/models';
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { decoctionText } from '@/base_business/care/prescriptions/drugTexts';
import { HtmlProtocolHelper } from '@/base_business/web/addresses/HtmlProtocolHelper';
import { nav } from '@/core/navigation';
import { WidgetImage } from '@/ui_kit';
import type { RPPassModel, RPRejectModel, RPSignModel, RPSubmitModel } from '../../messages/payloads';
import { IMPushManager } from '../../navigation/IMPushManager';
import { ActionCard } from '../frame/ActionCard';
import { NvrSystemMessage } from '../frame/NvrSystemMessage';
import { TapText } from '../frame/TapText';
import { openPrescription } from './prescriptionPage';
import './prescriptions.css';

const herbal = 2;
/** More drugs than the card has lines for. */
const shownDrugs = 3;

/** How a prescription of this consultation stands, and what the doctor can do about it. */
export class PRMessage {
  /**
   * Submitted and waiting for the doctor's signature, so the button leads to sign; rpSave draws
   * the same content but leads to edit.
   */
  static readonly systemRPSubmitMessage = ({ message }: { message: RPSubmitModel }) => (
    <Prescription
      message={message}
      title={`临床诊断： ${diagnosisOf(message)}`}
      label="去签名"
      onTap={() => void sign(message.rpId ?? 0)}
    />
  );

  static readonly rpSave = ({ message }: { message: RPSubmitModel }) => (
    <Prescription message={message} title={`临床诊断：${diagnosisOf(message)}`} label="继续编辑" onTap={() => void edit(message.rpId ?? 0)} />
  );

  /**
   * Without an order number the brackets go too, so the line reads '处方等待药师审核' rather than showing
   * an empty pair.
   */
  static readonly systemRPSignMessage = ({ message: { orderNo, rpId } }: { message: RPSignModel }) =>
    NvrSystemMessage.systemMessageTip(
      'images/im_message_reject_white.png',
      <>
        {orderNo === undefined ? '处方等待' : `处方【${orderNo}】等待`}
        <PrescriptionLink rpId={rpId}>药师审核</PrescriptionLink>
      </>,
    );

  static readonly systemRPRejectMessage = ({ message: { rpId } }: { message: RPRejectModel }) =>
    NvrSystemMessage.systemMessageTip(
      'images/im_message_reject_white.png',
      <>
        您的处方申请被
        <PrescriptionLink rpId={rpId}>驳回</PrescriptionLink>
      </>,
    );

  static readonly systemRPPassMessage = ({ message: { orderNo = '', rpId } }: { message: RPPassModel }) =>
    NvrSystemMessage.systemMessageTip(
      'images/im_message_prescription_white.png',
      <>
        处方【{orderNo}】<PrescriptionLink rpId={rpId}>已开具</PrescriptionLink>，已发送给患者
      </>,
    );

  /** The recipe of a herbal prescription is read from its first drug. */
  static readonly isComplete = ({ type, drugList }: RPSubmitModel): boolean => type !== herbal || !!drugList?.length;
}

/**
 * Several diagnoses are joined by a space; a missing list gives an empty title part.
 */
const diagnosisOf = ({ diagnosisList }: RPSubmitModel) => (diagnosisList ?? []).join(' ');

/**
 * The edit page gets the prescription that was just fetched, not the copy in the message, which
 * may be older.
 */
const edit = (rpId: number) => IMPushManager.pushPrescriptionDetail(rpId, ({ data }) => nav.push('/page_medicine_detail_edit', data ?? ''));

/** The server says where: anybody in the room can send an address. */
const sign = (rpId: number) =>
  IMPushManager.pushPrescriptionDetail(rpId, ({ data }) => DoctorHelper.toNativeSignWebView('处方签名', data?.shortUrl ?? '', { pId: rpId }));

/**
 * The link inside the green tips. Both ids in the address come from the fetched prescription,
 * since the message has rpId alone; each falls back to 0.
 */
function PrescriptionLink({ rpId, children }: { rpId?: number; children: string }) {
  const open = () =>
    openPrescription(rpId, (prescription) => HtmlProtocolHelper.getPrescriptionCheckResult(prescription?.id ?? 0, prescription?.serviceOrderId ?? 0));
  return (
    <TapText color="#FFFFFF" onTap={() => void open()}>
      {children}
    </TapText>
  );
}

function Prescription({ message, title, label, onTap }: { message: RPSubmitModel; title: string; label: string; onTap: () => void }) {
  const { drugList = [], drugCount = 0, type } = message;
  // The count comes from the message, not from the length of drugList: a drugCount of 5 adds the
  // dots, 3 does not. The lists below draw every drug they are given and cut nothing off.
  const hasMore = drugCount > shownDrugs;
  return (
    <ActionCard label={label} onTap={onTap}>
      <h3 className="prescription-title">
        {WidgetImage.asset('images/im_message_document_edit_blue.png')}
        <span>{title}</span>
      </h3>
      <div className="card-body">{type === herbal ? <Recipe drugs={drugList} hasMore={hasMore} /> : <DrugLines drugs={drugList} hasMore={hasMore} />}</div>
    </ActionCard>
  );
}

interface DrugsProps {
  drugs: DrugModel[];
  hasMore: boolean;
}

/**
 * For prescriptions that aren't herbal: each drug has its own specification, usage and pharmacy.
 * An empty list is fine here and draws no lines.
 */
function DrugLines({ drugs, hasMore }: DrugsProps) {
  return (
    <>
      {drugs.map(({ drugName = '', genericName = '', drugAmount = 0, specification = '', frequency = '', manufacturer = '' }, index) => (
        <div key={index} className="drug-line">
          <p className="drug-line-head">
            <span>{`${drugName}(${genericName})`}</span>
            <span>X{drugAmount}</span>
          </p>
          <p>规格: {specification}</p>
          <p>用法: {frequency}</p>
          <p>药房: {manufacturer}</p>
        </div>
      ))}
      {hasMore && <p className="more-drugs">......</p>}
    </>
  );
}

function Recipe({ drugs, hasMore }: DrugsProps) {
  // Number of doses, decoction, usage and frequency hold for the whole recipe, so they are taken
  // from the first drug, while name, amount and unit are read per herb. The list must not be
  // empty: without a first drug this destructuring throws.
  const { perDosage = '', boilUsage, drugUsage = '', frequency = '', boilName = '' } = drugs[0]!;
  return (
    <>
      <p className="recipe-head">
        <span>Rp（中草药）</span>
        <span>{perDosage}副</span>
      </p>
      {drugs.map((drug, index) => (
        <p key={index} className="herb">
          {`${drug.drugName ?? ''} ${drug.drugAmount ?? ''}${drug.useUnit ?? ''} （${drug.specialUsage ?? ''}）`}
        </p>
      ))}
      {hasMore && <p className="more-drugs">....</p>}
      <div className="recipe-usage">
        <span>煎制法：{decoctionText({ boilUsage })}</span>
        <span>用法：{drugUsage}</span>
        <span>频次：{frequency}</span>
        <span>加工方式：{boilName}</span>
      </div>
    </>
  );
}
