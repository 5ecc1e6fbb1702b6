import type { Text } from '../shop/languages';
import { readTable } from '../shop/table';

// Code, then heading and message (parted by "/"; a text alone is the message) in English, Chinese, Thai, Indonesian
// and Vietnamese.
const rows = readTable(`
general_default_error_message|Something went wrong. Please try again.|出現錯誤，請再試一次。|เกิดข้อผิดพลาด โปรดลองอีกครั้ง|Terjadi kesalahan. Silakan coba lagi.|Đã xảy ra lỗi. Vui lòng thử lại.
503|The shop is busy right now. Please try again in a moment.|商店現正繁忙，請稍後再試。|ร้านค้าไม่ว่างในขณะนี้ โปรดลองใหม่ภายหลัง|Toko sedang sibuk. Silakan coba sebentar lagi.|Cửa hàng đang bận. Vui lòng thử lại sau giây lát.
token.400.refresh.invalid|Please sign in again.|請重新登入。|โปรดเข้าสู่ระบบอีกครั้ง|Silakan masuk kembali.|Vui lòng đăng nhập lại.
queue.flash.msg|Your turn in the flash sale ends in five minutes.|你的限時搶購時段將於五分鐘後結束。|รอบแฟลชเซลล์ของคุณจะหมดใน 5 นาที|Giliran flash sale Anda berakhir dalam lima menit.|Lượt flash sale của bạn sẽ kết thúc sau năm phút.
MARC_2019|This session has ended. Please try again.|連線已過期，請再試一次。|เซสชันหมดอายุ โปรดลองอีกครั้ง|Sesi berakhir. Silakan coba lagi.|Phiên đã hết hạn. Vui lòng thử lại.
IOS_HARD_MESSAGE|Update needed / Please update the app to go on shopping.|需要更新 / 請更新應用程式以繼續購物。|ต้องอัปเดต / โปรดอัปเดตแอปเพื่อช้อปต่อ|Perlu pembaruan / Perbarui aplikasi untuk lanjut belanja.|Cần cập nhật / Vui lòng cập nhật ứng dụng để tiếp tục.
AOS_HARD_MESSAGE|Update needed / Please update the app to go on shopping.|需要更新 / 請更新應用程式以繼續購物。|ต้องอัปเดต / โปรดอัปเดตแอปเพื่อช้อปต่อ|Perlu pembaruan / Perbarui aplikasi untuk lanjut belanja.|Cần cập nhật / Vui lòng cập nhật ứng dụng để tiếp tục.
IOS_SOFT_MESSAGE|New version / A new version of the app is ready.|新版本 / 應用程式新版本已推出。|เวอร์ชันใหม่ / มีแอปเวอร์ชันใหม่แล้ว|Versi baru / Versi baru aplikasi tersedia.|Phiên bản mới / Đã có phiên bản mới của ứng dụng.
AOS_SOFT_MESSAGE|New version / A new version of the app is ready.|新版本 / 應用程式新版本已推出。|เวอร์ชันใหม่ / มีแอปเวอร์ชันใหม่แล้ว|Versi baru / Versi baru aplikasi tersedia.|Phiên bản mới / Đã có phiên bản mới của ứng dụng.
AOS_IN_APP_UPDATE_FAIL|The update did not work. Please use the store.|更新失敗，請前往應用程式商店更新。|อัปเดตไม่สำเร็จ โปรดอัปเดตผ่านสโตร์|Pembaruan gagal. Silakan gunakan toko aplikasi.|Cập nhật không thành công. Vui lòng dùng cửa hàng ứng dụng.
BACKGROUND_LOCATION_PERMISSION_POPUP_MSG|Allow location at all times to hear of offers when you pass a store.|允許隨時使用定位，途經分店時即可收到優惠。|อนุญาตตำแหน่งตลอดเวลาเพื่อรับข้อเสนอเมื่อผ่านสาขา|Izinkan lokasi setiap saat untuk mendapat promo saat melewati toko.|Cho phép vị trí mọi lúc để nhận ưu đãi khi đi ngang cửa hàng.
RC_E110001|This product is sold out.|此產品已售罄。|สินค้านี้หมดแล้ว|Produk ini habis.|Sản phẩm này đã hết hàng.
RC_E110014|Your order could not be placed. Please check your bag.|未能提交訂單，請檢查購物袋。|ไม่สามารถสั่งซื้อได้ โปรดตรวจสอบตะกร้า|Pesanan gagal. Periksa kembali tas belanja Anda.|Không thể đặt hàng. Vui lòng kiểm tra giỏ hàng.
RC_E110023|There is not enough stock for all units.|存貨不足。|สินค้าในสต็อกไม่เพียงพอ|Stok tidak mencukupi.|Không đủ hàng trong kho.
RC_E120001|This code is not valid.|此優惠碼無效。|โค้ดนี้ไม่ถูกต้อง|Kode ini tidak berlaku.|Mã này không hợp lệ.
RC_E120002|Spend a little more to use this code.|消費未達此優惠碼的最低金額。|ยอดซื้อยังไม่ถึงขั้นต่ำของโค้ดนี้|Belanja belum mencapai minimum kode ini.|Đơn hàng chưa đạt mức tối thiểu của mã.
RC_E120003|This code has run out.|此優惠碼已過期。|โค้ดนี้หมดอายุแล้ว|Kode ini sudah kedaluwarsa.|Mã này đã hết hạn.
RC_E120004|You already have this coupon.|你已領取此優惠券。|คุณมีคูปองนี้แล้ว|Anda sudah memiliki kupon ini.|Bạn đã có phiếu này rồi.
addToBag.outOfStock.message|This product is sold out.|此產品已售罄。|สินค้านี้หมดแล้ว|Produk ini habis.|Sản phẩm này đã hết hàng.
addToBag.insufficientStock.message|There are not enough units of Item ID.|Item ID 的存貨不足。|สินค้า Item ID มีไม่เพียงพอ|Stok Item ID tidak mencukupi.|Không đủ hàng cho Item ID.
E117002|This product cannot go into the same bag as the others.|此產品不能與其他產品放在同一購物袋。|สินค้านี้ใส่ในถุงเดียวกับสินค้าอื่นไม่ได้|Produk ini tidak bisa digabung dengan produk lain di tas.|Sản phẩm này không thể để chung giỏ với sản phẩm khác.
E111042|You have reached the limit for this offer.|已達此優惠的購買上限。|ครบจำนวนจำกัดของข้อเสนอนี้แล้ว|Batas pembelian promo ini tercapai.|Đã đạt giới hạn mua của ưu đãi này.
RC_E404|We could not find that.|找不到相關資料。|ไม่พบข้อมูล|Tidak ditemukan.|Không tìm thấy.
login.400.bad.credentials|The e-mail or password is not right.|電郵或密碼不正確。|อีเมลหรือรหัสผ่านไม่ถูกต้อง|Email atau kata sandi salah.|Email hoặc mật khẩu không đúng.
login.400.user.is.disabled|This account is locked. Please contact us.|此帳戶已被鎖定，請聯絡我們。|บัญชีนี้ถูกล็อก โปรดติดต่อเรา|Akun ini terkunci. Hubungi kami.|Tài khoản này bị khóa. Vui lòng liên hệ chúng tôi.
login.200.card.lost|This card was reported lost. Please contact us.|此會員卡已報失，請聯絡我們。|บัตรนี้ถูกแจ้งหาย โปรดติดต่อเรา|Kartu ini dilaporkan hilang. Hubungi kami.|Thẻ này đã báo mất. Vui lòng liên hệ chúng tôi.
CHECKOUT_INCOMPLETE_FD_ADDRESS_MESSAGE|Please complete your address.|請填妥地址。|โปรดกรอกที่อยู่ให้ครบ|Lengkapi alamat Anda.|Vui lòng điền đủ địa chỉ.
checkout.memberInfo.needsChecking|Please check your details.|請核對你的資料。|โปรดตรวจสอบข้อมูลของคุณ|Periksa data Anda.|Vui lòng kiểm tra thông tin.
checkout.taxPayerInfoNotComplete|Please complete the tax payer's details.|請填妥納稅人資料。|โปรดกรอกข้อมูลผู้เสียภาษีให้ครบ|Lengkapi data wajib pajak.|Vui lòng điền đủ thông tin người nộp thuế.
mybag.batchDelivery.firstShipment|First shipment|第一批貨件|จัดส่งรอบแรก|Pengiriman pertama|Lô hàng thứ nhất
mybag.batchDelivery.secondShipment|Second shipment|第二批貨件|จัดส่งรอบสอง|Pengiriman kedua|Lô hàng thứ hai
mybag.batchDelivery.thirdShipment|Third shipment|第三批貨件|จัดส่งรอบสาม|Pengiriman ketiga|Lô hàng thứ ba
`);

/** The message catalogue. */
export const messages = rows.map(([messageCode = '', ...text]) => {
  const parts = text.map((one) => one.split(' / '));
  return {
    messageCode,
    heading: parts.every(({ length }) => length > 1)
      ? (parts.map(([heading]) => heading) as unknown as Text)
      : undefined,
    message: parts.map((part) => part.at(-1)) as unknown as Text,
  };
});
