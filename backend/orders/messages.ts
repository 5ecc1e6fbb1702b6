import { readTable } from '../shop/table';

/** Rows of the message catalogue: what the pages of an order say. */
export const orderMessages = readTable(`
E141001|This order is already being packed and can no longer be cancelled.|此訂單已開始包裝，不能取消。|คำสั่งซื้อนี้กำลังแพ็คแล้ว จึงยกเลิกไม่ได้|Pesanan ini sudah dikemas dan tidak bisa dibatalkan lagi.|Đơn hàng đang được đóng gói nên không thể hủy.
E141002|You have no order with this number. Please check it.|找不到此編號的訂單，請檢查後再試。|ไม่พบคำสั่งซื้อหมายเลขนี้ โปรดตรวจสอบอีกครั้ง|Tidak ada pesanan dengan nomor ini. Silakan periksa lagi.|Không có đơn hàng với mã này. Vui lòng kiểm tra lại.
ORDERHISTORY_LABEL_VIRTUAL_PRODUCT_SECTION_TITLE|Redeem at {Supplier}|於 {Supplier} 換領|แลกรับที่ {Supplier}|Tukarkan di {Supplier}|Đổi tại {Supplier}
ORDERHISTORY_LABEL_VIRTUAL_PRODUCT_DOWNLOAD_BTN|Download vouchers|下載換領券|ดาวน์โหลดบัตรกำนัล|Unduh voucer|Tải phiếu
REORDER_OUTOFSTOCK_DESC|Some products of this order are not available now.|此訂單的部分貨品暫未能供應。|สินค้าบางรายการในคำสั่งซื้อนี้ไม่พร้อมจำหน่าย|Beberapa produk pesanan ini sedang tidak tersedia.|Một số sản phẩm của đơn hàng này hiện không có sẵn.
`);
