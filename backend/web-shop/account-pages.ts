import { benefitTexts } from '../calls/support';
import type { Text } from '../shop/languages';
import type { Page } from './pages';
import { words } from './words';

const plain =
  (title: Text, text: Text): Page =>
  (say) => ({ title, body: `<p>${say(text)}</p>` });

/** The pages behind the menu of the Account tab. */
export const accountPages: Record<string, Page> = {
  '/about': plain(
    ['About Tolvary', '關於 Tolvary', 'เกี่ยวกับ Tolvary', 'Tentang Tolvary', 'Về Tolvary'],
    [
      'We bring health and beauty to eight markets in Asia, with a pharmacist close to your home.',
      '我們在亞洲八個市場提供健康及美容產品，藥劑師就在你附近。',
      'เรานำสุขภาพและความงามมาสู่แปดประเทศในเอเชีย พร้อมเภสัชกรใกล้บ้านคุณ',
      'Kami menghadirkan kesehatan dan kecantikan di delapan pasar Asia, dengan apoteker di dekat Anda.',
      'Chúng tôi mang sức khỏe và sắc đẹp đến tám thị trường châu Á, với dược sĩ ngay gần nhà bạn.',
    ],
  ),
  '/member-benefits': plain(
    ['Member benefits', '會員禮遇', 'สิทธิ์สมาชิก', 'Keuntungan member', 'Quyền lợi thành viên'],
    [
      'Collect points with every purchase, twice as many in your birthday month, and pay member prices all year.',
      '每次購物均可賺取積分，生日月份雙倍積分，全年享會員價。',
      'สะสมคะแนนทุกครั้งที่ช้อป รับสองเท่าในเดือนเกิด และได้ราคาสมาชิกตลอดปี',
      'Kumpulkan poin setiap belanja, dua kali lipat di bulan ulang tahun, dan nikmati harga member sepanjang tahun.',
      'Tích điểm mỗi lần mua, nhân đôi trong tháng sinh nhật và hưởng giá thành viên quanh năm.',
    ],
  ),
  '/member-benefits/:id': (say, id) => {
    const { title, text } = benefitTexts(id) ?? { title: words.shop, text: words.shop };
    return { title, body: `<p>${say(text)}</p>` };
  },
  // The club of a partner brand, which the app opens with the member's hashed id.
  '/hanabori-club': plain(
    ['Hanabori Club', 'Hanabori 會員俱樂部', 'Hanabori Club', 'Klub Hanabori', 'Câu lạc bộ Hanabori'],
    [
      'Your Tolvary account is also your club card: samples of new products, and a skincare class every season.',
      '你的 Tolvary 帳戶就是俱樂部會員卡：搶先試用新品，每季一堂護膚課。',
      'บัญชี Tolvary ของคุณคือบัตรสมาชิกคลับ: ทดลองสินค้าใหม่ และคลาสดูแลผิวทุกฤดูกาล',
      'Akun Tolvary Anda juga kartu klub: sampel produk baru, dan kelas perawatan kulit setiap musim.',
      'Tài khoản Tolvary cũng là thẻ câu lạc bộ: dùng thử sản phẩm mới và một lớp chăm sóc da mỗi mùa.',
    ],
  ),
  '/catalogue': plain(
    ['Latest catalogue', '最新目錄', 'แค็ตตาล็อกล่าสุด', 'Katalog terbaru', 'Cẩm nang mới nhất'],
    [
      'This month: sun care, vitamins and three for two on masks.',
      '本月精選：防曬、維他命，面膜買二送一。',
      'เดือนนี้: กันแดด วิตามิน และมาสก์ซื้อ 2 แถม 1',
      'Bulan ini: tabir surya, vitamin, dan masker beli 2 gratis 1.',
      'Tháng này: chống nắng, vitamin và mặt nạ mua 2 tặng 1.',
    ],
  ),
};
