import { lookup } from '../lookup';
import type { Text } from './languages';
import { readTable } from './table';

const read = (table: string) =>
  lookup(Object.fromEntries(readTable(table).map(([key = '', ...text]) => [key, text as unknown as Text])));

/** The line under the name on a product page, by main category. */
export const descriptions = read(`
skincare|A light formula that sinks in quickly and leaves skin calm and comfortable all day. Suits sensitive skin.|質地輕盈，迅速吸收，令肌膚整天舒適平靜。敏感肌膚亦適用。|เนื้อบางเบา ซึมซาบเร็ว ให้ผิวรู้สึกสบายตลอดวัน เหมาะกับผิวบอบบาง|Formula ringan yang cepat meresap dan membuat kulit nyaman sepanjang hari. Cocok untuk kulit sensitif.|Kết cấu nhẹ, thấm nhanh, giúp da dễ chịu suốt ngày dài. Phù hợp với da nhạy cảm.
makeup|Buildable colour that stays put from the first coffee to the last train, without feeling heavy.|顯色度可層層疊加，由清晨到深夜持久貼服，毫不厚重。|สีสวยชัด เกลี่ยง่าย ติดทนตั้งแต่เช้าจรดค่ำโดยไม่หนักผิว|Warna yang mudah dibaurkan dan tahan dari pagi hingga malam tanpa terasa berat.|Màu lên chuẩn, bền từ sáng đến tối mà không nặng mặt.
hair|Cares for hair from root to tip and rinses out clean. Free from silicones.|由髮根呵護至髮尾，易於沖淨。不含矽靈。|ดูแลเส้นผมตั้งแต่โคนจรดปลาย ล้างออกง่าย ปราศจากซิลิโคน|Merawat rambut dari akar hingga ujung dan mudah dibilas. Tanpa silikon.|Chăm sóc tóc từ gốc đến ngọn, dễ xả sạch. Không chứa silicone.
body|Soft on skin and lightly scented, for every day and the whole family.|溫和親膚，氣味清淡，全家每日適用。|อ่อนโยนต่อผิว กลิ่นหอมอ่อน ๆ ใช้ได้ทุกวันทั้งครอบครัว|Lembut di kulit dengan aroma ringan, untuk seluruh keluarga setiap hari.|Dịu nhẹ với da, hương thơm thoảng, dùng hằng ngày cho cả nhà.
baby|Made for delicate skin from the first day on. Tested by dermatologists.|專為初生嬰兒的幼嫩肌膚而設，經皮膚科醫生測試。|สำหรับผิวบอบบางตั้งแต่แรกเกิด ผ่านการทดสอบโดยแพทย์ผิวหนัง|Untuk kulit halus sejak hari pertama. Teruji secara dermatologis.|Dành cho làn da mỏng manh từ ngày đầu tiên. Đã kiểm nghiệm da liễu.
vitamins|Take with a meal. A food supplement does not replace a varied diet.|建議隨餐服用。補充品不能代替均衡飲食。|รับประทานพร้อมอาหาร ผลิตภัณฑ์เสริมอาหารไม่ทดแทนมื้ออาหารหลัก|Konsumsi bersama makanan. Suplemen tidak menggantikan pola makan seimbang.|Dùng trong bữa ăn. Thực phẩm bổ sung không thay thế chế độ ăn đa dạng.
health|For the medicine cabinet and the travel bag. Read the leaflet before use.|家居及旅行必備。使用前請細閱說明書。|สำหรับตู้ยาที่บ้านและกระเป๋าเดินทาง โปรดอ่านฉลากก่อนใช้|Untuk kotak obat dan tas perjalanan. Baca petunjuk sebelum digunakan.|Cho tủ thuốc gia đình và túi du lịch. Đọc hướng dẫn trước khi dùng.
personal|Everyday care that does its job and is kind to skin.|日常護理之選，效用可靠，溫和親膚。|ของใช้ประจำวันที่ไว้ใจได้และอ่อนโยนต่อผิว|Perawatan harian yang andal dan lembut di kulit.|Chăm sóc hằng ngày, hiệu quả và dịu nhẹ với da.
men|One step, no fuss: cleans or cares and leaves skin fresh.|簡單一步，潔淨護理，令肌膚清爽。|ขั้นตอนเดียวจบ ให้ผิวสะอาดสดชื่น|Satu langkah praktis untuk kulit bersih dan segar.|Chỉ một bước, da sạch và tươi mát.
devices|Rechargeable and easy to clean, with a two-year warranty.|可充電，易於清潔，附兩年保養。|ชาร์จไฟได้ ทำความสะอาดง่าย รับประกัน 2 ปี|Dapat diisi ulang, mudah dibersihkan, bergaransi dua tahun.|Sạc được, dễ vệ sinh, bảo hành hai năm.
fragrance|Opens bright, settles warm and stays close for hours.|前調明亮，尾調溫暖，縈繞數小時。|เปิดด้วยกลิ่นสดใส ตามด้วยความอบอุ่น ติดทนหลายชั่วโมง|Dibuka dengan aroma cerah, lalu hangat dan tahan berjam-jam.|Mở đầu tươi sáng, lắng lại ấm áp và lưu hương nhiều giờ.
`);

