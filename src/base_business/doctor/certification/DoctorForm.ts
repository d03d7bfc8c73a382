/*
 * Holds a doctor's entries while a page edits them: typed texts in controllers, everything else in
 * one `choices` object that is replaced as a whole. Data comes in through `take`, either from the
 * constructor's profile or from `fill`. It goes out through `content`, which `isFilledIn` checks
 * and `update` sends. Inside the class `choose` makes every later change of the choices, so that
 * observers notice it. A valid identity-card number decides the sex, on loading as well as on
 * typing.
 */
import { action, makeObservable, observableRef, reaction } from 'mobx';
import { accountApi, homeApi } from '@/api_repository';
import { DoctorInfoDetailModel } from '@/api_repository/models';
import { ask } from '@/core/ask';
import { overlay } from '@/core/overlay';
import type { JsonObject } from '@/core/records';
import type { PictureSource } from '@/platform/pictures';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { choosePicture } from '@/ui_kit/pictures/choosePicture';
import { ImageUploader } from '../../files/image_upload/ImageUploader';
import { joinCertificates, readCertificates, type Certificates } from './certificates';
import { Sex, sexOfIdNumber } from './idNumber';
import { allOccupationTypes, occupationNames, readOccupationTypes, type OccupationType } from './occupationTypes';

/** Everything on the form that isn't typed. */
const choicesOf = (profile: DoctorProfile) => ({
  sex: sexOfIdNumber(profile.idCard ?? '') ?? profile.sex ?? Sex.male,
  hospitalName: profile.hospitalName ?? '',
  /** Only for the search of the hospital's departments; known once a hospital is picked on this page. */
  hospitalId: '',
  departmentName: profile.departmentName ?? '',
  /** Like the hospital's id. */
  departmentCode: '',
  technicalLevelName: profile.technicalLevelName ?? '',
  educationName: profile.educationName ?? '',
  avatar: profile.avatar ?? '',
  idpUrl: profile.idpUrl ?? '',
  idnUrl: profile.idnUrl ?? '',
  occupationTypes: readOccupationTypes(profile.occupationType),
  certificates: readCertificates(profile),
});

/**
 * Derived from `choicesOf`, so a new choice is added there and needs a default for an empty
 * profile.
 */
type Choices = ReturnType<typeof choicesOf>;
/**
 * The model's values without its methods, so that `isFilledIn` can't be asked about a method,
 * which would always count as filled in.
 */
type Entry = Exclude<keyof DoctorInfoDetailModel, 'toJson' | 'equals'>;
export type DoctorProfile = Partial<DoctorInfoDetailModel>;
export type PictureField = 'avatar' | 'idpUrl' | 'idnUrl';

/** A request for an upgrade waits for its answer. */
export const isInReview = (profile?: DoctorProfile) => profile?.promotionAuditStatus === 1;

const pickedPicture = { quality: 0.4, maxWidth: 1080, maxHeight: 1440 };

/** What an update carries besides the form, or in place of its values; the server keeps its own for a null. */
interface Exceptions {
  type?: 'PROMOTION' | 'RESUBMIT';
  /**
   * The types allow only null here: a caller can withhold the form's value but can't slip in
   * another one.
   */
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
  /**
   * A new doctor starts with every kind of prescription ticked; `choicesOf({})` alone would leave
   * all of them unticked.
   */
  choices: Choices = { ...choicesOf({}), occupationTypes: allOccupationTypes };
  /**
   * Settled once from the saved profile; a later `fill` doesn't change it.
   */
  readonly editable: boolean;

  /** Without a profile he is new to the server. */
  constructor(saved?: DoctorProfile) {
    this.editable = !isInReview(saved);
    makeObservable(this, { choices: observableRef, choose: action });
    // Typing a complete number corrects the sex at once. While the number is incomplete,
    // `chooseSex` gets the present sex back and nothing changes.
    reaction(
      () => this.idCard.text,
      () => this.chooseSex(this.choices.sex),
    );
    // The initial choices hold only for a new doctor: `take` replaces all of them, so a saved
    // profile without an `occupationType` has no kind ticked.
    if (saved) this.take(saved);
  }

