import { readTable } from './table';

const notDeliveredThisWay =
  'Not delivered this way / Choose another delivery for these products, or save them for later.|不設此送貨方式 / 請為這些貨品選擇其他送貨方式，或留待稍後購買。|จัดส่งด้วยวิธีนี้ไม่ได้ / โปรดเลือกวิธีจัดส่งอื่นสำหรับสินค้าเหล่านี้ หรือเก็บไว้ซื้อทีหลัง|Tidak dikirim dengan cara ini / Pilih pengiriman lain untuk produk ini, atau simpan untuk nanti.|Không giao theo cách này / Hãy chọn cách giao khác cho các sản phẩm này, hoặc để dành mua sau.';
const notDeliveredThere =
  'Not delivered to this area / Choose another address for these products, or save them for later.|不設此區送貨 / 請為這些貨品選擇其他地址，或留待稍後購買。|ไม่จัดส่งในพื้นที่นี้ / โปรดเลือกที่อยู่อื่นสำหรับสินค้าเหล่านี้ หรือเก็บไว้ซื้อทีหลัง|Tidak dikirim ke daerah ini / Pilih alamat lain untuk produk ini, atau simpan untuk nanti.|Không giao đến khu vực này / Hãy chọn địa chỉ khác cho các sản phẩm này, hoặc để dành mua sau.';

