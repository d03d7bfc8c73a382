import { bool, int, list, record, required, text } from '@/core/records';
import type { RecordClass } from '@/core/records/fields';
import { answer } from './envelopes';

export class DoctorBasicInfoRes extends record({
  id: int,
  doctorName: text,
  sex: int,
  idCard: text,
  hospitalName: text,
  idCardType: int,
  practiceCategory: int,
  /** The same codes as the signed-in doctor's: 2 is approved. */
  approvalStatus: int,
  auditReason: text,
  businessType: text,
  doctorPhone: text,
  educationName: text,
  technicalLevelName: text,
  avatar: text,
  goodAt: text,
  departmentName: text,
  introduction: text,
  occupationType: text,
  showPromotionBtn: bool,
}) {}

/** One of the doctor's services, as a card on the home tab. */
export class DoctorServiceInfoResVoList extends record({
  /** 1: switched on. */
  state: int,
  /** New orders. */
  count: int,
  adviceOpen: int,
  /** 1 video appointment, 2 online inquiry, 7 online consulting. */
  businessType: int,
  title: text,
  headPic: text,
}) {}

export class NineMenuList extends record({ redCount: int, routeName: text, menuName: text, expandIcon: text }) {}

/** A node of the menu tree that the server configures. */
export class MenuConfigList extends record({
  code: text,
  menuName: text,
  expandIcon: text,
  list: list((): RecordClass<MenuConfigList> => MenuConfigList),
}) {}

/** Unread counts by the code of the menu entry. */
export class RedCountEntity extends record({ YYSQ: int, BGJD: int, JCFW: int, HZBD: int, CFFW: int, HZGL: int }) {}

/** Texts of the notice rows by the code of the menu entry. */
export class MenuMsgEntity extends record({ HZBD: text, CFFW: text }) {}

export class MyPatientInfo extends record({
  patientSum: required(int),
  activeToday: required(int),
  inquiryPatientSum: required(int),
}) {}

export class HomeBody extends record({
  doctorBasicInfoRes: required(DoctorBasicInfoRes),
  doctorServiceInfoResVoList: list(DoctorServiceInfoResVoList),
  menuList: list(NineMenuList),
  menus: list(MenuConfigList),
  redCount: RedCountEntity,
  menuMsg: MenuMsgEntity,
  myPatientInfo: required(MyPatientInfo),
  redNotReadNoticeCount: int,
  /** The number on the app's icon. */
  serviceOrderCount: int,
  /** "ONLINE" or "OFFLINE"; none means online. */
  onlineState: text,
}) {}
export class HomeDataModel extends answer(HomeBody) {}
