import { toBlob } from 'html-to-image';
import { logger } from '@/core/log/logger';
import { useRoute } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { saveToGallery } from '@/platform/gallery';
import { isIos } from '@/platform/platform';
import { ToastUtil } from '@/ui_kit';

/** Saves what `card` shows as a picture; stays open when that fails. */
export function SaveSheet({ card }: { card: HTMLElement }) {
  const sheet = useRoute();
  const save = async () => {
    try {
      await overlay.during(capture(card).then((picture) => saveToGallery(picture, 'qrcode')));
      sheet.close();
      ToastUtil.show('已保存到相册');
    } catch (error) {
      logger.error(error);
      ToastUtil.show('保存失败，请检查相册权限后重试');
    }
  };
  return (
    <section className="qr-save">
      <button type="button" onClick={() => void save()}>
        保存图片
      </button>
      <button type="button" onClick={() => sheet.close()}>
        取消
      </button>
    </section>
  );
}

async function capture(card: HTMLElement): Promise<Blob> {
  const draw = () => toBlob(card, { pixelRatio: 1, skipFonts: true });
  // There the pictures in a captured page, the code among them, are drawn only from the second time on.
  if (isIos) await draw();
  const picture = await draw();
  if (!picture) throw new Error('the card could not be drawn');
  return picture;
}