/** Rows of the message catalogue: what the bag says beside its lines and above their groups. */
export const lineMessages = readTable(`
EXPRESS_PRODUCT_DELIVERY_TIME_HDE|At your door in 2 hours|2 小時送達|ส่งถึงบ้านใน 2 ชั่วโมง|Tiba dalam 2 jam|Giao trong 2 giờ
EXPRESS_PRODUCT_DELIVERY_TIME_CCE|Pick up in 30 minutes|30 分鐘後取貨|รับได้ใน 30 นาที|Ambil dalam 30 menit|Nhận sau 30 phút
EXPRESS_PRODUCT_DELIVERY_TIME_CCE_MACAU|Pick up in Macau today|即日於澳門取貨|รับที่มาเก๊าได้วันนี้|Ambil di Makau hari ini|Nhận tại Ma Cao hôm nay
MYBAG_LABEL_VIRTUAL_PRODUCT_SECTION_TITLE|Redeem at {Supplier}|於 {Supplier} 換領|แลกรับที่ {Supplier}|Tukarkan di {Supplier}|Đổi tại {Supplier}
MYBAG_LABEL_VIRTUAL_PRODUCT_REMINDER|Nothing is delivered: show your voucher at {Supplier}.|此產品不設送貨，請向 {Supplier} 出示換領券。|ไม่มีการจัดส่ง โปรดแสดงบัตรกำนัลที่ {Supplier}|Tidak ada pengiriman: tunjukkan voucher di {Supplier}.|Không giao hàng: hãy xuất trình phiếu tại {Supplier}.
XBoarderDeliveryTimeHKBC|5 to 7 working days|5 至 7 個工作天|5-7 วันทำการ|5-7 hari kerja|5-7 ngày làm việc
XBoarderDeliveryTimeMacauBC|7 to 10 working days|7 至 10 個工作天|7-10 วันทำการ|7-10 hari kerja|7-10 ngày làm việc
XBoarderDeliveryTimeNonBC|10 to 14 working days|10 至 14 個工作天|10-14 วันทำการ|10-14 hari kerja|10-14 ngày làm việc
mybag.batchDelivery.customerPayTax|you pay the import tax|須自付進口稅|ผู้รับชำระภาษีนำเข้า|pajak impor ditanggung pembeli|người nhận trả thuế nhập khẩu
ZARNEL2_PRODUCT|These products can only be paid for and picked up in a store.|這些產品只可於分店付款及取貨。|สินค้าเหล่านี้ต้องชำระและรับที่สาขาเท่านั้น|Produk ini hanya bisa dibayar dan diambil di toko.|Các sản phẩm này chỉ thanh toán và nhận tại cửa hàng.
RC_E110028|Delivered by the supplier / Suppliers deliver to homes only, by standard delivery. The rest can be picked up: save these products for later, or choose home delivery for all.|由供應商直送 / 供應商只以標準送貨方式送貨上門。其餘貨品可以自取：請將這些貨品留待稍後購買，或全部改為送貨上門。|จัดส่งโดยผู้จำหน่าย / ผู้จำหน่ายจัดส่งถึงบ้านแบบปกติเท่านั้น สินค้าที่เหลือรับที่ร้านได้ โดยเก็บสินค้าเหล่านี้ไว้ซื้อทีหลัง หรือเลือกจัดส่งทั้งหมดถึงบ้าน|Dikirim oleh pemasok / Pemasok hanya mengirim ke rumah dengan pengiriman standar. Sisanya bisa diambil di toko: simpan produk ini untuk nanti, atau pilih kirim ke rumah untuk semuanya.|Do nhà cung cấp giao / Nhà cung cấp chỉ giao tận nhà theo hình thức tiêu chuẩn. Các sản phẩm còn lại có thể nhận tại cửa hàng: hãy để dành các sản phẩm này mua sau, hoặc chọn giao tận nơi cho tất cả.
RC_E110029|Not yet on sale / Pre-orders come by standard delivery only. Save them for later, or order them from your standard bag.|尚未開售 / 預訂貨品只設標準送貨。請將這些貨品留待稍後購買，或在標準購物袋訂購。|ยังไม่วางจำหน่าย / สินค้าพรีออเดอร์จัดส่งแบบปกติเท่านั้น เก็บไว้ซื้อทีหลัง หรือสั่งจากตะกร้าปกติ|Belum dijual / Pre-order hanya dikirim dengan pengiriman standar. Simpan untuk nanti, atau pesan dari tas standar.|Chưa mở bán / Hàng đặt trước chỉ giao theo hình thức tiêu chuẩn. Hãy để dành mua sau, hoặc đặt từ giỏ hàng tiêu chuẩn.
RC_E110009|${notDeliveredThisWay}
RC_E110030|${notDeliveredThisWay}
RC_E110031|${notDeliveredThisWay}
RC_E110032|${notDeliveredThisWay}
RC_E110042|${notDeliveredThisWay}
RC_E110043|${notDeliveredThisWay}
RC_E110044|Not delivered across the border / Choose a local address for these products, or save them for later.|不設跨境送貨 / 請為這些貨品選擇本地地址，或留待稍後購買。|ไม่จัดส่งข้ามพรมแดน / โปรดเลือกที่อยู่ในประเทศสำหรับสินค้าเหล่านี้ หรือเก็บไว้ซื้อทีหลัง|Tidak dikirim lintas batas / Pilih alamat lokal untuk produk ini, atau simpan untuk nanti.|Không giao xuyên biên giới / Hãy chọn địa chỉ trong nước cho các sản phẩm này, hoặc để dành mua sau.
RC_E110025|${notDeliveredThere}
RC_E110026|${notDeliveredThere}
RC_E191104|These products cannot be ordered at the moment.|以下貨品暫時未能訂購。|สั่งซื้อสินค้าเหล่านี้ไม่ได้ในตอนนี้|Produk ini belum bisa dipesan.|Chưa thể đặt các sản phẩm này.
RC_E191109|Two kinds of orders / Pre-orders and subscriptions cannot share an order. Please choose.|訂單類別不同 / 預訂及定期訂購貨品不能一同結帳，請選擇其一。|คำสั่งซื้อสองประเภท / พรีออเดอร์และสินค้าสั่งซื้อประจำสั่งพร้อมกันไม่ได้ โปรดเลือก|Dua jenis pesanan / Pre-order dan langganan tidak bisa digabung. Silakan pilih.|Hai loại đơn hàng / Hàng đặt trước và hàng mua định kỳ không thể chung đơn. Vui lòng chọn.
`);
