import { lookup } from '../lookup';
import { asText } from './languages';
import { readTable } from './table';

const read = (table: string) =>
  lookup(Object.fromEntries(readTable(table).map(([key = '', ...text]) => [key, asText(text)])));

/** The bag's texts for offers, as labels and lines. */
export const offers = read(`
buy2save20|Buy 2, save 20%|買2件減20%|ซื้อ 2 ลด 20%|Beli 2 hemat 20%|Mua 2 giảm 20%
SC|Senior citizen, 20% off|長者優惠，減20%|ผู้สูงอายุ ลด 20%|Lansia, diskon 20%|Người cao tuổi, giảm 20%
buy3pay2|Buy 3, pay for 2|買3件付2件價錢|ซื้อ 3 จ่าย 2|Beli 3 bayar 2|Mua 3 tính tiền 2
markdown|Special price|特價|ราคาพิเศษ|Harga spesial|Giá đặc biệt
flashSale|Flash sale|限時搶購|แฟลชเซล|Flash sale|Flash sale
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

// Stars, and the main categories that it suits if it does not suit everything.
export const comments = readTable(`
5||Bought it again already. Does exactly what it says.|已經回購，效果如產品所述。|ซื้อซ้ำแล้ว ใช้ดีตามที่บอกไว้จริง ๆ|Sudah beli lagi. Hasilnya sesuai deskripsi.|Đã mua lại lần hai. Đúng như mô tả.
5||My sister borrowed it and never gave it back.|姐姐借用後就沒有還給我。|พี่สาวยืมไปแล้วไม่คืนเลย|Dipinjam kakak dan tidak pernah kembali.|Chị tôi mượn rồi không trả lại nữa.
4|skincare hair body fragrance|Lovely scent and quick delivery. The pack could be larger.|氣味很好，送貨快。容量可以再大一點。|กลิ่นหอม ส่งไว แต่อยากให้ขนาดใหญ่กว่านี้|Wanginya enak, pengiriman cepat. Andai kemasannya lebih besar.|Mùi thơm, giao nhanh. Giá mà dung tích lớn hơn.
4|skincare hair body|Good value in the sale. A little goes a long way.|特價時很划算，少量已足夠。|คุ้มมากช่วงลดราคา ใช้นิดเดียวก็พอ|Sangat terjangkau saat promo. Sedikit saja sudah cukup.|Giá khuyến mãi rất đáng. Dùng một chút là đủ.
3|skincare hair|It is fine, but I noticed no big difference after a month.|不錯，但用了一個月沒有明顯分別。|ก็โอเค แต่ใช้มาเดือนหนึ่งยังไม่เห็นความต่างมาก|Lumayan, tapi belum terasa perbedaan besar setelah sebulan.|Cũng được, nhưng sau một tháng chưa thấy khác biệt nhiều.
5|skincare makeup body|Gentle enough for my sensitive skin.|我的敏感肌膚也能安心使用。|อ่อนโยน ผิวแพ้ง่ายก็ใช้ได้|Cukup lembut untuk kulit sensitif saya.|Dịu nhẹ với làn da nhạy cảm của tôi.
2|skincare makeup body|It did not suit my skin, but the shop took it back at once.|不適合我的膚質，但商店很快就讓我退貨。|ไม่ค่อยถูกกับผิวฉัน แต่ร้านรับคืนทันที|Kurang cocok di kulit saya, tetapi toko langsung menerimanya kembali.|Không hợp da tôi, nhưng cửa hàng nhận trả lại ngay.
5||The staff in the shop recommended it and they were right.|店員推介的，果然沒有錯。|พนักงานที่ร้านแนะนำมา ดีจริง|Direkomendasikan staf toko dan memang benar bagus.|Nhân viên cửa hàng giới thiệu và đúng là tốt thật.
4||Good value and quick delivery. I will order it again.|划算，而且送貨快，會再購買。|คุ้มและส่งไว จะสั่งอีก|Terjangkau dan pengiriman cepat. Akan pesan lagi.|Rất đáng tiền và giao nhanh. Tôi sẽ đặt lại.
3||It does its job, but I had expected more for the price.|可以用，但以這個價錢我期望更高。|ใช้งานได้ แต่คาดหวังมากกว่านี้สำหรับราคานี้|Berfungsi, tetapi saya berharap lebih untuk harganya.|Dùng được, nhưng với giá này tôi mong đợi hơn.
2||The pack was dented when it arrived. The product itself is good.|收貨時包裝有凹痕，產品本身不錯。|ตอนได้รับกล่องบุบ แต่ตัวสินค้าดี|Kemasan penyok saat diterima. Produknya sendiri bagus.|Khi nhận hàng bao bì bị móp. Bản thân sản phẩm thì tốt.
5||Just as in the picture, and packed with care.|與圖片一樣，包裝仔細。|ตรงตามรูป แพ็กมาอย่างดี|Sama seperti di foto dan dikemas rapi.|Đúng như hình và được đóng gói cẩn thận.
5||A friend told me about it. Now I tell everybody.|朋友介紹給我，現在我也介紹給大家。|เพื่อนบอกมา ตอนนี้ฉันก็บอกต่อทุกคน|Teman yang memberi tahu saya. Sekarang saya ceritakan ke semua orang.|Bạn tôi mách cho. Giờ tôi cũng mách lại mọi người.
4||Does its job well, day after day.|每天使用都很滿意。|ใช้ดีทุกวัน|Andal setiap hari.|Ngày nào dùng cũng tốt.
4||Often sold out in my store, so I order it here.|分店經常缺貨，所以我在這裡訂購。|ที่สาขาหมดบ่อย เลยสั่งที่นี่|Sering habis di toko, jadi saya pesan di sini.|Ở cửa hàng hay hết nên tôi đặt ở đây.
4||My second one. It is as good as the first.|第二次購買，跟第一次一樣好。|ซื้อครั้งที่สองแล้ว ดีเหมือนเดิม|Ini pembelian kedua, sama bagusnya.|Mua lần thứ hai, vẫn tốt như lần đầu.
4|makeup|Goes on evenly and stays until the evening.|容易上妝，持久到晚上。|เกลี่ยง่าย ติดทนถึงเย็น|Mudah diratakan dan tahan sampai malam.|Dễ tán đều và giữ được đến tối.
3||Not bad, though it arrived a day late.|不錯，不過遲了一天送到。|ไม่เลว แต่มาช้าไปหนึ่งวัน|Lumayan, tetapi tiba terlambat sehari.|Tạm ổn, nhưng đến trễ một ngày.
`).map(([stars, departments, ...text]) => ({
  stars: Number(stars),
  departments: departments ? departments.split(' ') : undefined,
  text: asText(text),
}));
