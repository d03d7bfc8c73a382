/*
 * Maps picture names to functions that return the chat's icons as SVG text. Lucide glyphs go
 * through key, action or icon, which differ in size and line width, while the voice pictures are
 * put together from a dot and two arcs. Loading the table draws nothing, since each entry is a
 * function still to be called. allPictures spreads this table last, so a name that also stands in
 * one of the other three tables would take its drawing from here.
 */
import {
  Camera, CirclePlus, ClipboardCheck, ClipboardList, ClipboardPlus, FilePen, FileText, Image, Keyboard, MessageSquareText, Mic, Phone, Send, Smile, Video,
} from 'lucide-static';
import { type Drawing, type Drawings, icon, palette, svg } from './draw';

const { green, blue, white, ink } = palette;

/**
 * Line width is measured on the 24 grid and grows with the icon: 1.6 at size 28 is about 1.87
 * pixels. In action, 1.5 at size 30 is about 1.88, so the two sets look equally heavy.
 */
const key = (glyph: string) => icon(glyph, ink, 28, { weight: 1.6 });
const action = (glyph: string) => icon(glyph, '#4A5157', 30, { weight: 1.5 });

/**
 * The order runs from the speaker outwards, because voice takes the first pieces up to its count.
 * Only the dot is filled, so only it needs COLOR; the arcs inherit their stroke from the group.
 * COLOR may stand here just once, as replace changes the first match only.
 */
const waves = ['<circle cx="6" cy="12" r="1.8" fill="COLOR" stroke="none"/>', '<path d="M10.2 7.8a6 6 0 0 1 0 8.4"/>', '<path d="M14.2 4.2a11 11 0 0 1 0 15.6"/>'];

/** Sound that leaves the speaker in one to three waves, towards the text beside it. */
const voice = (count: number, color: string, turn = 0): Drawing => () =>
  svg(22, 22, `<g fill="none" stroke="${color}" stroke-width="2" stroke-linecap="round" transform="rotate(${turn} 12 12)">${waves.slice(0, count).join('').replace('COLOR', color)}</g>`, '0 0 24 24');

/**
 * A count of 2 gives the dot and the inner arc. The white voices are turned by 180 degrees about
 * the point 12, 12, which moves the dot from x = 6 to x = 18 and makes the arcs open to the left.
 */
export const chat: Drawings = {
  'images/im_keyboard_voice.png': key(Mic),
  'images/im_keyboard_black.png': key(Keyboard),
  'images/im_keyboard_phrase.png': key(MessageSquareText),
  'images/im_keyboard_emoji.png': key(Smile),
  'images/im_keyboard_more.png': key(CirclePlus),

  'images/im_keyboard_photo.png': action(Image),
  'images/im_keyboard_camera.png': action(Camera),
  'images/im_keyboard_document.png': action(FilePen),
  'images/im_keyboard_prescription.png': action(ClipboardPlus),
  'images/im_keyboard_form.png': action(ClipboardList),
  'images/im_keyboard_video.png': action(Video),
  'images/im_dialog_video.png': icon(Video, ink),
  'images/im_dialog_audio.png': icon(Phone, ink),

  'images/im_message_audio.png': icon(Phone, white, 20),
  'images/im_message_video.png': icon(Video, white, 20),
  'images/im_message_document_blue.png': icon(FileText, blue, 20),
  'images/im_message_document_edit_blue.png': icon(FilePen, blue, 20),
  'images/im_message_visit_send.png': icon(Send, white, 20),
  'images/im_message_visit_receive.png': icon(ClipboardCheck, green, 20),

  'images/im_message_voice_1.png': voice(1, ink),
  'images/im_message_voice_2.png': voice(2, ink),
  'images/im_message_voice_3.png': voice(3, ink),
  'images/im_message_voice_white_1.png': voice(1, white, 180),
  'images/im_message_voice_white_2.png': voice(2, white, 180),
  'images/im_message_voice_white_3.png': voice(3, white, 180),
};
