import type { Text } from '../shop/languages';
import { readTable } from '../shop/table';

/** The rows of the message catalogue for becoming a member. */
export const registrationMessages = readTable(`
RC_E130040|The card number or its password is not right.|會員卡號碼或密碼不正確。|หมายเลขบัตรหรือรหัสผ่านของบัตรไม่ถูกต้อง|Nomor kartu atau kata sandinya salah.|Số thẻ hoặc mật khẩu thẻ không đúng.
RC_E130041|This card belongs to an account already. Please sign in.|此會員卡已連結帳戶，請登入。|บัตรนี้เชื่อมกับบัญชีแล้ว โปรดเข้าสู่ระบบ|Kartu ini sudah terhubung ke akun. Silakan masuk.|Thẻ này đã thuộc về một tài khoản. Vui lòng đăng nhập.
RC_E130042|A referral code has only letters and digits.|推介碼只包含字母及數字。|รหัสแนะนำมีเฉพาะตัวอักษรและตัวเลข|Kode referal hanya berisi huruf dan angka.|Mã giới thiệu chỉ gồm chữ và số.
RC_E130043|Your account has a member card already.|你的帳戶已有會員卡。|บัญชีของคุณมีบัตรสมาชิกแล้ว|Akun Anda sudah memiliki kartu member.|Tài khoản của bạn đã có thẻ thành viên.
sign_up_purchase_button|Join and pay|註冊並付款|สมัครและชำระเงิน|Daftar dan bayar|Đăng ký và thanh toán
internal_server_error|Our membership system is not answering. Please try again later.|會員系統暫時沒有回應，請稍後再試。|ระบบสมาชิกไม่ตอบสนอง โปรดลองใหม่ภายหลัง|Sistem keanggotaan tidak merespons. Coba lagi nanti.|Hệ thống thành viên không phản hồi. Vui lòng thử lại sau.
`);

export const cardPassword: Text = ['Card password', '會員卡密碼', 'รหัสผ่านของบัตร', 'Kata sandi kartu', 'Mật khẩu thẻ'];

export const cardForSale = (price: string): Text => [
  `Add a member card for ${price}`,
  `以 ${price} 加購會員卡`,
  `เพิ่มบัตรสมาชิกในราคา ${price}`,
  `Tambahkan kartu member seharga ${price}`,
  `Thêm thẻ thành viên với giá ${price}`,
];

export const cardForFree: Text = [
  'Add a member card, free of charge',
  '免費加入會員卡',
  'รับบัตรสมาชิกฟรี',
  'Tambahkan kartu member, gratis',
  'Nhận thẻ thành viên miễn phí',
];

export const cardBenefits: Text = [
  'Earn points with every order and pay member prices, online and in our stores.',
  '網上及分店購物均可賺取積分，並享會員價。',
  'สะสมคะแนนทุกคำสั่งซื้อและรับราคาสมาชิก ทั้งออนไลน์และที่ร้าน',
  'Dapatkan poin di setiap pesanan dan harga member, online maupun di toko.',
  'Tích điểm cho mọi đơn hàng và hưởng giá thành viên, trực tuyến và tại cửa hàng.',
];
