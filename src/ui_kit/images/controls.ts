/*
 * Maps the names of small controls, such as arrows, switches, checkboxes and status dots, to
 * functions that draw them as SVG text. Most come from the shared builders icon and disc, some
 * from shapes that firstPictures also uses, and the rest from three builders defined here. Several
 * names lead to the same picture, so one shape can change for one name without touching the others
 * only if that entry gets a drawing of its own.
 */
import {
  CalendarDays, Camera, Check, ChevronDown, CirclePlus, Copy, Ellipsis, Eye, EyeOff, Image, Mic, MicOff, Minus, Paperclip, Phone,
  Plus, QrCode, Search, Settings, SquarePen, Trash2, X,
} from 'lucide-static';
import { disc, type Drawing, type Drawings, icon, palette, svg } from './draw';
import { arrow, checkBox, emptyRing, requiredMark } from './firstPictures';

const { green, orange, blue, red, white, ink, slate, grey, silver } = palette;

/**
 * The knob's radius of 10 leaves 2 pixels in the 24 pixel track at either end: centred at 32 it
 * reaches 42 of 44, centred at 12 it starts at 2. The faint black circle one pixel lower is its
 * shadow. It must come after the track and before the knob, since later shapes cover earlier ones.
 */
const toggle = (on: boolean): Drawing => () =>
  svg(44, 24, `<rect width="44" height="24" rx="12" fill="${on ? green : '#D5D9DC'}"/><circle cx="${on ? 32 : 12}" cy="13" r="10" fill="#000" fill-opacity=".1"/><circle cx="${on ? 32 : 12}" cy="12" r="10" fill="#fff"/>`);

/**
 * Half of the white outline lies outside the radius, so 6 + 1 = 7 just fills the 14 pixel square.
 * The other half covers the dot's edge and leaves a coloured disc of radius 5.
 */
const presenceDot = (color: string): Drawing => () => svg(14, 14, `<circle cx="7" cy="7" r="6" fill="${color}" stroke="#fff" stroke-width="2"/>`);
/**
 * The halo has a fixed radius of 8 at a fifth of full strength; only the core varies. Keep radius
 * below 8, or the core hides the halo. The entries below use 4.5 for green and 4 for silver, so
 * the green ones stand out by size too.
 */
const timelineDot = (color: string, radius: number): Drawing => () =>
  svg(18, 18, `<circle cx="9" cy="9" r="8" fill="${color}" fill-opacity=".2"/><circle cx="9" cy="9" r="${radius}" fill="${color}"/>`);

/**
 * The keys end in .png although the drawings are SVG; they are names to look up, so changing an
 * ending breaks the match. A stroke passed to disc replaces its default as a whole: leave out
 * weight and the line falls back to 1.8, not 2.6. In the cancel icon the share of 0.46 makes the
 * glyph 64 * 0.46 = 29.44 pixels wide, 17.28 from each edge; it is turned 135 degrees clockwise
 * and filled with white. For the small discs, weight 3 at size 16 and share 0.66 comes to 1.32
 * pixels.
 */
export const controls: Drawings = {
  'images/page_password_setting_dismiss.png': icon(X, ink, 24),
  'images/common_appbar_more.png': icon(Ellipsis, white, 24, { weight: 2.4 }),
  'images/consultation_calendar.png': icon(CalendarDays, white),
  'images/page_me_settings.png': icon(Settings, white),

  'images/common_to_right_63.png': arrow(slate),
  'images/common_to_right_72.png': arrow(grey),
  'images/common_to_right_black.png': arrow(ink),
  'images/common_to_right_white.png': arrow(white),
  'images/common_to_right_yellow.png': arrow(orange),
  'images/common_arrow_blue.png': arrow(blue),
  'images/page_me_forward_grey.png': arrow(grey),
  'images/common_tip_down.png': icon(ChevronDown, white, 16, { weight: 2.2 }),
  'images/common_select_down.png': icon(ChevronDown, grey, 16, { weight: 2 }),

  'images/common_star_tip_icon.png': requiredMark,

  'images/common_search_icon.png': icon(Search, grey, 16, { weight: 2 }),
  'images/common_red_dot_delete.png': disc(X, red, 16, 0.66, { weight: 3 }),
  'images/common_delete_gray.png': icon(Trash2, grey, 20),
  'images/common_item_edit.png': icon(SquarePen, green, 16, { weight: 2 }),
  'images/common_add_symbol.png': icon(Plus, green, 16, { weight: 2.4 }),
  'images/common_add_file.png': icon(Paperclip, green, 16, { weight: 2 }),
  'images/add_medicine_icon.png': icon(CirclePlus, green, 20),
  'images/page_medicine_suggest_add_icon.png': icon(CirclePlus, green, 20),
  'images/im_phrase_add.png': icon(CirclePlus, green, 20),
  'images/visit_date_add.png': icon(CirclePlus, green, 16, { weight: 2 }),
  'images/visit_date_delete.png': disc(Minus, red, 18, 0.66, { weight: 3 }),

  'images/checkbox_on_icon.png': checkBox(true),
  'images/checkbox_off_icon.png': checkBox(false),
  'images/common_checkbox_selected.png': checkBox(true, 16),
  'images/common_check_circle.png': disc(Check, green, 20, 0.66, { weight: 3 }),
  'images/common_uncheck_circle.png': emptyRing,

  'images/switch_on_icon.png': toggle(true),
  'images/switch_off_icon.png': toggle(false),
  'images/home_online_switch.png': toggle(true),
  'images/home_offline_switch.png': toggle(false),
  'images/card_switch_on.png': toggle(true),
  'images/card_switch_off.png': toggle(false),
  'images/card_no_visible.png': icon(Eye, grey, 20),
  'images/card_no_invisible.png': icon(EyeOff, grey, 20),
  'images/card_copy.png': icon(Copy, grey, 18),

  'images/page_certify_camera.png': icon(Camera, grey, 28, { weight: 1.6 }),
  'images/page_home_scan_image.png': icon(Image, white, 26),
  'images/page_home_scan_qrcode.png': icon(QrCode, white, 26),
  'images/page_home_qr_code_icon.png': icon(QrCode, green, 14, { weight: 2.2 }),
  'images/video_call_mute_icon.png': disc(Mic, '#3B4744', 64, 0.46, { weight: 1.8 }),
  'images/video_call_muted_icon.png': disc(MicOff, green, 64, 0.46, { weight: 1.8 }),
  'images/video_call_cancel_icon.png': disc(Phone, red, 64, 0.46, { turn: 135, fill: '#fff', weight: 1 }),
  'images/page_me_calendar.png': icon(CalendarDays, grey, 16, { weight: 2 }),
  'images/page_me_phone.png': icon(Phone, green, 22),
  'images/visit_add_patient.png': icon(CirclePlus, blue, 16, { weight: 2 }),
  'images/common_video_start_icon.png': () => svg(45, 45, '<path d="M18 14.6v15.8a1.2 1.2 0 0 0 1.8 1l13-7.9a1.2 1.2 0 0 0 0-2l-13-7.9a1.2 1.2 0 0 0-1.8 1Z" fill="#fff"/>'),
  'images/home_online_icon.png': presenceDot(green),
  'images/home_offline_icon.png': presenceDot(silver),
  'images/service_line_online_icon.png': timelineDot(green, 4.5),
  'images/service_line_pass_icon.png': timelineDot(silver, 4),
  'images/test_line_first.png': timelineDot(green, 4.5),
  'images/test_line_other.png': timelineDot(silver, 4),
};
