import { privacyPolicy, termsOfUse } from '../calls/welcome';
import type { Text } from '../shop/languages';
import type { Page } from './pages';

const terms: Text[] = [
  [
    'Prices include tax. An order is binding once you have paid for it.',
    '價格已含稅。訂單於付款後生效。',
    'ราคารวมภาษีแล้ว คำสั่งซื้อมีผลเมื่อชำระเงิน',
    'Harga sudah termasuk pajak. Pesanan mengikat setelah Anda membayar.',
    'Giá đã gồm thuế. Đơn hàng có hiệu lực khi bạn đã thanh toán.',
  ],
  [
    'You can return unopened products within 14 days, whether you bought them online or in a store.',
    '未開封的貨品，不論網購或於分店購買，均可於 14 日內退回。',
    'คืนสินค้าที่ยังไม่เปิดใช้ได้ภายใน 14 วัน ทั้งที่ซื้อออนไลน์และที่ร้าน',
    'Produk yang belum dibuka dapat dikembalikan dalam 14 hari, baik dibeli online maupun di toko.',
    'Bạn có thể trả hàng chưa mở trong 14 ngày, dù mua trực tuyến hay tại cửa hàng.',
  ],
  [
    'Points, coupons and stamps belong to your membership. They cannot be sold or exchanged for cash.',
    '積分、優惠券及印花只供會員本人使用，不可出售或兌換現金。',
    'คะแนน คูปอง และแสตมป์เป็นสิทธิ์ของสมาชิก ขายหรือแลกเป็นเงินสดไม่ได้',
    'Poin, kupon, dan stamp melekat pada keanggotaan Anda, dan tidak dapat dijual atau diuangkan.',
    'Điểm, mã ưu đãi và tem chỉ dành cho thành viên, không được bán hay đổi thành tiền mặt.',
  ],
];

const privacy: Text[] = [
  [
    'We use your details to deliver your orders and to run your membership.',
    '我們使用你的資料，以運送訂單及管理會籍。',
    'เราใช้ข้อมูลของคุณเพื่อจัดส่งสินค้าและดูแลการเป็นสมาชิก',
    'Kami memakai data Anda untuk mengirim pesanan dan mengelola keanggotaan.',
    'Chúng tôi dùng thông tin của bạn để giao hàng và quản lý tư cách thành viên.',
  ],
  [
    'Couriers and payment partners receive only what they need. We never sell your details.',
    '速遞公司及付款服務商只會收到所需資料。我們絕不出售你的資料。',
    'บริษัทขนส่งและผู้ให้บริการชำระเงินได้รับเฉพาะข้อมูลที่จำเป็น เราไม่ขายข้อมูลของคุณ',
    'Kurir dan mitra pembayaran hanya menerima data yang diperlukan. Kami tidak pernah menjual data Anda.',
    'Đơn vị giao hàng và thanh toán chỉ nhận thông tin cần thiết. Chúng tôi không bao giờ bán thông tin của bạn.',
  ],
  [
    'You can change your details, and delete your account, in the app at any time.',
    '你可隨時於應用程式內更改資料或刪除帳戶。',
    'คุณแก้ไขข้อมูลหรือลบบัญชีในแอปได้ทุกเมื่อ',
    'Anda dapat mengubah data dan menghapus akun di aplikasi kapan saja.',
    'Bạn có thể sửa thông tin và xóa tài khoản trong ứng dụng bất cứ lúc nào.',
  ],
];

const page =
  (title: Text, paragraphs: Text[]): Page =>
  (say) => ({ title, body: paragraphs.map((text) => `<p>${say(text)}</p>`).join(''), hasCallButton: true });

export const legalPages: Record<string, Page> = {
  '/terms-conditions': page(termsOfUse, terms),
  '/privacy-policy': page(privacyPolicy, privacy),
};
