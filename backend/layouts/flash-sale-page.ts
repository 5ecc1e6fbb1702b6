import type { Text } from '../shop/languages';

/** The terms open as a page of their own, which has no other style. */
export const termsStyle = '<style>body{margin:20px;font:15px/1.55 system-ui,sans-serif;color:#0C333A}</style>';

/** The small print of the flash-sale page. */
export const flashSaleTexts = {
  disclaimer: [
    'Online only, while stocks last.',
    '只限網上，售完即止。',
    'เฉพาะออนไลน์ จนกว่าสินค้าจะหมด',
    'Khusus online, selama persediaan masih ada.',
    'Chỉ áp dụng trực tuyến, đến khi hết hàng.',
  ],
  terms: [
    'Flash prices hold for orders placed while the sale runs. A product in your bag is not reserved.',
    '搶購價只適用於活動期間提交的訂單，加入購物袋並不代表已預留產品。',
    'ราคาแฟลชเซลใช้กับคำสั่งซื้อในช่วงเวลาที่กำหนดเท่านั้น สินค้าในตะกร้ายังไม่ถูกจอง',
    'Harga flash sale berlaku untuk pesanan selama promo berlangsung. Produk di tas belum dicadangkan.',
    'Giá flash sale áp dụng cho đơn đặt trong thời gian diễn ra. Sản phẩm trong giỏ chưa được giữ.',
  ],
} satisfies Record<string, Text>;
