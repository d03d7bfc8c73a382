import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import type { Permission } from '@/platform/permissions';
import type { PictureSource } from '@/platform/pictures';
import { isAndroid } from '@/platform/platform';
import { obtainPermission } from '../../phone/permissions/obtainPermission';
import { PermissionUtil } from '../../phone/permissions/PermissionUtil';
import { showPermissionDenied } from '../../phone/permissions/showPermissionDenied';
import { ImageUploader } from './ImageUploader';
import { explain, type PictureUse } from './pictureUses';
import './addPicture.css';

const permissions: Record<PictureSource, Permission> = { camera: 'camera', gallery: isAndroid ? 'storage' : 'photos' };

/**
 * Whether the doctor may go on to the camera or the gallery. With a `use` he reads beforehand what it is for; without one
 * the phone just asks, and its picker decides.
 */
export async function mayPickPicture(source: PictureSource, use?: PictureUse): Promise<boolean> {
  if (use) return obtainPermission(permissions[source], explain(source, use));
  const isPhoto = source === 'camera';
  let mayOpen = true;
  const onDenied = (refused: Permission) => {
    // The gallery's own picker may still open.
    mayOpen = !isPhoto;
    showPermissionDenied(refused);
  };
  await PermissionUtil.requestPermission(onDenied, isPhoto ? 'camera' : 'photos');
  return mayOpen;
}

/** Asks where the picture comes from, then uploads it and hands over its address. */
export function addPicture(onUploaded: (address: string) => void, { use }: { use?: PictureUse } = {}): void {
  const pick = async (source: PictureSource) => {
    overlay.settle();
    if (!(await mayPickPicture(source, use))) return;
    sheet.close();
    await ImageUploader.selectImage(onUploaded, { source });
  };
  const sheet = nav.openDialog(() => (
    <div className="source-sheet" role="dialog" aria-label="选择图片来源">
      <button type="button" onClick={() => void pick('gallery')}>
        相册
      </button>
      <button type="button" onClick={() => void pick('camera')}>
        拍照
      </button>
      <button type="button" onClick={() => sheet.close()}>
        取消
      </button>
    </div>
  ));
}
