import { readTable } from '../shop/table';

/** Rows of the message catalogue: the bag's gifts, offers and hints. */
export const bagMessages = readTable(`
cart.checkout.gwpMessage.title|You have earned a free gift ({productcount} to choose from)|你可獲免費贈品（{productcount} 款可選）|คุณได้รับของแถม (มีให้เลือก {productcount} แบบ)|Anda mendapat hadiah gratis ({productcount} pilihan)|Bạn được tặng quà (có {productcount} lựa chọn)
cart.checkout.gwpMessage.subtitle|Choose one before you check out.|請於結帳前選擇一款。|เลือก 1 ชิ้นก่อนชำระเงิน|Pilih satu sebelum membayar.|Hãy chọn một món trước khi thanh toán.
cart.checkout.gwpMessage.qty|Quantity|數量|จำนวน|Jumlah|Số lượng
cart.checkout.gwpOOS.title|Sorry, the free gifts have run out.|抱歉，贈品已送完。|ขออภัย ของแถมหมดแล้ว|Maaf, hadiah gratis sudah habis.|Rất tiếc, quà tặng đã hết.
REDEMPTIONOFFERS_LABEL_TITLE|Redemption offers|換購優惠|สิทธิ์แลกซื้อ|Promo tebus murah|Ưu đãi mua kèm
CHECKOUT_DELIVERY_FEE_HINT_LINE_1|Spend {R2} more for free delivery.|再消費 {R2} 即可免運費。|ซื้อเพิ่มอีก {R2} เพื่อรับสิทธิ์ส่งฟรี|Belanja {R2} lagi untuk gratis ongkir.|Mua thêm {R2} để được giao hàng miễn phí.
CHECKOUT_TAX_HINT|All prices include tax.|所有價格已包括稅項。|ราคาทั้งหมดรวมภาษีแล้ว|Semua harga sudah termasuk pajak.|Mọi giá đã bao gồm thuế.
CHECKOUT_SUBSCRIPTION_DELIVERY_FEE_DESC|Your subscription has {R1} deliveries, each with its own delivery fee.|你的定期訂購共 {R1} 次送貨，每次運費另計。|การสั่งซื้อประจำมี {R1} รอบ คิดค่าส่งแยกแต่ละรอบ|Langganan Anda terdiri dari {R1} pengiriman, masing-masing dengan ongkos sendiri.|Đơn định kỳ của bạn có {R1} lần giao, mỗi lần tính phí giao riêng.
TOOLTIP_STAFF_DISCOUNT_PROMO|Pay with your linked card to get the staff discount.|以已連結的信用卡付款即享員工折扣。|ชำระด้วยบัตรที่ผูกไว้เพื่อรับส่วนลดพนักงาน|Bayar dengan kartu tertaut untuk diskon karyawan.|Thanh toán bằng thẻ đã liên kết để nhận giảm giá nhân viên.
E117001|This bag cannot be ordered as it is. Please check its items.|此購物袋未能結帳，請檢查貨品。|สั่งซื้อตะกร้านี้ไม่ได้ โปรดตรวจสอบสินค้า|Tas ini belum bisa dipesan. Periksa isinya.|Chưa thể đặt giỏ này. Vui lòng kiểm tra sản phẩm.
E116003|This order is too large for a locker. Please choose another delivery.|訂單體積超出智能櫃上限，請選擇其他送貨方式。|คำสั่งซื้อนี้ใหญ่เกินล็อกเกอร์ โปรดเลือกวิธีจัดส่งอื่น|Pesanan terlalu besar untuk loker. Pilih pengiriman lain.|Đơn hàng quá lớn so với tủ khóa. Hãy chọn cách giao khác.
`);
