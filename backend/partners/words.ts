import { asText } from '../shop/languages';
import { readTable } from '../shop/table';

// Name, then English, Chinese, Thai, Indonesian and Vietnamese.
const rows = readTable(`
secure|Secure payment|安全付款|ชำระเงินอย่างปลอดภัย|Pembayaran aman|Thanh toán an toàn
order|Order|訂單|คำสั่งซื้อ|Pesanan|Đơn hàng
number|Card number|卡號|หมายเลขบัตร|Nomor kartu|Số thẻ
expiry|Expiry (MM/YY)|到期日 (MM/YY)|วันหมดอายุ (MM/YY)|Berlaku (MM/YY)|Hết hạn (MM/YY)
cvc|Security code|安全碼|รหัสความปลอดภัย|Kode keamanan|Mã bảo mật
saved|Your saved card|已儲存的卡|บัตรที่บันทึกไว้|Kartu tersimpan Anda|Thẻ đã lưu của bạn
pay|Pay|付款|ชำระ|Bayar|Thanh toán
cancel|Cancel payment|取消付款|ยกเลิกการชำระเงิน|Batalkan pembayaran|Hủy thanh toán
decline|Let the provider decline|模擬付款被拒|จำลองการถูกปฏิเสธ|Simulasikan penolakan|Giả lập bị từ chối
testCards|Test cards|測試卡|บัตรทดสอบ|Kartu uji|Thẻ thử
pays|Pays|成功|ชำระสำเร็จ|Berhasil|Thành công
checked|Bank’s check|銀行驗證|ธนาคารตรวจสอบ|Verifikasi bank|Ngân hàng xác minh
declined|Declined|被拒|ถูกปฏิเสธ|Ditolak|Bị từ chối
check|Your bank asks for the code that it has sent you. In this test shop it is 123456.|請輸入銀行發送的驗證碼。此測試商店的驗證碼為 123456。|โปรดกรอกรหัสที่ธนาคารส่งให้ ในร้านทดสอบนี้คือ 123456|Masukkan kode dari bank Anda. Di toko uji ini kodenya 123456.|Nhập mã ngân hàng đã gửi. Ở cửa hàng thử này, mã là 123456.
code|One-time code|一次性驗證碼|รหัสใช้ครั้งเดียว|Kode sekali pakai|Mã dùng một lần
confirm|Confirm|確認|ยืนยัน|Konfirmasi|Xác nhận
badNumber|Please check the card number.|請核對卡號。|โปรดตรวจสอบหมายเลขบัตร|Periksa nomor kartu.|Vui lòng kiểm tra số thẻ.
badExpiry|Please check the expiry date.|請核對到期日。|โปรดตรวจสอบวันหมดอายุ|Periksa masa berlaku.|Vui lòng kiểm tra ngày hết hạn.
badCvc|Please check the security code.|請核對安全碼。|โปรดตรวจสอบรหัสความปลอดภัย|Periksa kode keamanan.|Vui lòng kiểm tra mã bảo mật.
badCode|The code is not right.|驗證碼不正確。|รหัสไม่ถูกต้อง|Kode tidak benar.|Mã không đúng.
offline|No connection. Please try again.|未能連線，請再試一次。|ไม่มีการเชื่อมต่อ โปรดลองอีกครั้ง|Tidak ada koneksi. Coba lagi.|Không có kết nối. Vui lòng thử lại.
approved|Payment complete|付款完成|ชำระเงินเรียบร้อย|Pembayaran selesai|Thanh toán hoàn tất
notApproved|Nothing was paid|未有付款|ยังไม่มีการชำระเงิน|Tidak ada pembayaran|Chưa có khoản nào được trả
linkIntro|Link your card to your Tolvary membership.|將信用卡連結至你的 Tolvary 會籍。|ผูกบัตรกับสมาชิก Tolvary ของคุณ|Tautkan kartu ke keanggotaan Tolvary Anda.|Liên kết thẻ với tài khoản Tolvary của bạn.
link|Link this card|連結此卡|ผูกบัตรนี้|Tautkan kartu ini|Liên kết thẻ này
notOurCard|This card cannot join the programme.|此卡不能參加本計劃。|บัตรนี้เข้าร่วมโปรแกรมไม่ได้|Kartu ini tidak dapat mengikuti program.|Thẻ này không thể tham gia chương trình.
cardTaken|Your card is being linked|正在連結你的信用卡|กำลังผูกบัตรของคุณ|Kartu Anda sedang ditautkan|Đang liên kết thẻ của bạn
expired|This page has run out. Please open it again.|此頁面已失效，請重新開啟。|หน้านี้หมดอายุ โปรดเปิดใหม่|Halaman ini kedaluwarsa. Silakan buka lagi.|Trang đã hết hạn. Vui lòng mở lại.
terms|Terms and conditions|條款及細則|ข้อกำหนดและเงื่อนไข|Syarat dan Ketentuan|Điều khoản và điều kiện
privacy|Privacy policy|私隱政策|นโยบายความเป็นส่วนตัว|Kebijakan Privasi|Chính sách bảo mật
back|Return to Tolvary|返回 Tolvary|กลับไปที่ Tolvary|Kembali ke Tolvary|Quay lại Tolvary
`);

/** The texts of the payment providers' pages. */
export const words = Object.fromEntries(rows.map(([name, ...text]) => [name, asText(text)]));
