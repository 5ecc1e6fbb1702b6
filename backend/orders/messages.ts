import { readTable } from '../shop/table';

/** Rows of the message catalogue: the texts of an order's pages. */
export const orderMessages = readTable(`
E141001|This order is already being packed and can no longer be cancelled.|此訂單已開始包裝，不能取消。|คำสั่งซื้อนี้กำลังแพ็กแล้ว จึงยกเลิกไม่ได้|Pesanan ini sudah dikemas dan tidak bisa dibatalkan lagi.|Đơn hàng đang được đóng gói nên không thể hủy.
E141002|You have no order with this number. Please check it.|找不到此編號的訂單，請檢查後再試。|ไม่พบคำสั่งซื้อหมายเลขนี้ โปรดตรวจสอบอีกครั้ง|Tidak ada pesanan dengan nomor ini. Silakan periksa lagi.|Không có đơn hàng với mã này. Vui lòng kiểm tra lại.
E141003|This order cannot be returned, or its return is already under way.|此訂單不能退貨，或已申請退貨。|คำสั่งซื้อนี้คืนไม่ได้ หรือขอคืนไว้แล้ว|Pesanan ini tidak bisa dikembalikan, atau pengembaliannya sudah diajukan.|Đơn hàng này không thể trả hoặc đã có yêu cầu trả hàng.
E141004|Please choose products of this order.|請選擇此訂單的貨品。|โปรดเลือกสินค้าจากคำสั่งซื้อนี้|Silakan pilih produk dari pesanan ini.|Vui lòng chọn sản phẩm của đơn hàng này.
E141005|Digital receipts need a member card. Please link yours first.|電子收據須配合會員卡使用，請先連結會員卡。|ใบเสร็จดิจิทัลต้องใช้บัตรสมาชิก โปรดเชื่อมบัตรก่อน|Struk digital memerlukan kartu member. Tautkan kartu Anda dulu.|Hóa đơn điện tử cần thẻ thành viên. Vui lòng liên kết thẻ trước.
E141006|Please write us a message.|請輸入訊息。|โปรดพิมพ์ข้อความ|Silakan tulis pesan Anda.|Vui lòng nhập tin nhắn.
E141007|An account number has 8 to 16 digits.|帳號應為 8 至 16 位數字。|เลขบัญชีมี 8 ถึง 16 หลัก|Nomor rekening terdiri dari 8 sampai 16 angka.|Số tài khoản gồm 8 đến 16 chữ số.
returnForm.paymentMethodTitle.value|Return and refund|退貨及退款|คืนสินค้าและคืนเงิน|Pengembalian barang dan dana|Trả hàng và hoàn tiền
ORDERHISTORY_LABEL_VIRTUAL_PRODUCT_SECTION_TITLE|Redeem at {Supplier}|於 {Supplier} 換領|แลกรับที่ {Supplier}|Tukarkan di {Supplier}|Đổi tại {Supplier}
ORDERHISTORY_LABEL_VIRTUAL_PRODUCT_DOWNLOAD_BTN|Download vouchers|下載換領券|ดาวน์โหลดบัตรกำนัล|Unduh voucher|Tải phiếu
REORDER_OUTOFSTOCK_DESC|Some products of this order are not available now.|此訂單的部分貨品暫未能供應。|สินค้าบางรายการในคำสั่งซื้อนี้ไม่พร้อมจำหน่าย|Beberapa produk pesanan ini sedang tidak tersedia.|Một số sản phẩm của đơn hàng này hiện không có sẵn.
`);
