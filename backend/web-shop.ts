import { Hono } from 'hono';
import { inLanguage, type LanguageCode, type Text } from './shop/languages';
import { products } from './shop/products';

const words = {
  shop: ['Our online shop', '網上商店', 'ร้านออนไลน์', 'Toko online', 'Cửa hàng trực tuyến'],
  article: [
    'Glow from the first day',
    '由第一天起散發光彩',
    'ผิวโกลว์ตั้งแต่วันแรก',
    'Bersinar sejak hari pertama',
    'Rạng rỡ từ ngày đầu',
  ],
  articleText: [
    'Cleanse gently, add moisture while your skin is still damp, and never leave home without sun care. These are the products our beauty advisers reach for.',
    '溫和潔面，趁肌膚仍濕潤時補水，出門前記得塗上防曬。以下是美容顧問的心水之選。',
    'ล้างหน้าอย่างอ่อนโยน เติมความชุ่มชื้นขณะผิวยังหมาด และทากันแดดทุกครั้งก่อนออกจากบ้าน นี่คือสิ่งที่ที่ปรึกษาความงามของเราเลือกใช้',
    'Bersihkan wajah dengan lembut, beri kelembapan saat kulit masih basah, dan selalu pakai tabir surya. Inilah pilihan konsultan kecantikan kami.',
    'Làm sạch nhẹ nhàng, dưỡng ẩm khi da còn ướt và luôn thoa kem chống nắng. Đây là lựa chọn của các chuyên viên làm đẹp.',
  ],
  offers: [
    'See all offers in the app',
    '在應用程式查看所有優惠',
    'ดูโปรทั้งหมดในแอป',
    'Lihat semua promo di aplikasi',
    'Xem mọi ưu đãi trong ứng dụng',
  ],
  call: [
    'Call our customer service',
    '致電客戶服務',
    'โทรหาฝ่ายบริการลูกค้า',
    'Hubungi layanan pelanggan',
    'Gọi dịch vụ khách hàng',
  ],
  questions: ['Frequently asked questions', '常見問題', 'คำถามที่พบบ่อย', 'Pertanyaan umum', 'Câu hỏi thường gặp'],
  receipt: ['Your digital receipt', '你的電子收據', 'ใบเสร็จดิจิทัลของคุณ', 'Struk digital Anda', 'Hóa đơn điện tử của bạn'],
  download: ['Download as PDF', '下載 PDF', 'ดาวน์โหลด PDF', 'Unduh PDF', 'Tải PDF'],
  choose: ['Choose a convenience store', '選擇便利店', 'เลือกร้านสะดวกซื้อ', 'Pilih minimarket', 'Chọn cửa hàng tiện lợi'],
  chosen: [
    'Thank you. Back to your order.',
    '謝謝，正返回訂單。',
    'ขอบคุณ กำลังกลับไปที่คำสั่งซื้อ',
    'Terima kasih. Kembali ke pesanan.',
    'Cảm ơn bạn. Đang trở lại đơn hàng.',
  ],
} satisfies Record<string, Text>;

const style = `body{margin:0;padding:20px;font:16px/1.5 Rubik,system-ui,sans-serif;color:#222}
h1{margin:0 0 12px;font-size:22px;line-height:1.3}ul{margin:20px 0;padding:0;list-style:none}
li{border-top:1px solid #e6e6e6}a{display:block;padding:14px 0;color:#00797a;text-decoration:none}
a.button{margin:20px 0;padding:12px;border-radius:22px;background:#222;color:#fff;text-align:center}`;

function languageOf(header = ''): LanguageCode {
  const tag = header.toLowerCase();
  if (tag.startsWith('zh')) return /cn|hans/.test(tag.split(',')[0] ?? '') ? 'zh_CN' : 'zh_HK';
  return (['th', 'id', 'vi'] as const).find((language) => tag.startsWith(language)) ?? 'en';
}

/** One page with one line of text: enough for every reader of documents. */
function receiptPdf(number: string): string {
  const text = `BT /F1 18 Tf 60 760 Td (Receipt ${number.replace(/[^\w-]/g, '')}) Tj ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, at) => {
    const place = file.length;
    file += `${at + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  return `${file}${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}

/** The pages of the web shop that the app shows in its web view. */
export const webShop = new Hono();

type Show = (say: (text: Text) => string, param: string) => { title: Text; body: string };

const link = (address: string, text: string, kind = '') => `<a href="${address}"${kind}>${text}</a>`;
const list = (links: string[]) => `<ul>${links.map((one) => `<li>${one}</li>`).join('')}</ul>`;

const pages: Record<string, Show> = {
  '/blog/:id': (say) => ({
    title: words.article,
    body: `<p>${say(words.articleText)}</p>${list([
      ...products.slice(0, 3).map(({ code, name }) => link(`/p/${code}`, say(name))),
      link('tolvary://GRABCOUPON', say(words.offers)),
      link('tel:+85221234567', say(words.call)),
    ])}`,
  }),
  '/faq': (say) => ({ title: words.questions, body: list([link('/blog/1', say(words.article))]) }),
  '/receipts/:id': (say, id) => ({
    title: words.receipt,
    body: link(`/receipts/DownloadAllImage?number=${encodeURIComponent(id)}`, say(words.download), ' class="button"'),
  }),
  '/convenience-stores': () => ({
    title: words.choose,
    body: list(
      ['Harbour Road 18', 'Garden Street 5'].map((name, at) =>
        link(`/storePickUp?name=${encodeURIComponent(name)}&addr=&cvsspot=CVS00${at + 1}`, name),
      ),
    ),
  }),
  '/storePickUp': () => ({ title: words.chosen, body: '' }),
};

function draw(show: Show, param: string, acceptLanguage?: string): string {
  const language = languageOf(acceptLanguage);
  const say = (text: Text) => inLanguage(text, language);
  const { title, body } = show(say, param);
  const head = `<meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${say(title)}</title>`;
  return `<!DOCTYPE html><html lang="${language.replace('_', '-')}">${head}<style>${style}</style><h1>${say(title)}</h1>${body}`;
}

webShop.get('/receipts/DownloadAllImage', (c) =>
  c.body(receiptPdf(c.req.query('number') ?? ''), 200, { 'Content-Type': 'application/pdf' }),
);
for (const [path, show] of Object.entries(pages)) {
  webShop.get(path, (c) => c.html(draw(show, c.req.param('id') ?? '', c.req.header('Accept-Language'))));
}
// Any other page that a frame asks for: the app must not open inside itself.
webShop.get('*', (c, next) => {
  const isPage = c.req.header('Sec-Fetch-Dest') === 'iframe' && !/\.\w+$/.test(c.req.path);
  if (!isPage) return next();
  return Promise.resolve(c.html(draw(() => ({ title: words.shop, body: '' }), '', c.req.header('Accept-Language'))));
});
