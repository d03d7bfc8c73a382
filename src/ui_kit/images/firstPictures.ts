/*
 * Draws basic marks such as arrows, checkboxes, radio rings and the back and close icons as SVG
 * text. Controls builds on four of the shapes exported here, so changing one alters pictures in
 * both tables. The default avatar is the exception among the drawings: its SVG text is imported
 * whole with ?raw and returned unchanged.
 */
import { Asterisk, Check, ChevronLeft, ChevronRight, CirclePlus, X } from 'lucide-static';
import { disc, type Drawing, type Drawings, icon, palette, svg } from './draw';
import defaultAvatar from './scenes/avatars/common_default_avatar.svg?raw';

const { green, red, white, ink, grey, silver } = palette;

export const arrow = (color: string) => icon(ChevronRight, color, 16, { weight: 2 });
/**
 * At size 10 the 24 grid shrinks to less than half, so the weight of 3.4 ends up as about 1.42
 * pixels; a usual 1.8 would leave only 0.75.
 */
export const requiredMark = icon(Asterisk, red, 10, { weight: 3.4 });
/**
 * One drawing for two names in the table below, so a change here shows under both.
 */
const clear = disc(X, silver, 16, 0.66, { weight: 3 });

/**
 * The shapes are laid out on an 18 grid and size only scales them, so 16 needs no numbers of its
 * own. The empty box is inset by .75, half its line width: .75 + 16.5 + .75 = 18. Without the
 * inset the outer half of the border would be cut off.
 */
export const checkBox = (on: boolean, size = 18): Drawing => () =>
  svg(size, size, on
    ? `<rect width="18" height="18" rx="4" fill="${green}"/><path d="m4.8 9.3 2.9 2.9 5.6-5.8" fill="none" stroke="#fff" stroke-width="1.9" stroke-linecap="round" stroke-linejoin="round"/>`
    : `<rect x=".75" y=".75" width="16.5" height="16.5" rx="3.5" fill="#fff" stroke="${silver}" stroke-width="1.5"/>`, '0 0 18 18');

/**
 * The line reaches 9.2 + 0.75 = 9.95 from the centre, just within the 10 available; a larger
 * radius would clip it.
 */
export const emptyRing: Drawing = () => svg(20, 20, `<circle cx="10" cy="10" r="9.2" fill="#fff" stroke="${silver}" stroke-width="1.5"/>`);
/**
 * The ring's inner edge lies at 9 - 0.9 = 8.1, which leaves 3.1 of white around the dot of radius
 * 5.
 */
const radioOn: Drawing = () =>
  svg(20, 20, `<circle cx="10" cy="10" r="9" fill="#fff" stroke="${green}" stroke-width="1.8"/><circle cx="10" cy="10" r="5" fill="${green}"/>`);

/**
 * What the sign-in screen and the parts of the kit beneath it draw. All other pictures come with the first page that
 * names one of them (see `picturesWithPages` in the build).
 */
export const firstPictures: Drawings = {
  'images/bank_card_add.png': icon(CirclePlus, white, 22),
  'images/common_check_green.png': icon(Check, green, 20, { weight: 2.4 }),
  'images/common_checkbox_null_icon.png': checkBox(false),
  'images/common_checkbox_selected_icon.png': checkBox(true),
  'images/common_close_black_icon.png': icon(X, ink, 22),
  'images/common_edit_delete.png': clear,
  'images/common_radio_null.png': emptyRing,
  'images/common_radio_selected.png': radioOn,
  'images/common_title_back_icon.png': icon(ChevronLeft, white, 24, { weight: 2 }),
  'images/common_title_back_black_icon.png': icon(ChevronLeft, ink, 24, { weight: 2 }),
  'images/common_to_right.png': arrow(grey),
  'images/page_certify_require_warning.png': requiredMark,
  'images/page_login_clear.png': clear,
  'images/common_default_avatar.png': () => defaultAvatar,
};
