/**
 * Chooses the picture of an income by the code of its type.
 */
const inquiry = 'images/page_home_menu_online_ask.png';

/** By the service that the patient paid for. */
const pictures: Record<string, string> = {
  YYWZ: 'images/page_home_menu_online_video.png',
  ZXWZ: inquiry,
  JBGLJH: 'images/illness_plan_create_icon.png',
  BGJD: 'images/product_detection_report_analyse.png',
  ZXZX: 'images/page_home_menu_online_counsel.png',
  HZDS: 'images/page_income_list_bonus.png',
};

/**
 * A code without an entry gets the same picture as ZXWZ, so a new type still has something to
 * show.
 */
export const incomePictureOf = (type = ''): string => pictures[type] ?? inquiry;
