import { readTable } from '../shop/table';

/** Rows of the message catalogue: addresses, options and time slots at the checkout. */
export const checkoutDeliveryMessages = readTable(`
CHECKOUT_CHANGE_FD_ADDRESS_MESSAGE|Another address may change which delivery options you have.|更改地址後，可選的送貨方式或會不同。|การเปลี่ยนที่อยู่อาจทำให้ตัวเลือกการจัดส่งเปลี่ยนไป|Alamat lain dapat mengubah pilihan pengiriman Anda.|Đổi địa chỉ có thể làm thay đổi các lựa chọn giao hàng.
CHECKOUT_CHANGE_CCE_ADDRESS_MESSAGE|At another store, stock and pickup time may differ.|其他分店的存貨及取貨時間或有不同。|สินค้าและเวลารับของอาจต่างกันในแต่ละสาขา|Di toko lain, stok dan waktu ambil bisa berbeda.|Ở cửa hàng khác, tồn kho và giờ nhận có thể khác.
CHECKOUT_FAST_DELIVERY_DESC|Express delivery reaches this address.|此地址可使用快速送貨。|ที่อยู่นี้ส่งด่วนได้|Bisa kirim ekspres ke alamat ini.|Có thể giao nhanh đến địa chỉ này.
CHECKOUT_NO_POSTCODE_DELIVERY_DESC|Add the postal code for express delivery.|請加上郵政編碼以使用快速送貨。|เพิ่มรหัสไปรษณีย์เพื่อส่งด่วน|Tambahkan kode pos untuk kirim ekspres.|Thêm mã bưu chính để giao nhanh.
CHECKOUT_SUPPLIER_MESSAGE|The time slot does not apply to what suppliers send.|送貨時段不適用於供應商直送貨品。|ช่วงเวลานี้ไม่ใช้กับสินค้าที่ผู้จำหน่ายจัดส่ง|Jadwal ini tidak berlaku untuk kiriman pemasok.|Khung giờ không áp dụng cho hàng do nhà cung cấp giao.
CHECKOUT_SUBSCRIPTION_TIMESLOT_MESSAGE|This is for the first delivery. The others follow every {day} days.|此時段適用於首次送貨，其後每 {day} 日送貨一次。|ช่วงเวลานี้ใช้กับการส่งครั้งแรก ครั้งต่อไปส่งทุก {day} วัน|Ini untuk pengiriman pertama. Berikutnya tiap {day} hari.|Áp dụng cho lần giao đầu. Các lần sau cách nhau {day} ngày.
CHECKOUT_SUBSCRIPTION_TIMESLOT_VIP_MESSAGE|We keep your priority slot for the deliveries every {day} days.|每 {day} 日的送貨均為你保留優先時段。|เราเก็บช่วงเวลาพิเศษไว้ให้สำหรับการส่งทุก {day} วัน|Jadwal prioritas Anda berlaku untuk pengiriman tiap {day} hari.|Khung giờ ưu tiên được giữ cho các lần giao mỗi {day} ngày.
RC_E170040|This time slot has just filled up. Please choose another.|此送貨時段剛剛額滿，請選擇其他時段。|ช่วงเวลานี้เพิ่งเต็ม โปรดเลือกช่วงอื่น|Jadwal ini baru saja penuh. Pilih jadwal lain.|Khung giờ này vừa hết chỗ. Vui lòng chọn khung giờ khác.
`);
