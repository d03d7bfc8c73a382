import { useEffect, useState } from 'react';
import { logger } from '@/core/log/logger';
import { useBackHandler, useRoute } from '@/core/navigation';
import { S } from '@/core/screen';
import type { Permission } from '@/platform/permissions';
import { isAndroid } from '@/platform/platform';
import { WidgetButton, WidgetText } from '@/ui_kit';
import { isRefused, PermissionUtil } from './PermissionUtil';
import './CommonPermissionDialog.css';

export interface PermissionTexts {
  title: string;
  content: string;
  /** The headline after a refusal. */
  deniedContent: string;
}

interface Props extends PermissionTexts {
  permission: Permission;
  /** 1 granted, 0 not granted; called once, just before the dialog closes. */
  onResult: (result: 0 | 1) => void;
}

/** Says what a permission is for while the phone asks for it, and leads to the settings after a refusal. */
export function CommonPermissionDialog({ permission, title, content, deniedContent, onResult }: Props) {
  const route = useRoute();
  const [isDenied, setDenied] = useState(false);

  const finish = (result: 0 | 1) => {
    if (!route.isOpen) return;
    onResult(result);
    route.close();
  };
  // He may have granted it in the settings meanwhile.
  const leave = async () => finish((await PermissionUtil.isPermissionIsGranted(permission)) ? 1 : 0);
  useBackHandler(() => {
    void leave();
    return true;
  });

  useEffect(() => {
    if (!isAndroid) return;
    PermissionUtil.requestPermissionNew([permission])
      .then((answer) => (isRefused(answer.get(permission)) ? setDenied(true) : finish(1)))
      .catch(logger.error);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- asked once, when the dialog opens
  }, []);

  return (
    <section className="permission-dialog">
      <button type="button" className="permission-dialog-close" onClick={() => void leave()}>
        {WidgetText.getTextNormal('关闭', { fontSize: S(14) })}
      </button>
      {WidgetText.getTextNormalMaxLine(isDenied ? deniedContent : title, '#fff', S(16), { fontWeight: 700 })}
      <div className="permission-dialog-content">{!isDenied && WidgetText.getTextNormalMaxLine(content, '#fff', S(14))}</div>
      {isDenied &&
        WidgetButton.getBtnNormal(
          'var(--green)',
          WidgetText.getTextNormal('去授权', { fontSize: S(12) }),
          () => void PermissionUtil.openSystemAppSettings(),
          { radius: 12 },
        )}
    </section>
  );
}
