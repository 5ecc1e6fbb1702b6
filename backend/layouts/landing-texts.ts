import type { Text } from '../shop/languages';

/** The texts of landing pages. `{R1}` is replaced by the subject's name. */
export const landingTexts = {
  picks: ['Our picks', '精選推介', 'สินค้าแนะนำ', 'Pilihan kami', 'Gợi ý của chúng tôi'],
  bestSellers: ['Best sellers', '最暢銷', 'ขายดี', 'Terlaris', 'Bán chạy'],
  offers: ['On offer', '優惠產品', 'ลดราคา', 'Promo', 'Khuyến mãi'],
  routine: ['Daily routine', '每日護理步驟', 'รูทีนประจำวัน', 'Rutinitas harian', 'Chu trình mỗi ngày'],
  explore: ['Explore', '探索', 'สำรวจ', 'Jelajahi', 'Khám phá'],
  discover: ['Discover the range', '探索全系列', 'ดูสินค้าทั้งหมด', 'Lihat rangkaiannya', 'Khám phá sản phẩm'],
  newIn: ['New in and best loved', '新品及人氣之選', 'มาใหม่และขายดี', 'Baru dan terfavorit', 'Mới về và được yêu thích'],
  byRange: ['Shop by range', '按系列選購', 'ช้อปตามกลุ่มสินค้า', 'Belanja per rangkaian', 'Mua theo dòng sản phẩm'],
  ourStory: ['Our story', '品牌故事', 'เรื่องราวของเรา', 'Kisah kami', 'Câu chuyện thương hiệu'],
  howTo: ['How to', '使用示範', 'วิธีใช้', 'Cara pakai', 'Cách dùng'],
  more: ['More', '更多', 'เพิ่มเติม', 'Lainnya', 'Xem thêm'],
  shopAll: ['Shop all', '選購全部', 'ช้อปทั้งหมด', 'Belanja semua', 'Mua tất cả'],
  story: [
    '{R1} keeps formulas short and honest, and tests every one of them on people.',
    '{R1}配方簡單真誠，每款產品都經真人測試。',
    '{R1} ใช้สูตรที่เรียบง่ายและซื่อตรง ทดสอบกับผู้ใช้จริงทุกสูตร',
    '{R1} membuat formula yang ringkas dan jujur, semuanya diuji pada manusia.',
    '{R1} giữ công thức gọn và chân thật, sản phẩm nào cũng được thử trên người dùng.',
  ],
  range: [
    'From the first cleanse to the last drop of cream: find your own order.',
    '由潔面到面霜，找出屬於你的護理次序。',
    'ตั้งแต่ล้างหน้าจนถึงครีมหยดสุดท้าย หาลำดับที่ใช่สำหรับคุณ',
    'Dari pembersih sampai krim terakhir: temukan urutan Anda sendiri.',
    'Từ bước rửa mặt đến giọt kem cuối: tìm trình tự của riêng bạn.',
  ],
  terms: [
    'While stocks last. One offer per order.',
    '數量有限，售完即止。每張訂單只限一項優惠。',
    'สินค้ามีจำนวนจำกัด หนึ่งโปรต่อหนึ่งคำสั่งซื้อ',
    'Selama persediaan ada. Satu promo per pesanan.',
    'Số lượng có hạn. Mỗi đơn một ưu đãi.',
  ],
  video: ['Three minutes, one face', '三分鐘護膚', 'สามนาทีเพื่อผิวหน้า', 'Tiga menit untuk wajah', 'Ba phút cho gương mặt'],
  videoLine: [
    'Our adviser shows how little it takes.',
    '美容顧問示範簡單步驟。',
    'ที่ปรึกษาของเราสาธิตให้ดู ง่ายนิดเดียว',
    'Penasihat kami menunjukkan betapa mudahnya.',
    'Chuyên viên của chúng tôi chỉ cách làm thật đơn giản.',
  ],
  promise: ['Made to be used up', '用到最後一滴', 'ทำมาให้ใช้จนหมด', 'Dibuat untuk dihabiskan', 'Làm ra để dùng đến hết'],
} satisfies Record<string, Text>;

/** The titles of blog posts. */
export const posts: Text[] = [
  [
    'How to layer serums',
    '精華疊擦次序',
    'ลงเซรั่มอย่างไรให้ถูกลำดับ',
    'Cara menumpuk serum',
    'Cách dùng nhiều lớp tinh chất',
  ],
  ['Sunscreen in the rainy season', '雨季也要防曬', 'กันแดดในหน้าฝน', 'Tabir surya di musim hujan', 'Chống nắng mùa mưa'],
  [
    'A calm face in five minutes',
    '五分鐘舒緩肌膚',
    'ผิวสงบใน 5 นาที',
    'Wajah tenang dalam lima menit',
    'Da dịu lại trong năm phút',
  ],
];
