import { escapeText } from '../pictures/svg';
import type { Page } from './pages';

/** The final pages of a payment. The app reads their addresses and shows its own pages instead. */
export const paymentPages: Record<string, Page> = {
  '/checkout/orderConfirmation/:id': (_say, id) => ({
    title: [
      'Thank you for your order',
      '多謝惠顧',
      'ขอบคุณสำหรับคำสั่งซื้อ',
      'Terima kasih atas pesanan Anda',
      'Cảm ơn bạn đã đặt hàng',
    ],
    body: `<p>${escapeText(id)}</p>`,
  }),
  '/checkout/notPaid': () => ({
    title: [
      'The order was not paid',
      '訂單未付款',
      'ยังไม่ได้ชำระเงิน',
      'Pesanan belum dibayar',
      'Đơn hàng chưa được thanh toán',
    ],
    body: '',
  }),
};
