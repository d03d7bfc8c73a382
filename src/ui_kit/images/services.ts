/*
 * Maps picture names to functions that draw them as SVG text: menu tiles, health figures, file
 * types and the numbers of a guide. The table holds functions, not finished pictures: pictureOf
 * calls one when its name is first asked for and serves the address it kept from then on. A
 * drawing should therefore depend only on the arguments fixed here. Two local helpers cover shapes
 * that are no plain icon: file puts a label on a folded sheet, and step picks its shape by the
 * number of digits.
 */
import {
  Activity, BellRing, BookOpenText, BriefcaseMedical, CalendarClock, CalendarHeart, CircleHelp, ClipboardPlus, Coins, Droplet,
  FileChartColumn, Gift, GraduationCap, Headset, HeartPulse, LayoutGrid, MapPin, MessageCircleMore, MessagesSquare, Pill,
  QrCode, ReceiptText, ShieldCheck, Stethoscope, UserRoundPlus, UsersRound, Video, Wallet, Weight,
} from 'lucide-static';
import { type Drawing, type Drawings, icon, palette, softTile, svg, text, tile } from './draw';

/**
 * Taken from the palette that the other pictures use as well, so a colour changed there changes in
 * both tables.
 */
const { green, orange, amber, blue, red, violet, cyan, white } = palette;

/** A sheet of paper with a folded corner and the kind of file on it. */
const file = (color: string, label: string): Drawing => () =>
  svg(32, 32, `<path d="M7 2h12l8 8v17a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3Z" fill="${color}"/><path d="m19 2 8 8h-6a2 2 0 0 1-2-2Z" fill="#fff" fill-opacity=".45"/>${label}`);

/**
 * Stands on the sheet in place of letters: a dot at 11,15 above two peaks. The path runs from
 * 7.5,25 over 12.5,19.5 and 19,18 to 23.8,25 and so stays on the sheet, which reaches from x 4 to
 * x 27. The stroke has the white of the fill and only rounds the corners. The coordinates belong
 * to the 32 by 32 frame in file and must move with it.
 */
const picture = '<circle cx="11" cy="15" r="2" fill="#fff"/><path d="m7.5 25 5-5.5 3 3 3.500-4.5 4.800 7Z" fill="#fff" stroke="#fff" stroke-linejoin="round"/>';

/** A step of a guide: two digits on a speech-tab, one digit on a disc. */
const step = (number: string): Drawing => () =>
  number.length === 2
    ? svg(36, 24, `<path d="M12 0h12a12 12 0 0 1 0 24H4a4 4 0 0 1-4-4v-8A12 12 0 0 1 12 0Z" fill="${green}"/>${text(number, 18, 17, 14, '#fff')}`)
    : svg(32, 32, `<circle cx="16" cy="16" r="16" fill="${green}" fill-opacity=".14"/><circle cx="16" cy="16" r="12" fill="${green}"/>${text(number, 16, 21, 14, '#fff')}`);

/**
 * A key must equal the name in the calling code letter for letter, .png included, although SVG
 * comes out; a name without a drawing gets the neutral icon and a logged warning. Icons in white
 * need a coloured ground to be seen. step('01') has two digits and gives a tab 36 wide and 24
 * high, step('1') a disc in a square of 32, so the two series do not fill the same box. The x of
 * 15.5 in the file labels is the middle of the sheet, (4 + 27) / 2.
 */
export const services: Drawings = {
  'images/welcome_menu_normal.png': tile(MessageCircleMore, green, 48),
  'images/welcome_menu_video.png': tile(Video, blue, 48),
  'images/welcome_menu_back.png': tile(ShieldCheck, green, 36),
  'images/welcome_menu_money.png': tile(Wallet, orange, 36),
  'images/page_home_menu_online_ask.png': tile(MessageCircleMore, green),
  'images/page_home_menu_online_video.png': tile(Video, blue),
  'images/page_home_menu_online_counsel.png': tile(Headset, violet),
  'images/common_medicine.png': softTile(Pill, green, 80),
  'images/illness_plan_create_icon.png': tile(CalendarHeart, orange),
  'images/product_detection_report_analyse.png': tile(FileChartColumn, cyan),
  'images/page_income_list_bonus.png': tile(Gift, red),
  'images/page_home_info_people_say.png': tile(UserRoundPlus, green),
  'images/page_home_info_prescription_say.png': tile(Pill, blue),
  'images/page_business_type_inquiry.png': tile(Stethoscope, green, 48),
  'images/page_business_type_ask.png': tile(MessagesSquare, blue, 48),

  'images/common_shop_yszx_icon.png': softTile(MessageCircleMore, green),
  'images/common_shop_yyzd_icon.png': softTile(BellRing, orange),
  'images/common_shop_bbjd_icon.png': softTile(BookOpenText, blue),
  'images/common_shop_jkpg_icon.png': softTile(CalendarClock, violet),
  'images/task_work_icon.png': softTile(BriefcaseMedical, green, 28),
  'images/task_study_icon.png': softTile(GraduationCap, blue, 28),
  'images/task_platform_icon.png': softTile(LayoutGrid, orange, 28),

  'images/page_certify_message.png': icon(MessageCircleMore, white),
  'images/page_certify_prescription.png': icon(ClipboardPlus, white),
  'images/page_certify_patient.png': icon(UsersRound, white),
  'images/page_certify_qrcode.png': icon(QrCode, white),
  'images/page_certify_message_green.png': softTile(MessageCircleMore, green),
  'images/page_certify_prescription_green.png': softTile(ClipboardPlus, green),
  'images/page_certify_patient_green.png': softTile(UsersRound, green),
  'images/page_certify_qrcode_green.png': softTile(QrCode, green),

  'images/patient_health_icon_weight.png': tile(Weight, cyan, 28),
  'images/patient_health_icon_blood_glucose.png': tile(Droplet, orange, 28),
  'images/patient_health_icon_blood_pressure.png': tile(Activity, blue, 28),
  'images/patient_health_icon_heart_rate.png': tile(HeartPulse, red, 28),

  'images/home_message_bg.png': icon(BellRing, white),
  'images/page_home_career_guide.png': icon(BookOpenText, white),
  'images/page_me_center.png': softTile(UserRoundPlus, green, 32),
  'images/page_patient_visit.png': softTile(CalendarClock, orange, 32),
  'images/page_me_call.png': icon(Headset, green, 22),
  'images/page_me_question_add_icon.png': icon(CircleHelp, green, 22),
  'images/page_me_money_detail.png': icon(ReceiptText, green, 18),
  'images/page_me_get_money.png': icon(Coins, green, 18),
  'images/common_help_icon.png': icon(CircleHelp, palette.grey, 16),
  'images/common_location_icon.png': icon(MapPin, green, 22),

  'images/common_pdf_icon.png': file(red, text('PDF', 15.5, 24, 8.5, '#fff')),
  'images/common_doc_icon.png': file(blue, text('W', 15.5, 25, 13, '#fff')),
  'images/common_pic_icon.png': file(amber, picture),

  'images/welcome_guide_number_01.png': step('01'),
  'images/welcome_guide_number_02.png': step('02'),
  'images/welcome_guide_number_03.png': step('03'),
  'images/welcome_guide_number_1.png': step('1'),
  'images/welcome_guide_number_2.png': step('2'),
  'images/welcome_guide_number_3.png': step('3'),
  'images/welcome_guide_number_4.png': step('4'),
};
