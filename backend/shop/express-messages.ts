import { readTable } from './table';

/** The messages before an express order: code, then English, Chinese, Thai, Indonesian and Vietnamese. */
export const expressMessages = readTable(`
expressmode.select.atleast.address.express|Please choose an address or a delivery area.|請選擇地址或送貨地區。|โปรดเลือกที่อยู่หรือพื้นที่จัดส่ง|Pilih alamat atau area pengiriman.|Vui lòng chọn địa chỉ hoặc khu vực giao hàng.
expressmode.dropdown.no.store.support.express|Express delivery does not reach this area yet. Choose another address, or collect at a store.|快速送貨暫未覆蓋此地區，請選擇其他地址或到店自取。|พื้นที่นี้ยังไม่มีบริการส่งด่วน โปรดเลือกที่อยู่อื่นหรือรับที่ร้าน|Kirim ekspres belum menjangkau area ini. Pilih alamat lain atau ambil di toko.|Giao nhanh chưa đến khu vực này. Hãy chọn địa chỉ khác hoặc nhận tại cửa hàng.
expressmode.select.province.city.region.message|Please choose all three levels of your area.|請選擇全部三級地區。|โปรดเลือกจังหวัด เขต และแขวง|Pilih provinsi, kecamatan, dan kelurahan.|Vui lòng chọn tỉnh, quận và phường.
expressmode.select.province.city.message|Please choose your region and your district.|請選擇區域及分區。|โปรดเลือกจังหวัดและเขต|Pilih provinsi dan kota Anda.|Vui lòng chọn tỉnh và quận.
expressmode.select.postalcode.message|Please enter your postal code.|請輸入郵政編碼。|โปรดกรอกรหัสไปรษณีย์|Masukkan kode pos Anda.|Vui lòng nhập mã bưu chính.
expressmode.incorrect.postalcode.message|We do not know this postal code. Please check it.|找不到此郵政編碼，請再核對。|ไม่พบรหัสไปรษณีย์นี้ โปรดตรวจสอบ|Kode pos ini tidak dikenal. Periksa kembali.|Không tìm thấy mã bưu chính này. Vui lòng kiểm tra lại.
RC_E110060|Express delivery does not reach your address. Please use standard delivery.|快速送貨未能送達你的地址，請選擇標準送貨。|การส่งด่วนไปไม่ถึงที่อยู่ของคุณ โปรดใช้การจัดส่งแบบปกติ|Kirim ekspres tidak menjangkau alamat Anda. Gunakan pengiriman standar.|Giao nhanh chưa đến được địa chỉ của bạn. Vui lòng chọn giao tiêu chuẩn.
RC_E110070|Express is not offered there. Please choose another address or store.|該處不設快速服務，請選擇其他地址或分店。|ที่นั่นไม่มีบริการด่วน โปรดเลือกที่อยู่หรือสาขาอื่น|Layanan ekspres tidak tersedia di sana. Pilih alamat atau toko lain.|Nơi này không có dịch vụ nhanh. Vui lòng chọn địa chỉ hoặc cửa hàng khác.
`);
