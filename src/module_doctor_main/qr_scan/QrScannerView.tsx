import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { logger } from '@/core/log/logger';
import { nav, useRoute } from '@/core/navigation';
import { decodeQrCode } from './decodeQrCode';
import type { ScanController } from './ScanController';

interface Props {
  controller: ScanController;
  /** Gets the text of each code; the scanner then waits for `resume`. */
  onCapture: (code: string) => void;
  scanLineColor: string;
  /** The side of the square that is searched, as a share of the view's width. */
  scanArea: number;
}

/** Leaves the phone time to draw the camera's picture. */
const pauseBetweenFramesMs = 200;
const longestSide = 480;

/** The rear camera's picture, searched for QR codes. Under other pages the camera is off. */
export const QrScannerView = observer(function QrScannerView({ controller, onCapture, scanLineColor, scanArea }: Props) {
  const isCovered = nav.topPage !== useRoute();
  const video = useRef<HTMLVideoElement>(null);
  const [hasFailed, setFailed] = useState(false);
  const capture = useRef(onCapture);
  useEffect(() => {
    capture.current = onCapture;
  });

  useEffect(() => {
    if (isCovered) return;
    let camera: MediaStream | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isClosed = false;

    const scan = async () => {
      const view = video.current;
      if (!controller.isPaused && view?.videoWidth) {
        const code = await decodeQrCode(view, searchedPart(view, scanArea), longestSide);
        if (code && !isClosed) {
          controller.pause();
          capture.current(code);
        }
      }
      if (!isClosed) timer = setTimeout(() => void run(), pauseBetweenFramesMs);
    };
    const run = () =>
      scan().catch((error: unknown) => {
        logger.error(error);
        setFailed(true);
      });

    const open = async () => {
      const opened = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
      if (isClosed) {
        stop(opened);
        return;
      }
      camera = opened;
      setFailed(false);
      video.current!.srcObject = opened;
      await run();
    };
    open().catch((error: unknown) => {
      logger.error(error);
      if (!isClosed) setFailed(true);
    });

    return () => {
      isClosed = true;
      clearTimeout(timer);
      if (camera) stop(camera);
    };
  }, [controller, scanArea, isCovered]);

  return (
    <div className="qr-scanner">
      <video ref={video} autoPlay muted playsInline />
      {hasFailed ? (
        <p className="qr-scanner-failed">无法打开相机，请检查相机权限</p>
      ) : (
        <div className="qr-scanner-area" style={{ width: `${scanArea * 100}%`, color: scanLineColor }} />
      )}
    </div>
  );
});

const stop = (camera: MediaStream) => camera.getTracks().forEach((track) => track.stop());

/** The square in the middle, in the camera's own pixels: its picture is scaled to cover the view. */
function searchedPart({ videoWidth, videoHeight, clientWidth, clientHeight }: HTMLVideoElement, scanArea: number) {
  const scale = Math.max(clientWidth / videoWidth, clientHeight / videoHeight);
  const side = (clientWidth * scanArea) / scale;
  return { x: (videoWidth - side) / 2, y: (videoHeight - side) / 2, width: side, height: side };
}
