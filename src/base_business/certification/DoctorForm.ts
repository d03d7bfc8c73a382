import { action, computed, makeObservable, observable, observableRef, reaction } from 'mobx';
import { accountApi, homeApi } from '@/api_repository';
import { DoctorInfoDetailModel } from '@/api_repository/models';
import { ask } from '@/core/ask';
import { overlay } from '@/core/overlay';
import { stringifyJson } from '@/core/records';
import type { PictureSource } from '@/platform/pictures';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { choosePicture } from '@/ui_kit/pictures/choosePicture';
import type { FormDraft } from '../drafts/FormDraft';
import { ImageUploader } from '../image_upload/ImageUploader';
import { joinCertificates, readCertificates, type Certificates } from './certificates';
import { Sex, sexOfIdNumber } from './idNumber';
import { allOccupationTypes, readOccupationTypes, type OccupationType } from './occupationTypes';

/** Everything on the form that isn't typed. */
const emptyChoices = {
  sex: Sex.male as number,
  hospitalName: '',
  /** Only for the search of the hospital's departments; known once a hospital is picked on this page. */
  hospitalId: '',
  departmentName: '',
  /** Like the hospital's id. */
  departmentCode: '',
  technicalLevelName: '',
  educationName: '',
  avatar: '',
  idpUrl: '',
  idnUrl: '',
  occupationTypes: allOccupationTypes,
  certificates: readCertificates(),
};

type Choices = typeof emptyChoices;
type Entry = Exclude<keyof DoctorInfoDetailModel, 'toJson' | 'equals'>;
export type PictureField = 'avatar' | 'idpUrl' | 'idnUrl';

const underReview = 1;
const pickedPicture = { quality: 0.4, maxWidth: 1080, maxHeight: 1440 };

interface Start {
  /** Keeps what the doctor changes until it is handed in. */
  draft: FormDraft<DoctorInfoDetailModel>;
  /** The form of a doctor whom the server knows already. */
  startsFromProfile: boolean;
  /** A request for an upgrade that is under review leaves the form open. */
  staysOpenInReview?: boolean;
}

/** What an update carries besides the form, or in place of its values; the server keeps its own for a null. */
interface Exceptions {
  type?: 'PROMOTION' | 'RESUBMIT';
  doctorName?: null;
  sex?: null;
  idCard?: null;
  occupationType?: null;
  hospitalId?: '';
  departmentCode?: '';
}

/** What a doctor says about himself: the values of his certification and of the profile that follows from it. */
export class DoctorForm {
  readonly doctorName = new TextEditingController();
  readonly idCard = new TextEditingController();
  readonly goodAt = new TextEditingController();
  readonly introduction = new TextEditingController();
  choices: Choices = { ...emptyChoices };
  auditReason = '';
  /** How the last request for an upgrade stands: 1 under review, none or 2 nothing to say, others refused. */
  promotionAuditStatus: number | undefined;
  /** Nothing can be filled in before the form knows what it starts from: handed in, it replaces the whole profile. */
  stage: 'opening' | 'open' | 'failed' = 'opening';
  isClosed = false;
  readonly draft;
  readonly #stops: (() => void)[];
  /** The form as the server or the doctor has saved it. */
  #saved = '';

