import type { Call } from '../call';
import type { Text } from '../shop/languages';
import type { Market } from '../shop/markets';

// The stand-in has no weather service: it answers with what is usual for the place, the month and the time of day.

interface Sky {
  theme: number;
  icon: string;
  humidity: number;
  tip: Text;
}

const skies = {
  cloud: {
    theme: 1,
    icon: 'cloud',
    humidity: 76,
    tip: [
      'Clouds let most of the sun’s rays through: wear sunscreen today too, and keep your moisturiser light.',
      '紫外線會穿透雲層，今日也要防曬，並選用清爽的保濕產品。',
      'รังสียูวีทะลุเมฆได้ วันนี้ก็ควรทากันแดด และใช้มอยส์เจอไรเซอร์เนื้อเบา',
      'Sinar UV menembus awan: tetap pakai tabir surya hari ini, dan pilih pelembap yang ringan.',
      'Tia UV xuyên qua mây: hôm nay vẫn nên thoa kem chống nắng và dùng kem dưỡng mỏng nhẹ.',
    ],
  },
  sun: {
    theme: 2,
    icon: 'sun',
    humidity: 68,
    tip: [
      'Strong sun today: put on sunscreen again at noon, and cool your skin with a light gel in the evening.',
      '今日陽光猛烈，出門前二十分鐘先塗防曬，中午記得補塗一次，在戶外時盡量留在陰涼處。晚上以溫和的潔面乳洗淨，再用清爽的啫喱為肌膚降溫及補充水分，也別忘了多喝水。',
      'วันนี้แดดแรง อย่าลืมเติมกันแดดตอนเที่ยง แล้วปลอบประโลมผิวด้วยเจลเนื้อบางเบาในตอนเย็น',
      'Matahari terik hari ini: oleskan tabir surya lagi siang nanti, lalu sejukkan kulit dengan gel ringan di malam hari.',
      'Hôm nay nắng gắt: nhớ thoa lại kem chống nắng vào buổi trưa và làm dịu da bằng gel mỏng nhẹ vào buổi tối.',
    ],
  },
  rain: {
    theme: 3,
    icon: 'rain',
    humidity: 88,
    tip: [
      'It is humid today: cleanse gently, choose an oil-free moisturiser, and wear make-up that stands the rain.',
      '今日天氣潮濕，宜溫和潔面，選用無油保濕產品及防水彩妝。',
      'วันนี้อากาศชื้น ควรล้างหน้าอย่างอ่อนโยน เลือกมอยส์เจอไรเซอร์ไม่มีน้ำมัน และใช้เมกอัปกันน้ำ',
      'Udara lembap hari ini: bersihkan wajah dengan lembut, pilih pelembap bebas minyak dan makeup tahan air.',
      'Hôm nay trời ẩm: rửa mặt dịu nhẹ, chọn kem dưỡng không dầu và trang điểm chống nước.',
    ],
  },
  wind: {
    theme: 4,
    icon: 'wind',
    humidity: 60,
    tip: [
      'Dry wind takes moisture from your skin: use a richer cream, and keep a lip balm and hand cream in your bag.',
      '乾燥的風會帶走肌膚水分，宜用較滋潤的面霜，並隨身攜帶潤唇膏及護手霜。',
      'ลมแห้งทำให้ผิวเสียความชุ่มชื้น ควรใช้ครีมเข้มข้นขึ้น และพกลิปบาล์มกับครีมทามือ',
      'Angin kering mengambil kelembapan kulit: pakai krim yang lebih kaya, dan bawa pelembap bibir serta krim tangan.',
      'Gió khô làm da mất nước: dùng kem dưỡng đậm hơn và mang theo son dưỡng, kem tay.',
    ],
  },
  night: {
    theme: 5,
    icon: 'moon',
    humidity: 80,
    tip: [
      'Your skin recovers at night: take off your make-up, cleanse, and put on a serum before your night cream.',
      '肌膚在晚間修護：先卸妝潔面，再塗精華及晚霜。',
      'ผิวฟื้นตัวในตอนกลางคืน ล้างเครื่องสำอาง ทำความสะอาดผิว แล้วทาเซรั่มก่อนครีมกลางคืน',
      'Kulit memulihkan diri di malam hari: hapus makeup, bersihkan wajah, lalu pakai serum sebelum krim malam.',
      'Da phục hồi vào ban đêm: tẩy trang, rửa mặt rồi thoa tinh chất trước kem đêm.',
    ],
  },
} satisfies Record<string, Sky>;

const skyOf = { c: skies.cloud, s: skies.sun, r: skies.rain, w: skies.wind };

/** The weather of a market at a moment. */
function weatherIn({ climate, utcOffset }: Market, now: Date) {
  const local = new Date(now.getTime() + utcOffset * 3_600_000);
  const month = local.getUTCMonth();
  const isDay = local.getUTCHours() >= 6 && local.getUTCHours() < 18;
  const sky = isDay ? skyOf[climate.skies.charAt(month) as keyof typeof skyOf] : skies.night;
  const temperature = (climate.temperatures[month] ?? 0) - (isDay ? 0 : 4);
  const sunshine = temperature >= 28 ? 'H' : 'HU';
  return { ...sky, temperature, uvLabel: sky === skies.sun ? sunshine : 'C' };
}

export function weather(call: Call) {
  const { icon, tip, ...facts } = weatherIn(call.market, call.shop.now());
  return {
    ...facts,
    iconLink: `${call.origin}/medias/profile/${icon}.svg`,
    beauticianAnswer: call.text(tip),
    beauticianImage: '',
    beauticianLinkText: call.text(['Read the article', '閱讀文章', 'อ่านบทความ', 'Baca artikel', 'Đọc bài viết']),
    beauticianLink: `${call.origin}/blog/skincare`,
  };
}
