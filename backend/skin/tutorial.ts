import type { TutorialSlideRecord } from '@/records/beauty-profile';
import type { Call } from '../call';
import { asText, type Text } from '../shop/languages';
import { readTable } from '../shop/table';

const textsIn = (table: string) => readTable(table).map(asText);

// For each slide of the tutorial a title and a line.
const tutorial = textsIn(`
Meet your Beauty Profile|認識你的美妝檔案|รู้จักโปรไฟล์ความงาม|Kenali Profil Kecantikan Anda|Khám phá Hồ sơ làm đẹp
Your skin, your shades and your colours, all in one place.|你的肌膚、色號與色彩，盡在一處。|ผิว เฉด และสีของคุณ รวมอยู่ในที่เดียว|Kulit, warna, dan riasan Anda di satu tempat.|Làn da, tông da và màu của bạn ở cùng một nơi.
It starts with a selfie|由一張自拍開始|เริ่มด้วยเซลฟี่|Mulai dari satu selfie|Bắt đầu từ một ảnh selfie
Quick tests measure your skin and find your foundation.|幾個小測試，分析肌膚並找出你的粉底。|แบบทดสอบสั้น ๆ วัดผิวและหารองพื้นให้คุณ|Tes singkat mengukur kulit dan menemukan foundation Anda.|Vài bài kiểm tra nhanh đo làn da và tìm kem nền cho bạn.
Picks made for you|為你度身挑選|เลือกมาเพื่อคุณ|Pilihan khusus untuk Anda|Gợi ý dành riêng cho bạn
The more your profile knows, the better your routine fits.|檔案越完整，護膚程序越貼合你。|ยิ่งโปรไฟล์ครบ ขั้นตอนดูแลผิวก็ยิ่งเหมาะกับคุณ|Makin lengkap profil Anda, makin pas rutinitasnya.|Hồ sơ càng đầy đủ, chu trình càng hợp với bạn.
`);

const tour = textsIn(`
Every test is one tap away|一按即可開始各項測試|แตะเดียวก็เริ่มทดสอบได้|Semua tes cukup satu ketukan|Mỗi bài kiểm tra chỉ cách một chạm
Get a tip for today’s weather|按今日天氣獲取貼士|รับเคล็ดลับตามอากาศวันนี้|Dapatkan tips sesuai cuaca hari ini|Nhận mẹo theo thời tiết hôm nay
Follow a routine made for you|跟隨你的專屬護膚程序|ทำตามขั้นตอนที่จัดให้คุณ|Ikuti rutinitas khusus Anda|Làm theo chu trình của riêng bạn
Discover the colours that suit you|發掘最襯你的色彩|ค้นพบสีที่เหมาะกับคุณ|Temukan warna yang cocok|Khám phá màu hợp với bạn
Your results always stand at the top|你的結果就在最上方|ผลของคุณอยู่ด้านบนเสมอ|Hasil Anda selalu ada di atas|Kết quả luôn ở trên cùng
`);

const next: Text = ['Next', '下一步', 'ถัดไป', 'Lanjut', 'Tiếp'];
const skip: Text = ['Skip', '略過', 'ข้าม', 'Lewati', 'Bỏ qua'];
const takeTour: Text = ['Take the tour', '開始導覽', 'ชมภาพรวม', 'Mulai tur', 'Xem hướng dẫn'];
const create: Text = ['Create my profile', '建立我的檔案', 'สร้างโปรไฟล์ของฉัน', 'Buat profil saya', 'Tạo hồ sơ của tôi'];
const gotIt: Text = ['Got it', '明白', 'เข้าใจแล้ว', 'Mengerti', 'Đã hiểu'];
const howItWorks: Text = ['How it works', '運作方式', 'วิธีการทำงาน', 'Cara kerja', 'Cách hoạt động'];

/** The three slides of the tutorial, then the five of the tour. */
export function tutorialSlides({ origin, text }: Call): TutorialSlideRecord[] {
  const pictures = `${origin}/medias/tour`;
  return [
    ...[0, 1, 2].map((at) => ({
      backgroundImage: `${pictures}/ground.svg`,
      overlayImage: `${pictures}/tutorial.svg?at=${at}`,
      title: text(tutorial[2 * at] as Text),
      context: text(tutorial[2 * at + 1] as Text),
      howItWorksButtonText: text(howItWorks),
      howItWorksButtonUrl: `${origin}/beauty-profile`,
      nextButtonText: text(at === 2 ? takeTour : next),
      skipButtonText: text(at === 2 ? create : skip),
    })),
    ...tour.map((caption, at) => ({
      backgroundImage: `${pictures}/tour.svg?${new URLSearchParams({ at: String(at), caption: text(caption) })}`,
      title: text(caption),
      nextButtonText: text(at === tour.length - 1 ? gotIt : next),
      skipButtonText: text(skip),
    })),
  ];
}

/** The web page behind "How it works". */
export const howItWorksPage = (say: (text: Text) => string) => ({
  title: howItWorks,
  body: tutorial.map((words, at) => (at % 2 ? `<p>${say(words)}</p>` : `<h2>${say(words)}</h2>`)).join(''),
});
