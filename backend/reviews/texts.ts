import { asText } from '../shop/languages';
import { readTable } from '../shop/table';

/** A review that contains one of these words has that tag. */
export const topics = readTable(`
again|Bought it again|回購|ซื้อซ้ำ|Beli lagi|Mua lại
value|Good value|划算|คุ้ม|Terjangkau|Rất đáng
gentle|Sensitive skin|敏感肌膚|ผิวแพ้ง่าย|Kulit sensitif|Da nhạy cảm
scent|Scent|氣味|กลิ่น|Wangi|Mùi thơm
delivery|Quick delivery|送貨快|ส่งไว|Pengiriman cepat|Giao nhanh
advice|Recommended|推介|แนะนำ|Direkomendasikan|Giới thiệu
`).map(([tagId = '', ...name]) => ({ tagId, name: asText(name) }));

// The departments to which it applies, or "*" for all; then the aspect.
export const aspects = readTable(`
*|Result|效果|ผลลัพธ์|Hasil|Hiệu quả
skincare makeup hair body|Texture|質感|เนื้อสัมผัส|Tekstur|Kết cấu
makeup|Shade|色調|เฉดสี|Warna|Tông màu
skincare hair body|Scent|氣味|กลิ่น|Wangi|Mùi thơm
*|Packaging|包裝|บรรจุภัณฑ์|Kemasan|Bao bì
`).map(([departments = '', ...name]) => ({ departments: departments.split(' '), name: asText(name) }));

const banner = (title: string) => `/medias/banners/glow.svg?height=213&title=${encodeURIComponent(title)}`;

/** Rows of the message catalogue. */
export const reviewMessages = [
  [
    'rating_reviews_banner_image',
    ...['Review and earn points', '分享心得 即得獎賞', 'รีวิวรับคะแนน', 'Ulas dan raih poin', 'Đánh giá nhận điểm'].map(
      banner,
    ),
  ],
  ...readTable(`
RC_E142002|You have already reviewed this product.|你已評價過此產品。|คุณรีวิวสินค้านี้แล้ว|Anda sudah mengulas produk ini.|Bạn đã đánh giá sản phẩm này rồi.
RC_E142003|You can review a product once your order has arrived.|收到貨品後即可撰寫評價。|รีวิวสินค้าได้เมื่อได้รับสินค้าแล้ว|Produk dapat diulas setelah pesanan tiba.|Bạn có thể đánh giá sau khi nhận hàng.
`),
];
