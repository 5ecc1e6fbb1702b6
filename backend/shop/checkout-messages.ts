import { readTable } from './table';

/** The checkout's messages before and after an order: code, then English, Chinese, Thai, Indonesian and Vietnamese. */
export const checkoutMessages = readTable(`
enquiry.form.error.empty.email|Please enter your email address.|請輸入電郵地址。|โปรดกรอกอีเมลของคุณ|Masukkan alamat email Anda.|Vui lòng nhập địa chỉ email.
userProfileForm.email.label|Email|電郵|อีเมล|Email|Email
RC_R7D1024|This mobile number or email address belongs to somebody who has a member card.|此手機號碼或電郵地址已登記會員卡。|เบอร์มือถือหรืออีเมลนี้มีบัตรสมาชิกอยู่แล้ว|Nomor ponsel atau email ini sudah terdaftar pada kartu member.|Số di động hoặc email này đã có thẻ thành viên.
RC_E170060|No invoice can be issued with these details. Please check them.|無法以這些資料開立發票，請重新核對。|ออกใบกำกับภาษีด้วยข้อมูลนี้ไม่ได้ โปรดตรวจสอบ|Faktur tidak bisa dibuat dengan data ini. Harap periksa.|Không thể xuất hóa đơn với thông tin này. Vui lòng kiểm tra lại.
E110005|{paymentMode} pays up to {formattedAmount}. Please choose another way to pay.|{paymentMode} 最多可支付 {formattedAmount}，請選擇其他付款方式。|{paymentMode} ชำระได้สูงสุด {formattedAmount} โปรดเลือกวิธีชำระเงินอื่น|{paymentMode} berlaku hingga {formattedAmount}. Silakan pilih cara bayar lain.|{paymentMode} chỉ thanh toán tối đa {formattedAmount}. Vui lòng chọn cách khác.
checkout_payment_goPayStoreLink_IOS|https://store.example/ios/gopay|https://store.example/ios/gopay|https://store.example/ios/gopay|https://store.example/ios/gopay|https://store.example/ios/gopay
checkout_payment_goPayStoreLink_AOS|https://store.example/android/gopay|https://store.example/android/gopay|https://store.example/android/gopay|https://store.example/android/gopay|https://store.example/android/gopay
`);