/** The bag's texts for offers, as labels and lines. */
export const offers = read(`
buy2save20|Buy 2, save 20%|買2件減20%|ซื้อ 2 ลด 20%|Beli 2 hemat 20%|Mua 2 giảm 20%
SC|Senior citizen, 20% off|長者優惠，減20%|ผู้สูงอายุ ลด 20%|Lansia, diskon 20%|Người cao tuổi, giảm 20%
buy3pay2|Buy 3, pay for 2|買3件付2件價錢|ซื้อ 3 จ่าย 2|Beli 3 bayar 2|Mua 3 tính tiền 2
markdown|Special price|特價|ราคาพิเศษ|Harga spesial|Giá đặc biệt
flashSale|Flash sale|限時搶購|แฟลชเซลล์|Flash sale|Flash sale
isNew|New|新品|ใหม่|Baru|Mới
`);

/** Names of sorts and filters. */
export const searchTexts = read(`
mostRelevant|Most relevant|最相關|เกี่ยวข้องที่สุด|Paling relevan|Phù hợp nhất
bestSeller|Best sellers|最暢銷|ขายดี|Terlaris|Bán chạy
newest|New in|最新上架|มาใหม่|Terbaru|Mới nhất
price-asc|Price: low to high|價格：由低至高|ราคา: ต่ำไปสูง|Harga: rendah ke tinggi|Giá: thấp đến cao
price-desc|Price: high to low|價格：由高至低|ราคา: สูงไปต่ำ|Harga: tinggi ke rendah|Giá: cao đến thấp
topRated|Highest rated|評分最高|คะแนนสูงสุด|Rating tertinggi|Đánh giá cao nhất
category|Category|分類|หมวดหมู่|Kategori|Danh mục
masterBrandName|Brand|品牌|แบรนด์|Merek|Thương hiệu
priceValue|Price|價格|ราคา|Harga|Giá
isInStock|In stock|有現貨|มีสินค้า|Tersedia|Còn hàng
ovraMemRedemptionPoints|Points|積分|คะแนน|Poin|Điểm
isStorePickupAllowed|Delivery method|送貨方式|วิธีจัดส่ง|Metode pengiriman|Phương thức giao hàng
averageRating|Rating|評分|คะแนน|Rating|Đánh giá
promotionTagCodes|Offers|優惠|โปรโมชัน|Promo|Ưu đãi
`);

export const comments = readTable(`
5|Bought it again already. Does exactly what it says.|已經回購，效果如產品所述。|ซื้อซ้ำแล้ว ใช้ดีตามที่บอกไว้จริง ๆ|Sudah beli lagi. Hasilnya sesuai deskripsi.|Đã mua lại lần hai. Đúng như mô tả.
5|My sister borrowed it and never gave it back.|姐姐借用後就沒有還給我。|พี่สาวยืมไปแล้วไม่คืนเลย|Dipinjam kakak dan tidak pernah kembali.|Chị tôi mượn rồi không trả lại nữa.
4|Lovely scent and quick delivery. The pack could be larger.|氣味很好，送貨快。容量可以再大一點。|กลิ่นหอม ส่งไว แต่อยากให้ขนาดใหญ่กว่านี้|Wanginya enak, pengiriman cepat. Andai kemasannya lebih besar.|Mùi thơm, giao nhanh. Giá mà dung tích lớn hơn.
4|Good value in the sale. A little goes a long way.|特價時很划算，少量已足夠。|คุ้มมากช่วงลดราคา ใช้นิดเดียวก็พอ|Sangat terjangkau saat promo. Sedikit saja sudah cukup.|Giá khuyến mãi rất đáng. Dùng một chút là đủ.
3|It is fine, but I noticed no big difference after a month.|不錯，但用了一個月沒有明顯分別。|ก็โอเค แต่ใช้มาเดือนหนึ่งยังไม่เห็นความต่างมาก|Lumayan, tapi belum terasa perbedaan besar setelah sebulan.|Cũng được, nhưng sau một tháng chưa thấy khác biệt nhiều.
5|Gentle enough for my sensitive skin.|我的敏感肌膚也能安心使用。|อ่อนโยน ผิวแพ้ง่ายก็ใช้ได้|Cukup lembut untuk kulit sensitif saya.|Dịu nhẹ với làn da nhạy cảm của tôi.
2|The lid was loose when it arrived. The product itself is good.|收貨時瓶蓋鬆了，產品本身不錯。|ตอนได้รับฝาหลวม แต่ตัวสินค้าดี|Tutupnya longgar saat diterima. Produknya sendiri bagus.|Khi nhận hàng nắp bị lỏng. Bản thân sản phẩm thì tốt.
5|The staff in the shop recommended it and they were right.|店員推介的，果然沒有錯。|พนักงานที่ร้านแนะนำมา ดีจริง|Direkomendasikan staf toko dan memang benar bagus.|Nhân viên cửa hàng giới thiệu và đúng là tốt thật.
`).map(([stars, ...text]) => ({ stars: Number(stars), text: text as unknown as Text }));
