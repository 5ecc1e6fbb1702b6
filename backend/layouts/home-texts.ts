import { asText, type Text } from '../shop/languages';
import { readTable } from '../shop/table';

// Name, then the text in English, Chinese, Thai, Indonesian and Vietnamese.
const rows = readTable(`
forYou|For you|為你推介|สำหรับคุณ|Untuk Anda|Cho bạn
beauty|Beauty|美容|ความงาม|Kecantikan|Làm đẹp
health|Health|健康|สุขภาพ|Kesehatan|Sức khỏe
offers|Offers|優惠|โปรโมชัน|Promo|Ưu đãi
baby|Baby|母嬰|แม่และเด็ก|Ibu & bayi|Mẹ & bé
bestSellers|Best sellers|最暢銷|ขายดี|Terlaris|Bán chạy
exclusive|Just for you|專屬推介|เฉพาะคุณ|Khusus Anda|Riêng cho bạn
newIn|New in|最新上架|มาใหม่|Terbaru|Mới về
lowPrices|Low prices|超值之選|ราคาเบา ๆ|Harga hemat|Giá tốt
topRated|Top rated|好評推介|คะแนนสูงสุด|Rating tertinggi|Đánh giá cao
brands|Most loved brands|最愛品牌|แบรนด์ยอดนิยม|Merek favorit|Thương hiệu được yêu thích
brandsLine|What members put on their lists|會員的心水之選|ที่สมาชิกเก็บไว้ในลิสต์|Yang disimpan para member|Thành viên lưu nhiều nhất
allBrands|All brands|所有品牌|ทุกแบรนด์|Semua merek|Tất cả thương hiệu
makeupBrands|Make-up brands to know|不可錯過的彩妝品牌|แบรนด์เมกอัปที่ต้องรู้จัก|Merek makeup pilihan|Thương hiệu trang điểm nổi bật
newShades|The new season’s shades by {}|{} 新一季色調|เฉดสีใหม่ประจำฤดูกาลจาก {}|Warna musim ini dari {}|Sắc màu mùa mới từ {}
makeupLine|New shades, tried on in the app|全新色調，在應用程式試妝|เฉดใหม่ ลองได้ในแอป|Warna baru, coba di aplikasi|Màu mới, thử ngay trong ứng dụng
delivery|Free delivery on orders from {}|購物滿{}即享免運費|ส่งฟรีเมื่อซื้อครบ {}|Gratis ongkir untuk belanja mulai {}|Miễn phí giao hàng cho đơn từ {}
pharmacist|Ask our pharmacists by chat until 10 pm|藥劑師在線解答，直至晚上10時|แชทถามเภสัชกรได้ถึง 4 ทุ่ม|Tanya apoteker lewat chat hingga 22:00|Hỏi dược sĩ qua chat đến 22 giờ
express|Express|快速送貨|ส่งด่วน|Ekspres|Giao nhanh
expressLine|At your door in two hours|兩小時內送到府上|ถึงบ้านใน 2 ชั่วโมง|Tiba dalam dua jam|Giao tận nơi trong 2 giờ
toStandard|All our products|所有產品|สินค้าทั้งหมด|Semua produk|Mọi sản phẩm
toStandardLine|Delivered in a few days|數天內送達|ส่งภายในไม่กี่วัน|Dikirim beberapa hari|Giao trong vài ngày
notWell|Not feeling well?|身體不適？|ไม่สบายหรือเปล่า|Kurang enak badan?|Thấy không khỏe?
notWellLine|Remedies that reach you today|今日送達的家庭良藥|ยาและของใช้ที่ส่งถึงวันนี้|Obat yang tiba hari ini|Thuốc giao trong hôm nay
tonight|Ready for tonight|今晚要用|พร้อมสำหรับคืนนี้|Siap malam ini|Sẵn sàng cho tối nay
gift|A gift for you|送你一份見面禮|ของขวัญสำหรับคุณ|Hadiah untuk Anda|Quà tặng cho bạn
giftLine|Take 10% off your whole bag today|今日全單九折|ลด 10% ทั้งตะกร้าวันนี้|Diskon 10% untuk semua belanjaan hari ini|Giảm 10% cho cả giỏ hàng hôm nay
giftButton|Get the coupon|領取優惠券|รับคูปอง|Klaim kupon|Nhận mã ưu đãi
skinCheck|Skin check|膚質檢測|ตรวจผิวฟรี|Cek kulit|Soi da
skinCheckLine|Free, in one minute|免費，一分鐘完成|ฟรี ใน 1 นาที|Gratis, satu menit|Miễn phí, một phút
tonightLine|Make-up and masks within hours|彩妝及面膜數小時送達|เมกอัปและมาสก์ในไม่กี่ชั่วโมง|Makeup dan masker dalam hitungan jam|Trang điểm và mặt nạ trong vài giờ
`);

const texts = new Map(rows.map(([name, ...text]) => [name, asText(text)]));

/** The texts of the home; `value` replaces "{}". */
export function words(name: string, value = ''): Text {
  const text = texts.get(name);
  if (!text) throw new Error(`The home has no text "${name}"`);
  return asText(text.map((one) => one.replace('{}', () => value)));
}

/** Quick links: the kind of link and its id, the icon and the name. */
export const shortcuts = readTable(`
FLASHSALE|flash|Flash sale|限時搶購|แฟลชเซล|Flash sale|Flash sale
SEARCH :newest|new|New in|最新上架|มาใหม่|Terbaru|Mới về
SEARCH :bestSeller|best|Top picks|人氣之選|ขายดี|Terlaris|Bán chạy
GRABCOUPON|coupon|Coupons|優惠券|คูปอง|Kupon|Mã ưu đãi
STORELOCATOR|store|Stores|分店|สาขา|Toko|Cửa hàng
SKIN_ANALYZER|face|Skin check|膚質檢測|ตรวจผิว|Cek kulit|Soi da
TINTLY|lipstick|Try it on|試妝|ลองสี|Coba rias|Thử màu
REDEMPTIONMAIN|gift|Rewards|積分換領|ของรางวัล|Hadiah|Quà tặng
LIVESTREAM|live|Live|直播|ไลฟ์|Live|Live
LIVECHAT|chat|Chat|線上查詢|แชท|Chat|Chat
Vaz2Uz|pharmacy|Doctor|網上醫生|หมอออนไลน์|Dokter|Bác sĩ
`).map(([link = '', icon = '', ...name]) => {
  const [path = '', id] = link.split(' ');
  return { path, id, icon, name: asText(name) };
});
