import { readTable } from './table';

/** Rows of the message catalogue: why a coupon, a voucher or the wallet refused. */
export const rewardMessages = readTable(`
RC_E120004|You have this coupon already.|你已擁有此優惠券。|คุณมีคูปองนี้อยู่แล้ว|Anda sudah memiliki kupon ini.|Bạn đã có mã ưu đãi này rồi.
RC_E120005|This has been used already.|此優惠已被使用。|สิทธิ์นี้ถูกใช้ไปแล้ว|Penawaran ini sudah digunakan.|Ưu đãi này đã được sử dụng.
RC_E120006|This voucher is in your other bag. Remove it there first.|此現金券已用於另一個購物袋，請先將其移除。|บัตรกำนัลนี้อยู่ในอีกตะกร้า โปรดนำออกก่อน|Voucher ini ada di tas Anda yang lain. Hapus dulu dari sana.|Phiếu này đang ở giỏ khác. Vui lòng gỡ ra trước.
RC_E120007|Collect this coupon before you use it.|請先領取此優惠券。|โปรดเก็บคูปองนี้ก่อนใช้|Klaim kupon ini sebelum digunakan.|Vui lòng nhận mã ưu đãi này trước khi dùng.
RC_E120008|Your bag holds no product for this coupon.|購物袋內沒有適用此優惠券的產品。|ไม่มีสินค้าที่ร่วมรายการในตะกร้า|Tidak ada produk untuk kupon ini di tas Anda.|Giỏ hàng không có sản phẩm áp dụng mã ưu đãi này.
RC_E120009|This reward cannot be claimed now.|現時未能領取此獎賞。|ยังไม่สามารถรับรางวัลนี้ได้|Hadiah ini belum dapat diklaim.|Hiện chưa thể nhận quà này.
RC_E120010|Your other vouchers pay for all your products already.|你的其他現金券已足夠支付所有產品。|บัตรกำนัลอื่นของคุณจ่ายค่าสินค้าครบแล้ว|Voucher Anda yang lain sudah membayar semua produk.|Các phiếu mua hàng khác đã trả đủ cho mọi sản phẩm.
RC_E120011|This code takes nothing off this bag, so you keep it.|此優惠碼對此購物袋沒有折扣，請保留至下次使用。|โค้ดนี้ไม่ช่วยลดราคาตะกร้านี้ คุณจึงเก็บไว้ใช้ครั้งหน้าได้|Kode ini tidak memotong harga tas ini, jadi tetap tersimpan untuk Anda.|Mã này không giảm gì cho giỏ hàng này nên vẫn được giữ lại cho bạn.
MARC_3101|This coupon is no longer available.|此優惠券已不再提供。|คูปองนี้ไม่มีให้ใช้แล้ว|Kupon ini tidak tersedia lagi.|Mã ưu đãi này không còn nữa.
MARC_3102|You have used this coupon already.|你已使用此優惠券。|คุณใช้คูปองนี้ไปแล้ว|Anda sudah menggunakan kupon ini.|Bạn đã dùng mã ưu đãi này rồi.
RC_E180001|The transaction password is not right. Please try again.|交易密碼不正確，請再試一次。|รหัสผ่านธุรกรรมไม่ถูกต้อง โปรดลองอีกครั้ง|Sandi transaksi salah. Silakan coba lagi.|Mật khẩu giao dịch không đúng. Vui lòng thử lại.
RC_E180002|Too many wrong tries. Try again in 30 minutes, or reset your transaction password.|錯誤次數過多，請於30分鐘後再試或重設交易密碼。|ใส่ผิดหลายครั้ง โปรดลองใหม่ใน 30 นาที หรือรีเซ็ตรหัสผ่านธุรกรรม|Terlalu sering salah. Coba lagi dalam 30 menit atau atur ulang sandi transaksi.|Nhập sai quá nhiều lần. Hãy thử lại sau 30 phút hoặc đặt lại mật khẩu giao dịch.
RC_E180003|Enter the same six digits twice.|請輸入兩次相同的六位數字。|โปรดใส่ตัวเลข 6 หลักให้ตรงกันทั้งสองครั้ง|Masukkan enam angka yang sama dua kali.|Vui lòng nhập cùng sáu chữ số hai lần.
RC_E180004|You have a transaction password already.|你已設定交易密碼。|คุณตั้งรหัสผ่านธุรกรรมไว้แล้ว|Anda sudah memiliki sandi transaksi.|Bạn đã có mật khẩu giao dịch.
RC_E180005|Please set a transaction password first.|請先設定交易密碼。|โปรดตั้งรหัสผ่านธุรกรรมก่อน|Silakan buat sandi transaksi terlebih dahulu.|Vui lòng đặt mật khẩu giao dịch trước.
RC_E180006|This link is no longer valid. Please ask for a new one.|此連結已失效，請重新申請。|ลิงก์นี้ใช้ไม่ได้แล้ว โปรดขอลิงก์ใหม่|Tautan ini tidak berlaku lagi. Silakan minta yang baru.|Liên kết không còn hiệu lực. Vui lòng yêu cầu liên kết mới.
RC_E180007|This device is not linked. Please enter your transaction password.|此裝置尚未連結，請輸入交易密碼。|อุปกรณ์นี้ยังไม่ได้เชื่อมต่อ โปรดใส่รหัสผ่านธุรกรรม|Perangkat ini belum ditautkan. Masukkan sandi transaksi Anda.|Thiết bị chưa được liên kết. Vui lòng nhập mật khẩu giao dịch.
RC_E180010|We could not find this card. Please check its number and password.|找不到此卡，請檢查卡號及密碼。|ไม่พบบัตรนี้ โปรดตรวจสอบหมายเลขและรหัสบัตร|Kartu tidak ditemukan. Periksa nomor dan sandinya.|Không tìm thấy thẻ. Vui lòng kiểm tra số thẻ và mật khẩu.
RC_E180011|This card is in a wallet already.|此卡已加入錢包。|บัตรนี้อยู่ในวอลเล็ตแล้ว|Kartu ini sudah ada di dompet.|Thẻ này đã có trong ví.
RC_E180012|This card cannot be used. Please contact us.|此卡未能使用，請聯絡我們。|ไม่สามารถใช้บัตรนี้ได้ โปรดติดต่อเรา|Kartu ini tidak dapat digunakan. Silakan hubungi kami.|Thẻ này không thể sử dụng. Vui lòng liên hệ chúng tôi.
RC_E180013|There is not enough money on this card.|此卡餘額不足。|ยอดเงินในบัตรไม่เพียงพอ|Saldo kartu tidak mencukupi.|Số dư thẻ không đủ.
RC_E180014|This amount cannot be used. Please check it.|未能使用此金額，請檢查。|ไม่สามารถใช้จำนวนเงินนี้ได้ โปรดตรวจสอบ|Jumlah ini tidak dapat digunakan. Silakan periksa.|Không thể dùng số tiền này. Vui lòng kiểm tra lại.
RC_E180015|Spend what is on this card before you remove it.|請先用完餘額再移除此卡。|โปรดใช้ยอดเงินให้หมดก่อนลบบัตร|Habiskan saldo sebelum menghapus kartu ini.|Vui lòng dùng hết số dư trước khi xóa thẻ.
EWALLET_SHARE_SUCCESS_REMINDER|I have sent you a treat. You will find it in your Tolvary e-wallet.|我送了一張優惠券給你，快到 Tolvary 電子錢包查看。|ฉันส่งคูปองให้คุณแล้ว ดูได้ในวอลเล็ต Tolvary|Aku mengirimimu kupon. Lihat di dompet Tolvary-mu.|Mình đã tặng bạn một ưu đãi. Hãy xem trong ví Tolvary nhé.
EWALLET_SHARE_FAIL_REMINDER|Join Tolvary, so that I can send you a treat.|加入 Tolvary 會員，我就能把優惠券送給你。|สมัครสมาชิก Tolvary แล้วฉันจะส่งคูปองให้|Gabung Tolvary agar aku bisa mengirimimu kupon.|Hãy tham gia Tolvary để mình gửi tặng bạn ưu đãi nhé.
RC_E180020|We could not find this member. Please check what you entered.|找不到此會員，請檢查輸入的資料。|ไม่พบสมาชิกนี้ โปรดตรวจสอบข้อมูล|Member tidak ditemukan. Periksa data yang dimasukkan.|Không tìm thấy thành viên. Vui lòng kiểm tra thông tin.
RC_E180021|You cannot send this to yourself.|不能轉贈給自己。|ไม่สามารถส่งให้ตัวเองได้|Anda tidak dapat mengirim ke diri sendiri.|Bạn không thể gửi cho chính mình.
RC_E180022|This cannot be given to another member.|此項目不可轉贈。|รายการนี้โอนให้ผู้อื่นไม่ได้|Ini tidak dapat diberikan kepada member lain.|Mục này không thể tặng cho thành viên khác.
`);
