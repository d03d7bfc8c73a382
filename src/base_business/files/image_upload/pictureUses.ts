/*
 * Words the explanation and the refusal that go with a permission request. The source chooses the
 * sentences and the use chooses the row of phrases that fill them; both sources name the picture
 * in their content.
 */
import type { PictureSource } from '@/platform/pictures';
import type { PermissionTexts } from '../../phone/permissions/CommonPermissionDialog';

/** What the phone's camera and photos are needed for, as the explanation beside the phone's question has it. */
const uses = {
  avatar: { picture: '头像图片', taken: '提供头像信息', chosen: '上传头像信息' },
  idCard: { picture: '身份证图片', taken: '提供头像信息', chosen: '上传头像信息' },
  certificate: { picture: '医生资格证件照', taken: '提供头像信息', chosen: '上传医生资格证件照信息' },
  feedback: { picture: '反馈图片', taken: '提供反馈信息', chosen: '发送反馈信息' },
};

/**
 * Follows the keys of the table, so a new row can be passed to explain at once.
 */
export type PictureUse = keyof typeof uses;

export function explain(source: PictureSource, use: PictureUse): PermissionTexts {
  const { picture, taken, chosen } = uses[use];
  // A refusal for "feedback" ends in 提供反馈信息 here, from the field taken, and in 发送反馈信息 for the
  // gallery, from the field chosen.
  if (source === 'camera') {
    return {
      title: 'Nuvarel申请获取相机权限',
      content: `在下方的弹窗中允许后，你可以拍摄照片或视频设置Nuvarel的${picture}。你还可以在其它场景访问摄像头进行拍摄照片或视频`,
      deniedContent: `未允许Nuvarel获取相机权限，请设置授权以便于拍摄照片或视频${taken}`,
    };
  }
  return {
    title: 'Nuvarel申请存储权限',
    content: `在下方的弹窗中允许后，你可以查看并选择相册里的图片以设置Nuvarel的${picture}。你还可以在其它场景访问设备里的照视频和文件,以及保存内容到设备`,
    deniedContent: `未允许Nuvarel获取存储空间权限，无法访问相册中的图片或视频，请设置授权以便于${chosen}`,
  };
}