  get content(): DoctorInfoDetailModel {
    // These two are lists in the form but joined strings in the model, so they are taken out
    // before the rest is spread: ['1', '3'] becomes "1,3".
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

  /**
   * Everything is replaced, not merged: a value that the content lacks becomes empty or its
   * default. The ids of hospital and department are emptied too, even if they were picked before.
   */
  fill(content: JsonObject): void {
    this.take(DoctorInfoDetailModel.fromJson(content));
  }

  /**
   * Puts the coded values into words: sex 1 and "1,3" give 男 and 中草药处方、注射液处方.
   */
  written({ sex, occupationType }: JsonObject): Record<string, string> {
    const kinds = readOccupationTypes(occupationType as string).map((type) => occupationNames[type]);
    return { sex: sex === Sex.male ? '男' : '女', occupationType: kinds.join('、') };
  }

  /**
   * The object is observed by reference only, so it has to be replaced; writing to a field of the
   * old one would redraw nothing.
   */
  choose(choices: Partial<Choices>): void {
    this.choices = { ...this.choices, ...choices };
  }

  /**
   * An arrow property, so it can be handed over as a callback without losing `this`. The change is
   * applied to the certificates as they are at that moment, which keeps the result of an upload
   * that ended earlier.
   */
  readonly changeCertificates = (change: (present: Certificates) => Certificates): void => {
    this.choose({ certificates: change(this.choices.certificates) });
  };

  /** An identity-card number knows better. */
  chooseSex(sex: number): void {
    this.choose({ sex: sexOfIdNumber(this.idCard.text) ?? sex });
  }

  tick(type: OccupationType, isTicked: boolean): void {
    const { occupationTypes } = this.choices;
    // Filtering the full list keeps its order whatever the order of ticking, and never doubles a
    // kind: with ['1', '3'], ticking '2' gives ['1', '2', '3'].
    this.choose({ occupationTypes: allOccupationTypes.filter((one) => (one === type ? isTicked : occupationTypes.includes(one))) });
  }

  async pickPicture(field: PictureField, source: PictureSource = 'gallery'): Promise<void> {
    const picked = await choosePicture(source, pickedPicture);
    // Backing out of the choice is no failure, so nothing is said.
    if (!picked) return;
    const file = await ImageUploader.compressAndGetFile(picked, `${crypto.randomUUID()}.jpg`);
    if (!file) {
      overlay.showToast('上传失败请重试');
      return;
    }
    const answer = await ask(() => homeApi.uploadImage(file), { loading: '上传中...' });
    // The server returns the picture's address in `msg`. Without an answer the former picture
    // stays.
    if (answer) this.choose({ [field]: answer.msg });
  }

  private take(profile: DoctorProfile): void {
    this.doctorName.setText(profile.doctorName ?? '');
    this.idCard.setText(profile.idCard ?? '');
    this.goodAt.setText(profile.goodAt ?? '');
    this.introduction.setText(profile.introduction ?? '');
    // This has to come after the texts. Setting the card number can start the reaction above,
    // which works with the sex of the previous content; the profile's own choices then have the
    // last word.
    this.choose(choicesOf(profile));
  }

  isFilledIn(required: readonly Entry[]): boolean {
    const { content } = this;
    // An empty string, null or 0 counts as missing. Joined lists are checked as strings, so a
    // certificate without pictures or no ticked kind gives "" and fails.
    return required.every((field) => content[field]);
  }

  /** Changes the doctor's profile to what the form says. */
  async update(exceptions: Exceptions): Promise<boolean> {
    const { hospitalId, departmentCode } = this.choices;
    // The exceptions come last so that they win over the form. `sex: null`, for instance, replaces
    // the chosen sex in what is sent, while the form itself keeps it.
    const values = { ...this.content, hospitalId, departmentCode, ...exceptions };
    return !!(await ask(() => accountApi.updateDoctor(values), { loading: true }));
  }
}
