import { Hono } from 'hono';
import { inLanguage, type LanguageCode, languageNames, type Text } from '../shop/languages';
import { framed } from './page-frame';

/** The doctor's prescription is always the same. */
const items = [{ id: '403600', qty: 1 }];

const words = {
  doctor: [
    'Dr Tan, family doctor',
    '陳醫生，家庭醫生',
    'พญ.ตัน แพทย์ประจำครอบครัว',
    'dr. Tan, dokter umum',
    'BS. Tân, bác sĩ gia đình',
  ],
  waiting: ['Your doctor is ready', '醫生已準備好', 'แพทย์พร้อมแล้ว', 'Dokter Anda sudah siap', 'Bác sĩ đã sẵn sàng'],
  start: ['Meet the doctor', '見醫生', 'พบแพทย์', 'Temui dokter', 'Gặp bác sĩ'],
  cancel: ['Cancel my request', '取消預約', 'ยกเลิกคำขอ', 'Batalkan permintaan', 'Hủy yêu cầu'],
  advice: [
    'That sounds like a strained muscle. Rest it for a few days; I can prescribe a patch for the pain.',
    '聽起來是肌肉拉傷。請休息幾天，我可以處方止痛貼。',
    'น่าจะเป็นกล้ามเนื้อตึง พักสักสองสามวัน หมอสั่งแผ่นแปะแก้ปวดให้ได้ค่ะ',
    'Sepertinya otot Anda tegang. Istirahatlah beberapa hari; saya bisa meresepkan koyo pereda nyeri.',
    'Có vẻ bạn bị căng cơ. Hãy nghỉ vài ngày; tôi có thể kê miếng dán giảm đau.',
  ],
  take: ['Take the prescription', '領取處方', 'รับใบสั่งยา', 'Ambil resep', 'Nhận đơn thuốc'],
  decline: ['End without medicine', '結束，不需藥物', 'จบโดยไม่รับยา', 'Selesai tanpa obat', 'Kết thúc, không lấy thuốc'],
  dose: [
    'Pain relief patch, 1 pack. One patch a day, for up to five days.',
    '止痛貼1包。每日一片，最多五天。',
    'แผ่นแปะแก้ปวด 1 ซอง วันละ 1 แผ่น ไม่เกิน 5 วัน',
    'Koyo pereda nyeri, 1 bungkus. Satu lembar sehari, paling lama lima hari.',
    'Miếng dán giảm đau, 1 gói. Mỗi ngày một miếng, tối đa năm ngày.',
  ],
} satisfies Record<string, Text>;

type Say = (key: keyof typeof words) => string;

function page(wanted = '', content: (say: Say) => string): string {
  const language = (Object.hasOwn(languageNames, wanted) ? wanted : 'en') as LanguageCode;
  const say: Say = (key) => inLanguage(words[key], language);
  const body = `<style>[hidden]{display:none}</style>${content(say)}`;
  return framed({ language, provider: 'Vaz2Uz', tint: '#2B5FB8', summary: `<p>${say('doctor')}</p>`, body });
}

/** Codes come from the address bar and are inserted into the page. */
const plain = (text = '') => text.replace(/[^\w-]/g, '');

const finish = (message: object) =>
  `/consultation/prescription?json=%27${encodeURIComponent(JSON.stringify(message))}%27`;

/** The consultation partner's pages. Their links are signals, which the app reads and does not follow. */
export const consultationPages = new Hono()
  .get('/', (c) => {
    const pno = `EP-${plain(c.req.query('session'))}`;
    const content = (say: Say) => `<main id="lobby"><h2>${say('waiting')}</h2>
<a class="button" href="/consultation/start-consultation" onclick="lobby.hidden=true;room.hidden=false">${say('start')}</a>
<a class="button quiet" href="/consultation/request-cancelled">${say('cancel')}</a></main>
<main id="room" hidden><p>${say('advice')}</p>
<a class="button" href="${finish({ result: 1, pno, items })}">${say('take')}</a>
<a class="button quiet" href="${finish({ result: -1 })}">${say('decline')}</a></main>`;
    return c.html(page(c.req.query('lang'), content));
  })
  .get('/prescription', (c) =>
    c.html(
      page(c.req.query('lang'), (say) => `<main><h2>${plain(c.req.query('code'))}</h2><p>${say('dose')}</p></main>`),
    ),
  );
