/*
 * Shows the pictures of one certificate and lets them be added, viewed and deleted. The list
 * belongs to the owner: a tap on the add button opens a sheet, the chosen source must get its
 * permission, and the picked address goes out through onPick. Nothing is changed here, so a
 * picture appears or goes only when the owner passes a new images array.
 */
import { nav } from '@/core/navigation';
import type { Permission } from '@/platform/permissions';
import type { PictureSource } from '@/platform/pictures';
import { isAndroid } from '@/platform/platform';
import { NvrImageViewer, ToastUtil, WidgetImage } from '@/ui_kit';
import { NetworkPicture } from '@/ui_kit/pictures/NetworkPicture';
import { ImageUploader } from '../image_upload/ImageUploader';
import type { PermissionTexts } from '../permissions/CommonPermissionDialog';
import { obtainPermission } from '../permissions/obtainPermission';
import { DeleteMark } from './PictureSlot';
import './DoctorImagesWidget.css';

interface Props {
  /**
   * Each address is also the React key of its picture, so the same one must not occur twice.
   */
  images: string[];
  /** The certificate's name. */
  title: string;
  onShowDemo: () => void;
  onPick: (address: string) => void;
  /**
   * Gets the address and not the index, so the owner can remove it without relying on the order.
   */
  onDelete: (address: string) => void;
  /** False: the pictures can only be looked at. */
  editable: boolean;
}

/**
 * The toast and the note above the grid spell this number out in their own texts, so all three
 * have to change together.
 */
const mostPictures = 2;

/**
 * What the gallery needs depends on the platform: storage on Android, photos elsewhere.
 */
const permissions: Record<PictureSource, Permission> = { camera: 'camera', gallery: isAndroid ? 'storage' : 'photos' };

const permissionTexts: Record<PictureSource, PermissionTexts> = {
  camera: {
    title: 'Nuvarel申请获取相机权限',
    content:
      '在下方的弹窗中允许后，你可以拍摄照片或视频设置Nuvarel的医生资格证件照。你还可以在其它场景访问摄像头进行拍摄照片或视频',
    deniedContent: '未允许Nuvarel获取相机权限，请设置授权以便于拍摄照片或视频提供头像信息',
  },
  gallery: {
    title: 'Nuvarel申请存储权限',
    content:
      '在下方的弹窗中允许后，你可以查看并选择相册里的图片以设置Nuvarel的医生资格证件照。你还可以在其它场景访问设备里的照视频和文件,以及保存内容到设备',
    deniedContent: '未允许Nuvarel获取存储空间权限，无法访问相册中的图片或视频，请设置授权以便于上传医生资格证件照信息',
  },
};

/** The pictures of one certificate, which its owner holds. */
export function DoctorImagesWidget({ images, title, onShowDemo, onPick, onDelete, editable }: Props) {
  // The add button is drawn even when the pictures can only be looked at, so this check is what
  // keeps the sheet shut then. With two pictures present the toast comes instead of the sheet.
  const add = () => {
    if (!editable) return;
    if (images.length >= mostPictures) ToastUtil.nativeShow('最多上传2张图片');
    else openSourceSheet(onPick);
  };
  return (
    <section className="doctor-images">
      <h3>{title}</h3>
      <div className="doctor-images-note">
        新旧版本均需上传2张
        <button type="button" aria-label={`查看${title}示例`} onClick={onShowDemo}>
          查看示例
        </button>
      </div>
      <div className="doctor-images-grid">
        <button type="button" className="doctor-images-add" aria-label={`上传${title}`} onClick={add}>
          {WidgetImage.asset('images/page_certify_card_common.png')}
          {title}
        </button>
        {images.map((address, index) => (
          <div key={address}>
            <button
              type="button"
              className="doctor-images-picture"
              aria-label={`查看${title}${index + 1}`}
              onClick={() => NvrImageViewer.showImages(images, index)}
            >
              <NetworkPicture address={address} style={{ width: '100%', height: '100%', borderRadius: 4, objectFit: 'cover' }} />
            </button>
            {editable && <DeleteMark label={`删除${title}${index + 1}`} onDelete={() => onDelete(address)} />}
          </div>
        ))}
      </div>
    </section>
  );
}

function openSourceSheet(onPick: (address: string) => void): void {
  // A refused permission returns before the sheet is closed, so the doctor can still take the
  // other source or cancel. Once it is granted, the sheet goes first and the selection starts
  // after it.
  const pick = async (source: PictureSource) => {
    if (!(await obtainPermission(permissions[source], permissionTexts[source]))) return;
    sheet.close();
    await ImageUploader.selectImage(onPick, { source });
  };
  // The pick function above uses this constant before its declaration, which works because it runs
  // only on a tap, when the sheet has been assigned.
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
