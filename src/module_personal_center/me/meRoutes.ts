/*
 * Maps the QR code route to its page, imported when its loader runs.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';

export const meRoutes: RouteTable = {
  '/me_qrcode': lazyPage(async () => (await import('./qr_card/MyQRCode')).MyQRCode),
};
