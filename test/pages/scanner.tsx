import { nav } from '../../src/core/navigation';
import { QrScannerView } from '../../src/module_doctor_main/qr_scan/QrScannerView';
import { ScanController } from '../../src/module_doctor_main/qr_scan/ScanController';

/** Opens a scanner that stops after each code, and collects what it reads. */
export function openScanner() {
  const controller = new ScanController();
  const codes: string[] = [];
  nav.openPage(() => (
    <QrScannerView controller={controller} scanArea={0.7} scanLineColor="#66BB6A" onCapture={(code) => codes.push(code)} />
  ));
  return { codes, controller };
}
