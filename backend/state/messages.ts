import { partOf, type Text } from '../shop/languages';
import { readTable } from '../shop/table';

/** A message in the inbox. */
export interface Message {
  id: string;
  status: 'unread' | 'read';
  postDate: Date;
  title: Text;
  text: Text | string;
  /** The kind of link, and its id. */
  landingType: string;
  /** The parameters of the linked page. */
  reference?: string;
  /** The page of the app that its text links to. */
  link?: string;
  isPersonal: boolean;
}

// Days ago, where it leads, for members only, the app's link that it ends with, then title and text (separated by "/")
// in English, Chinese, Thai, Indonesian and Vietnamese.
const sent = readTable(`
0||no|PMLAND/promo-glow|Glow week is here / Up to 40% off serums and masks.|煥亮肌膚週開始 / 精華及面膜低至六折。|สัปดาห์ผิวโกลว์มาแล้ว / เซรั่มและมาสก์ลดสูงสุด 40%|Pekan glowing telah tiba / Serum dan masker diskon hingga 40%.|Tuần lễ rạng rỡ đã đến / Giảm đến 40% tinh chất và mặt nạ.
1|PRODUCT_REVIEW|yes||How did you like it? / Review your last order and collect 50 points.|你喜歡嗎？ / 為上次訂單撰寫評價，即賺50積分。|ชอบสินค้าไหม / รีวิวคำสั่งซื้อล่าสุดรับ 50 คะแนน|Bagaimana produknya? / Ulas pesanan terakhir dan dapatkan 50 poin.|Bạn có hài lòng không? / Đánh giá đơn hàng gần nhất để nhận 50 điểm.
3||yes||Your parcel is on its way / The courier will call before delivery.|你的包裹已寄出 / 速遞員會於送貨前致電。|พัสดุกำลังเดินทาง / พนักงานส่งของจะโทรก่อนจัดส่ง|Paket Anda dalam perjalanan / Kurir akan menelepon sebelum pengantaran.|Đơn hàng đang được giao / Người giao hàng sẽ gọi trước khi đến.
5||no|PMLAND/promo-lips|New shades to try / Meet this month’s lip colours at the Beauty Bar.|全新色彩登場 / 到美容吧試試本月唇彩。|สีใหม่ให้ลอง / พบสีลิปประจำเดือนที่บิวตี้บาร์|Warna baru untuk dicoba / Temui warna bibir bulan ini di Beauty Bar.|Sắc màu mới / Thử màu son của tháng tại Quầy làm đẹp.
8||yes|REDEMPTIONMAIN|Points expire soon / Some of yours are valid for a few more weeks only.|積分即將到期 / 部分積分將於數星期後到期。|คะแนนใกล้หมดอายุ / บางส่วนใช้ได้อีกไม่กี่สัปดาห์|Poin segera hangus / Sebagian hanya berlaku beberapa minggu lagi.|Điểm sắp hết hạn / Một phần chỉ còn hiệu lực vài tuần.
12||no|STORELOCATOR|Free skin check / Book a five-minute check in store this week.|免費膚質檢測 / 本週到店即可預約五分鐘檢測。|ตรวจผิวฟรี / จองตรวจผิว 5 นาทีที่ร้านสัปดาห์นี้|Cek kulit gratis / Pesan cek lima menit di toko minggu ini.|Soi da miễn phí / Đặt lịch soi da 5 phút tại cửa hàng tuần này.
15||yes|GRABCOUPON|Your coupon is waiting / A thank-you for your last visit.|你有一張優惠券 / 感謝你上次光臨。|คูปองของคุณรออยู่ / แทนคำขอบคุณที่แวะมา|Kupon Anda menunggu / Terima kasih atas kunjungan terakhir.|Mã ưu đãi đang chờ bạn / Cảm ơn lần ghé thăm vừa rồi.
21||no|PMLAND/promo-sun|Sun care made simple / Three steps our pharmacists recommend.|輕鬆防曬 / 藥劑師推介的三個步驟。|กันแดดง่าย ๆ / 3 ขั้นตอนที่เภสัชกรแนะนำ|Perlindungan matahari praktis / Tiga langkah saran apoteker kami.|Chống nắng thật dễ / Ba bước dược sĩ khuyên dùng.
28||no||Refill and save / Bring your empty bottle back to the store.|補充裝更划算 / 帶同空瓶到店補充。|เติมแล้วประหยัด / นำขวดเปล่ามาที่ร้าน|Isi ulang lebih hemat / Bawa botol kosong Anda ke toko.|Mua túi refill tiết kiệm hơn / Mang chai rỗng đến cửa hàng.
45||no|PMLAND/promo-family|Baby week / Nappies and care at family prices.|母嬰週 / 尿片及護理用品家庭價。|สัปดาห์คุณหนู / ผ้าอ้อมและของใช้ราคาครอบครัว|Pekan bayi / Popok dan perawatan dengan harga keluarga.|Tuần lễ cho bé / Tã và đồ chăm sóc giá gia đình.
60||no||The app has a new look / Find your favourites faster.|應用程式全新面貌 / 更快找到心水好物。|แอปโฉมใหม่ / หาของโปรดได้เร็วขึ้น|Tampilan baru aplikasi / Temukan favorit lebih cepat.|Ứng dụng có giao diện mới / Tìm món yêu thích nhanh hơn.
200||yes||Welcome to the club / Here is how to collect points.|歡迎加入 / 了解如何賺取積分。|ยินดีต้อนรับสู่คลับ / วิธีสะสมคะแนนมีดังนี้|Selamat bergabung / Begini cara mengumpulkan poin.|Chào mừng bạn / Cách tích điểm như sau.
`);

const WELCOME = 'Welcome to the club';

/**
 * The initial messages of an inbox; the four newest ones are unread. Who has just registered is welcomed, and hears of
 * no earlier order.
 */
export function createMessages(now: Date, reader: 'guest' | 'member' | 'newMember'): Message[] {
  const messages = sent.map(
    ([days, landingType = '', personal, link, ...text], at): Message => ({
      id: String(5001 + at),
      status: at < 4 ? 'unread' : 'read',
      postDate: new Date(now.getTime() - Number(days) * 86_400_000 - 3_600_000),
      title: partOf(text, 0),
      text: partOf(text, 1),
      landingType,
      link,
      isPersonal: personal === 'yes',
    }),
  );
  if (reader === 'member') return messages;
  const toAll = messages.filter(({ isPersonal }) => !isPersonal);
  const welcome = messages.find(({ title }) => title[0] === WELCOME);
  return reader === 'guest' || !welcome ? toAll : [{ ...welcome, status: 'unread', postDate: now }, ...toAll];
}
