/*
 * Supplies the drawings for states and small actions: tabs, result and meeting marks, rating
 * stars, corner labels. Each entry is a function that returns SVG text, and pictureOf turns that
 * text into a data address of its own. That is why star can use the fixed id c for its clip path:
 * every picture is a separate document, so equal ids do not meet. Placed inline in one page,
 * several stars would share the id and could be cut by the wrong rectangle.
 */
import {
  ArrowDown, ArrowUp, BadgeCheck, Ban, Check, CircleAlert, CircleCheck, ClipboardCheck, ClipboardList, Clock, Ellipsis, Eye, FileText, GraduationCap,
  HandHeart, HeartPulse, House, Landmark, MessageSquareText, PenLine, Share2, Star, SquarePen, ThumbsUp, Trash2, TriangleAlert, UserRound, UsersRound, X,
} from 'lucide-static';
import { disc, type Drawing, type Drawings, icon, palette, svg, text, tinted } from './draw';
import offline from './offline.svg?raw';

const { green, orange, amber, blue, red, white, slate, grey } = palette;

/**
 * The grey of the four main tabs while they are not selected. It is a fixed value outside the
 * palette, so a change of the palette leaves it alone.
 */
const tabNormal = '#969799';
/**
 * Shared by the icons drawn at 14 and 16, which keeps their lines alike; a change here reaches all
 * of them. Larger signs pass a weight of their own or none.
 */
const small = { weight: 2 };

/**
 * Takes the outline out of the library's Star markup, because star has to draw the same path
 * twice, once as the ground and once in amber. The space before d keeps the pattern from matching
 * the end of a longer attribute name such as id. Only the first path is read, so the icon has to
 * be a single path. The amber copy is cut by a rectangle 24 * share wide: a share of 1 shows all
 * 24 units, 0.5 the left 12, and 0 none, which leaves the ground alone.
 */
const starShape = Star.match(/ d="([^"]+)"/)?.[1] ?? '';

/** A star filled from the left up to the share; all three stars of a row have one outline. */
const star = (share: number): Drawing => () =>
  svg(24, 24, `<clipPath id="c"><rect width="${24 * share}" height="24"/></clipPath><path d="${starShape}" fill="${palette.line}"/><path d="${starShape}" fill="${amber}" clip-path="url(#c)"/>`);

/** A label over the corner of a card. */
const cornerMark = (label: string, color: string, side: 'left' | 'right'): Drawing => () =>
  side === 'left'
    ? svg(40, 40, `<path d="M8 0h32L0 40V8a8 8 0 0 1 8-8Z" fill="${color}"/>${text(label, 13, 18, 12, '#fff', 'transform="rotate(-45 13 14)"')}`)
    : svg(60, 22, `<path d="M0 0h52a8 8 0 0 1 8 8v14H12A12 12 0 0 1 0 10Z" fill="${color}"/>${text(label, 31, 15, 11, '#fff')}`);

/**
 * The two states of a tab use one icon, so a switch changes helper and colour but not the shape.
 * Selected main tabs are green, selected patient tabs white, which needs a coloured ground. The
 * import with ?raw gives the text of the offline SVG, so its function only has to return it. The
 * promotion pill is 18 high with an rx of 9, half of that, which makes its ends round. cornerMark
 * turns the left label by -45 degrees, in line with the slanted edge from 40,0 to 0,40; the right
 * one is a level tab of 60 by 22.
 */
