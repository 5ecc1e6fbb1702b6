import type { MarketId } from '@/config/markets';
import { asText, inLanguage, languagesOf } from '../shop/languages';
import { readTable } from '../shop/table';

// Record, field, then English, Chinese, Thai, Indonesian and Vietnamese. For all other fields the app has its own
// texts.
const fields = readTable(`
GLOWSCAN_LANDING|description|One selfie and four questions: see how your skin is doing, and get a routine made for it.|一張自拍加四條問題，即可了解肌膚狀態，獲得專屬護膚方案。|เซลฟี่หนึ่งรูปกับสี่คำถาม รู้สภาพผิวพร้อมขั้นตอนการดูแลเฉพาะคุณ|Satu selfie dan empat pertanyaan: ketahui kondisi kulit Anda dan dapatkan rutinitas yang pas.|Một ảnh selfie và bốn câu hỏi: biết tình trạng da và nhận chu trình dành riêng cho bạn.
GLOWSCAN_GUIDELINES|guidelinesSecondStep|Pull your hair\\nback|把頭髮向後束起|รวบผมไปด้านหลัง|Ikat rambut\\nke belakang|Vén tóc\\nra sau
GLOWSCAN_LOADER|loaderAnalysis|Measuring seven signs of your skin|正在檢測七項肌膚指標|กำลังวัดผิวของคุณทั้งเจ็ดด้าน|Mengukur tujuh aspek kulit Anda|Đang đo bảy chỉ số của làn da
`);

/** The texts that editors keep for one page, in all languages of the market, as a JSON text. */
export function contentRecord(key: string, market: MarketId): string {
  const own = fields.filter(([record]) => record === key);
  const details = languagesOf(market).map(({ isocode, plain }) => ({
    languageKey: isocode,
    ...Object.fromEntries(own.map(([, field, ...text]) => [field, inLanguage(asText(text), plain)])),
  }));
  return JSON.stringify({ details });
}