  constructor(private readonly start: Start) {
    makeObservable(this, {
      choices: observableRef,
      auditReason: observable,
      promotionAuditStatus: observable,
      stage: observable,
      editable: computed,
      choose: action,
      showReview: action,
      setStage: action,
    });
    this.draft = start.draft;
    this.#stops = [
      reaction(
        () => this.idCard.text,
        () => this.chooseSex(this.choices.sex),
      ),
    ];
  }

  /** Brings back what the doctor has filled in before, and keeps from then on what he changes. */
  async open(): Promise<void> {
    this.setStage('opening');
    if (this.start.startsFromProfile && !(await this.getDoctorInfo())) {
      this.setStage('failed');
      return;
    }
    if (this.isClosed) return;
    this.#saved = stringifyJson(this.profile);
    if (this.editable || this.start.staysOpenInReview) this.restoreDraft();
    else this.draft.clear();
    this.#stops.push(this.draft.follow(() => this.profile));
    this.setStage('open');
  }

  close(): void {
    this.isClosed = true;
    for (const stop of this.#stops) stop();
  }

  setStage(stage: DoctorForm['stage']): void {
    this.stage = stage;
  }

  get editable(): boolean {
    return this.promotionAuditStatus !== underReview;
  }

  get isChanged(): boolean {
    return this.stage === 'open' && stringifyJson(this.profile) !== this.#saved;
  }

  choose(choices: Partial<Choices>): void {
    this.choices = { ...this.choices, ...choices };
  }

  readonly changeCertificates = (change: (present: Certificates) => Certificates): void => {
    this.choose({ certificates: change(this.choices.certificates) });
  };

  /** An identity-card number knows better. */
  chooseSex(sex: number): void {
    this.choose({ sex: sexOfIdNumber(this.idCard.text) ?? sex });
  }

  tick(type: OccupationType, isTicked: boolean): void {
    const { occupationTypes } = this.choices;
    this.choose({ occupationTypes: allOccupationTypes.filter((one) => (one === type ? isTicked : occupationTypes.includes(one))) });
  }

  async pickPicture(field: PictureField, source: PictureSource = 'gallery'): Promise<void> {
    const picked = await choosePicture(source, pickedPicture);
    if (!picked) return;
    const file = await ImageUploader.compressAndGetFile(picked, `${crypto.randomUUID()}.jpg`);
    if (!file) {
      overlay.showToast('上传失败请重试');
      return;
    }
    const answer = await ask(() => homeApi.uploadImage(file), { loading: '上传中...' });
    if (answer) this.choose({ [field]: answer.msg });
  }

  restoreDraft(): void {
    const draft = this.draft.read();
    if (draft) this.fill(draft);
  }

  saveDraft(): void {
    this.draft.save(this.profile);
    this.#saved = stringifyJson(this.profile);
    overlay.showToast('保存成功');
  }

  async getDoctorInfo(): Promise<boolean> {
    const answer = await ask(() => accountApi.getDoctorAccountInfo(), { loading: true });
    if (!answer) return false;
    this.fill(answer.data);
    this.showReview(answer.data);
    return true;
  }

  showReview(profile: DoctorInfoDetailModel | undefined): void {
    this.auditReason = profile?.auditReason ?? '';
    this.promotionAuditStatus = profile?.promotionAuditStatus;
  }

  private fill(profile: Partial<DoctorInfoDetailModel> = {}): void {
    this.doctorName.setText(profile.doctorName ?? '');
    this.idCard.setText(profile.idCard ?? '');
    this.goodAt.setText(profile.goodAt ?? '');
    this.introduction.setText(profile.introduction ?? '');
    this.choose({
      sex: sexOfIdNumber(this.idCard.text) ?? profile.sex ?? Sex.male,
      hospitalName: profile.hospitalName ?? '',
      hospitalId: '',
      departmentName: profile.departmentName ?? '',
      departmentCode: '',
      technicalLevelName: profile.technicalLevelName ?? '',
      educationName: profile.educationName ?? '',
      avatar: profile.avatar ?? '',
      idpUrl: profile.idpUrl ?? '',
      idnUrl: profile.idnUrl ?? '',
      occupationTypes: readOccupationTypes(profile.occupationType),
      certificates: readCertificates(profile),
    });
  }

  /** The form as it is saved and handed in. */
  get profile(): DoctorInfoDetailModel {
    const { occupationTypes, certificates, ...choices } = this.choices;
    return new DoctorInfoDetailModel({
      id: 0,
      approvalStatus: 2,
      doctorName: this.doctorName.text,
      idCard: this.idCard.text,
      goodAt: this.goodAt.text,
      introduction: this.introduction.text,
      ...choices,
      occupationType: occupationTypes.join(','),
      ...joinCertificates(certificates),
    });
  }

  isFilledIn(required: readonly Entry[]): boolean {
    const { profile } = this;
    return required.every((field) => profile[field]);
  }

  /** Changes the doctor's profile to what the form says. */
  async update(exceptions: Exceptions): Promise<boolean> {
    const { hospitalId, departmentCode } = this.choices;
    const values = { ...this.profile, hospitalId, departmentCode, ...exceptions };
    const answer = await ask(() => accountApi.updateDoctor(values), { loading: true });
    if (answer) this.draft.clear();
    return answer !== undefined;
  }
}
