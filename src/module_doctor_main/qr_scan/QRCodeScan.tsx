/*
 * Reads codes from two sources, the live camera view and a picture from the gallery. Both log the
 * text and resume the shared controller.
 */
import { useRef, useState } from 'react';
import { logger } from '@/core/log/logger';
import { nav } from '@/core/navigation';
import { choosePicture, NvrAppBar, WidgetImage } from '@/ui_kit';
import { decodeQrCodeIn } from './decodeQrCode';
import { QrScannerView } from './QrScannerView';
import { ScanController } from './ScanController';
import './qr-scan.css';

/** Reads QR codes with the camera or from a picture. */
export function QRCodeScan() {
  // Kept in state so that each render passes the same controller; a new one would make the
  // scanner's effect close and reopen the camera.
  const [scanController] = useState(() => new ScanController());
  const lastResult = useRef('未知');

  const capture = (code: string) => {
    lastResult.current = code;
    // The scanner pauses the controller just before it calls this, so without `resume` no later
    // frame would be searched.
    scanController.resume();
    logger.info('扫码结果：', code);
  };

  const readPicture = async () => {
    const picture = await choosePicture('gallery', { quality: 1, maxWidth: 1080, maxHeight: 1472 });
    logger.info('packedFilePath:', picture?.name ?? '');
    const code = picture && (await decodeQrCodeIn(picture));
    // Covers a cancelled choice, an unreadable file and a picture without a code alike.
    if (!code) return;
    scanController.resume();
    logger.info('扫图片结果:', code);
  };

  return (
    <div className="qr-scan">
      {NvrAppBar.getTitleAppBarNormal({ title: '扫一扫' })}
      <main className="qr-scan-body">
        <QrScannerView controller={scanController} onCapture={capture} scanLineColor="#66BB6A" scanArea={0.7} />
        <button type="button" aria-label="从相册选择" onClick={() => void readPicture()}>
          {WidgetImage.asset('images/page_home_scan_image.png')}
        </button>
        <button type="button" aria-label="我的二维码" onClick={() => void nav.push('/me_qrcode')}>
          {WidgetImage.asset('images/page_home_scan_qrcode.png')}
        </button>
      </main>
    </div>
  );
}