export const signs: Drawings = {
  // No file: it shows when none can be fetched.
  'images/common_offline_icon.png': () => offline,

  'images/page_main_tab_normal.png': icon(House, tabNormal),
  'images/page_main_tab_selected.png': tinted(House, green),
  'images/page_patient_tab_normal.png': icon(UsersRound, tabNormal),
  'images/page_patient_tab_selected.png': tinted(UsersRound, green),
  'images/page_school_tab_normal.png': icon(GraduationCap, tabNormal),
  'images/page_school_tab_selected.png': tinted(GraduationCap, green),
  'images/page_me_tab_normal.png': icon(UserRound, tabNormal),
  'images/page_me_tab_selected.png': tinted(UserRound, green),

  'images/patient_tab_icon_base_unselect.png': icon(ClipboardList, grey),
  'images/patient_tab_icon_base_select.png': tinted(ClipboardList, white),
  'images/patient_tab_icon_health_unselect.png': icon(HeartPulse, grey),
  'images/patient_tab_icon_health_select.png': tinted(HeartPulse, white),
  'images/patient_tab_icon_report_unselect.png': icon(FileText, grey),
  'images/patient_tab_icon_report_select.png': tinted(FileText, white),
  'images/patient_tab_icon_service_unselect.png': icon(HandHeart, grey),
  'images/patient_tab_icon_service_select.png': tinted(HandHeart, white),
  'images/patient_tab_icon_test_unselect.png': icon(ClipboardCheck, grey),
  'images/patient_tab_icon_test_select.png': tinted(ClipboardCheck, white),

  'images/page_home_certified.png': icon(BadgeCheck, orange, 14, small),
  'images/page_home_promotion.png': () =>
    svg(62, 18, `<rect width="62" height="18" rx="9" fill="${orange}"/>${text('升级认证', 28, 13, 10.5, '#fff')}<path d="m52 6 3 3-3 3" fill="none" stroke="#fff" stroke-width="1.500" stroke-linecap="round" stroke-linejoin="round"/>`),

  'images/common_tip.png': icon(CircleAlert, red, 16, small),
  'images/common_tip_yellow.png': icon(CircleAlert, orange, 16, small),
  'images/page_certify_warning.png': icon(CircleAlert, orange, 16, small),
  'images/page_me_warning.png': icon(TriangleAlert, orange, 16, small),
  'images/im_message_warning_left.png': icon(Clock, orange, 16, small),

  'images/page_medicine_suggest_result_pass_icon.png': disc(Check, green),
  'images/page_medicine_suggest_result_passing_icon.png': disc(Clock, orange),
  'images/page_medicine_suggest_result_no_pass_icon.png': disc(X, red),
  'images/common_status_doing.png': disc(Ellipsis, orange, 24, 0.7, { weight: 3 }),
  'images/common_status_cancel.png': disc(X, grey),
  'images/pass_circle_blue.png': disc(Check, blue),
  'images/meeting_status_waiting.png': disc(Clock, orange),
  'images/meeting_status_processing.png': disc(Ellipsis, red, 24, 0.7, { weight: 3 }),
  'images/meeting_status_wait_write.png': disc(PenLine, blue, 24, 0.58, { weight: 2.4 }),
  'images/meeting_status_done.png': disc(Check, green),
  'images/meeting_status_cancel.png': disc(X, grey),
  'images/meeting_status_refuse.png': disc(Ban, slate, 24, 0.66, { weight: 2.4 }),
  'images/common_ok.png': disc(Check, green),
  'images/income_with_draw.png': disc(Landmark, green, 40, 0.56),
  'images/income_with_draw_fail.png': disc(X, red, 40, 0.56),
  'images/doctor_demo_avatar_right_icon.png': disc(Check, green, 16),
  'images/doctor_demo_avatar_wrong_icon.png': disc(X, red, 16),
  'images/common_done_green.png': icon(Check, green, 72, { weight: 2.2 }),
  'images/page_message_success.png': () => svg(88, 88, `<circle cx="44" cy="44" r="44" fill="${green}" fill-opacity=".08"/><circle cx="44" cy="44" r="34" fill="${green}" fill-opacity=".14"/><circle cx="44" cy="44" r="25" fill="${green}"/><path d="m33 44.5 7.8 7.8L55.5 37" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>`),

  'images/patient_health_icon_result_low.png': disc(ArrowDown, orange, 16),
  'images/patient_health_icon_result_normal.png': disc(Check, green, 16),
  'images/patient_health_icon_result_high.png': disc(ArrowUp, red, 16),
  'images/meeting_emergency.png': cornerMark('急', red, 'left'),
  'images/me_change_account_tip.png': cornerMark('当前账号', green, 'right'),

  'images/comment_star_full.png': star(1),
  'images/comment_star_half.png': star(0.5),
  'images/comment_star_empty.png': star(0),

  'images/common_see.png': icon(Eye, grey, 14, small),
  'images/common_good.png': icon(ThumbsUp, grey, 14, small),
  'images/patient_article_item_check.png': icon(Eye, grey, 16, small),
  'images/patient_article_item_comment.png': icon(MessageSquareText, grey, 16, small),
  'images/patient_article_item_like.png': icon(ThumbsUp, grey, 16, small),
  'images/patient_article_item_share.png': icon(Share2, grey, 16, small),
  'images/patient_article_comment_like.png': tinted(ThumbsUp, green, 20),
  'images/patient_article_comment_unlike.png': icon(ThumbsUp, grey, 20),
  'images/patient_article_edit.png': icon(SquarePen, green, 16, small),
  'images/patient_article_share.png': icon(Share2, green, 16, small),
  'images/patient_article_delete.png': icon(Trash2, red, 16, small),
  'images/im_message_prescription_white.png': icon(CircleCheck, white, 16, small),
  'images/im_message_reject_white.png': icon(CircleAlert, white, 16, small),
};
