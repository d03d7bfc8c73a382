/*
 * Shows the picture of an advice document and saves it to the phone's gallery on request. The
 * button starts download, which covers the work with an overlay and reports the outcome, while
 * saveAdvice does the steps and throws when one fails.
 */
import { FreshPicture } from '@/base_business/files/documents/FreshPicture';
import { PermissionUtil } from '@/base_business/phone/permissions/PermissionUtil';
import { logger } from '@/core/log/logger';
import { overlay } from '@/core/overlay';
import { saveToGallery } from '@/platform/gallery';
import { NvrAppBar, WidgetButton, WidgetImage } from '@/ui_kit';
import './advice.css';

export interface AdviceArguments {
  title?: string;
  /** Of the picture that the server keeps of the document. */
  url?: string;
}

/** The advice document that came out of a meeting. */
export function MeetingAdviceMainPage({ title = '', url = '' }: AdviceArguments) {
  return (
    <div className="page meeting-advice">
      {NvrAppBar.getTitleAppBarNormal({ title, isWhiteTheme: true })}
      <main>
        <FreshPicture address={url} substitute={WidgetImage.asset('images/page_home_head_icon_default.png')} />
        <div className="meeting-advice-download">{WidgetButton.bottomButton(() => void download(url), '下载诊疗意见书')}</div>
      </main>
    </div>
  );
}

/**
 * Catches every failure of saveAdvice, so the button can start it without waiting. The log gets
 * the cause and the doctor a general message.
 */
async function download(address: string): Promise<void> {
  try {
    await overlay.during(saveAdvice(address));
    overlay.showToast('下载成功');
  } catch (error) {
    logger.error(error);
    overlay.showToast('下载失败，请重试');
  }
}

async function saveAdvice(address: string): Promise<void> {
  // Newer phones save pictures without it, whatever they answer here.
  await PermissionUtil.requestPermissionNew(['storage']);
  // Goes past the browser's cache to the server, so that an outdated copy isn't saved.
  const answer = await fetch(address, { cache: 'reload' });
  // fetch doesn't reject on a status such as 404; without this test the error page would be saved
  // as a picture.
  if (!answer.ok) throw new Error(`no picture: the server answered ${answer.status}`);
  // The time in milliseconds keeps the names of repeated downloads apart.
  await saveToGallery(await answer.blob(), `诊疗意见书${Date.now()}`);
}
