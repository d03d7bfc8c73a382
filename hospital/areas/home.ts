/*
 * Answers the doctor's home tab in one go: profile, services, menus, badge counts and patient
 * figures, computed afresh from the hospital's data on every request. Beside it stand the pictures
 * that the menus point to, drawn on request by menu code, and the portraits as static files. The
 * online state is written to the doctor's desk, from which the home answer reads it.
 */
import express from 'express';
import {
  Bell, BookOpen, CalendarCheck, ChartNoAxesColumn, CircleQuestionMark, ClipboardList, ClipboardPlus, CreditCard, FileChartColumn,
  HandHeart, Hospital as Building, IdCard, MapPin, Megaphone, Microscope, Pill, QrCode, ReceiptText, Settings, ShieldCheck,
  UserRoundCheck, UsersRound, Video,
} from 'lucide-static';
import { fileURLToPath } from 'node:url';
import { palette, tile } from '../../src/ui_kit/images/draw';
import { interpretation, isNew, medicationRequest, type Order } from '../data/orders';
import { menuPictures, type Menu } from '../data/home';
import { isOpenFor } from '../data/meetings';
import { rejected } from '../data/prescriptions';
import { Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';

const { green, orange, blue, violet, cyan, red } = palette;

/**
 * Glyph and colour by menu code. The route below draws a green settings glyph for a code that has
 * no entry here.
 */
const pictures: Record<string, [glyph: string, color: string]> = {
  SFGL: [UserRoundCheck, green],
  WDYX: [Pill, blue],
  YYSQ: [ClipboardPlus, orange],
  JCFW: [Microscope, violet],
  BGJD: [FileChartColumn, cyan],
  HZGL: [Video, blue],
  YYZD: [BookOpen, green],
  HJZL: [HandHeart, red],
  ZYTX: [Building, cyan],
  FZTX: [CalendarCheck, orange],
  SQDD: [ReceiptText, violet],
  TDGL: [UsersRound, green],
  YXGL: [Megaphone, red],
  RWGL: [ClipboardList, blue],
  FWSZ: [Settings, cyan],
  GRZY: [IdCard, green],
  EWMMP: [QrCode, blue],
  FWJL: [ClipboardList, orange],
  FWSZ1: [Settings, cyan],
  YHKGL: [CreditCard, blue],
  DZGL: [MapPin, green],
  GYJL: [Pill, orange],
  WDYZX: [ShieldCheck, violet],
  BZZX: [CircleQuestionMark, cyan],
  WDHZ: [UsersRound, green],
  HZBD: [Bell, orange],
  CFFW: [Pill, blue],
  JBGLJH: [ChartNoAxesColumn, green],
};

/**
 * Resolved against this module's own location, so the folder is found whatever directory the
 * process starts in.
 */
const portraits = fileURLToPath(new URL('../data/portraits', import.meta.url));

/** The doctor's studio: what his home tab shows, and whether patients see him online. */
export function home(hospital: Hospital): void {
  const { api, app, data } = hospital;

  app.use('/portraits', express.static(portraits));
  app.get(`${menuPictures}:code`, (request, response) => {
    const [glyph, color] = pictures[request.params.code] ?? [Settings, green];
    // tile() returns a drawing function, hence the second call. Without type() Express would send
    // the string as HTML.
    response.type('svg').send(tile(glyph, color)());
  });

  // Puts the server's address before icon paths, going down through nested lists. Both fields are
  // added only where present, so a plain menu gains no empty keys, and each level is copied, so
  // the stored menus keep their relative paths.
  const withAddresses = (menus: Menu[]): Menu[] =>
    menus.map(({ expandIcon, list, ...menu }) => ({
      ...menu,
      ...(expandIcon && { expandIcon: hospital.url + expandIcon }),
      ...(list && { list: withAddresses(list) }),
    }));

  api.get('getDoctorHomeInfo', {}, ({ doctor }) => {
    const { redCount, onlineState, ...desk } = data.desks.of(doctor.id);
    const isWaiting = (order: Order) => order.doctorAccountId === doctor.id && isNew(order);
    // The new orders for this doctor. The service counts and the YYSQ and BGJD badges are all
    // drawn from this one list.
    const waiting = data.orders.filter(isWaiting);
    // Interpretations have an entry of their own among the menus.
    const withOrders = desk.services.filter(({ businessType }) => businessType !== interpretation);
    // If two new orders have a listed service's type and a third is an interpretation, that
    // service shows 2 and serviceOrderCount adds up to 2 as well; the third appears only in the
    // BGJD badge.
    const services = withOrders.map(({ businessType, title, state, adviceOpen }) => ({
      businessType,
      title,
      state,
      adviceOpen,
      count: waiting.filter(({ orderType }) => orderType === businessType).length,
    }));
    const patients = data.patients.of(doctor.id);
    const reports = patients.filter((patient) => patient.isNew).length;
    const orders = data.orders.filter(({ doctorAccountId }) => doctorAccountId === doctor.id);
    const requests = waiting.filter(({ orderType }) => orderType === medicationRequest).length;
    const unreported = data.examinations.orders.filter((order) => order.doctorAccountId === doctor.id && !order.reportId).length;
    // Counts people rather than orders: orders from patients 7, 7 and 9 give 2.
    const countPatients = (some: Order[]) => new Set(some.map(({ patientId }) => patientId)).size;
    const refused = data.prescriptions.all.filter((one) => one.doctorAccountId === doctor.id && one.status === rejected).length;
    const meetings = data.meetings.of(doctor.id).filter((meeting) => isOpenFor(meeting, doctor.id)).length;
    // A sliding window of 24 hours, not the calendar day.
    const dayAgo = Date.now() - 24 * 60 * 60 * 1000;
    const toInterpret = waiting.filter(({ orderType }) => orderType === interpretation).length;
    // The computed badges are spread after the stored redCount and so replace stored values under
    // the same codes, while other stored codes pass through. A menu message exists only when its
    // count is above zero.
    return {
      doctorBasicInfoRes: {
        id: doctor.doctorId,
        doctorName: doctor.doctorName,
        departmentName: doctor.deptName,
        technicalLevelName: doctor.technicalName,
        hospitalName: doctor.hospitalName,
        avatar: doctor.avatar,
        approvalStatus: doctor.approvalStatus,
        auditReason: doctor.auditReason,
        occupationType: doctor.occupationType,
        businessType: doctor.businessType,
        showPromotionBtn: doctor.showPromotionBtn,
      },
      doctorServiceInfoResVoList: services,
      menus: withAddresses(data.menus),
      redCount: { ...redCount, YYSQ: requests, JCFW: unreported, HZBD: reports, CFFW: refused, BGJD: toInterpret, HZGL: meetings },
      menuMsg: {
        ...(reports > 0 && { HZBD: `您今日有${reports}位患者报道` }),
        ...(refused > 0 && { CFFW: `您有${refused}张处方待处理` }),
      },
      myPatientInfo: {
        patientSum: patients.length,
        activeToday: countPatients(orders.filter(({ updateTime }) => updateTime > dayAgo)),
        inquiryPatientSum: countPatients(orders),
      },
      redNotReadNoticeCount: data.announcements.unreadBy(doctor.id).length + data.teams.waitingFor(doctor.id).length,
      serviceOrderCount: services.reduce((sum, { count }) => sum + count, 0),
      onlineState,
    };
  });

  api.post('user/onlineState', { keys: ['onlineState'] }, ({ doctor, values }) => {
    // Checked before the desk is touched, so a refused value leaves the old state standing.
    if (values.onlineState !== 'ONLINE' && values.onlineState !== 'OFFLINE') throw new Refusal(400, '在线状态有误');
    data.desks.of(doctor.id).onlineState = values.onlineState;
  });

  api.get('version', { isPublic: true }, () => data.newestVersion);
}
