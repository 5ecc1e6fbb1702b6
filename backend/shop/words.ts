import type { Call } from '../call';
import { asText, type Text } from './languages';
import { readTable } from './table';

/** The differences between the products of one kind: an ingredient or character, and its effect. */
export interface Flavour {
  words: Text[];
  /** Colours of the label and the pack. */
  colours: readonly [string, string];
}

const read = (text: string) =>
  readTable(text).map(([colours = '', ...name]) => ({ colours: colours.split(' '), text: asText(name) }));

// Colour of the pack and of its label, then English, Chinese, Thai, Indonesian, Vietnamese.
const ingredients = read(`
DCEBDD 3F7D58|Green Tea|綠茶|ชาเขียว|Teh Hijau|trà xanh
FBE3D6 D9714E|Peach|蜜桃|พีช|Persik|đào
E4ECF7 4A6FA5|Hyaluronic|透明質酸|ไฮยาลูรอนิก|Hialuronat|hyaluronic
FFF0C9 D18F1C|Yuzu|柚子|ส้มยูซุ|Yuzu|quýt yuzu
EFE4F4 8A5FA8|Lavender|薰衣草|ลาเวนเดอร์|Lavender|oải hương
F9DDE4 C25672|Rose|玫瑰|กุหลาบ|Mawar|hoa hồng
E8F2E3 6C9A3B|Centella|積雪草|ใบบัวบก|Centella|rau má
F6EBDD A9794B|Oat|燕麥|ข้าวโอ๊ต|Oat|yến mạch
DDF0F0 2F8C8C|Sea Mineral|海洋礦物|แร่ธาตุทะเล|Mineral Laut|khoáng biển
FDEBD0 C77D2E|Honey|蜂蜜|น้ำผึ้ง|Madu|mật ong
F0F3D8 8B9A2E|Aloe|蘆薈|ว่านหางจระเข้|Lidah Buaya|lô hội
F3E3DA 8F5B4A|Camellia|山茶花|คามิเลีย|Kamelia|hoa trà
`);

const effects = read(`
-|Soothing|舒緩|ปลอบประโลมผิว|Menenangkan|làm dịu
-|Hydrating|保濕|เติมความชุ่มชื้น|Melembapkan|cấp ẩm
-|Brightening|亮白|ผิวกระจ่างใส|Mencerahkan|sáng da
-|Firming|緊緻|กระชับผิว|Mengencangkan|săn chắc
-|Balancing|平衡|ปรับสมดุล|Menyeimbangkan|cân bằng
`);

const hairEffects = read(`
-|Repair|修護|ฟื้นบำรุง|Memulihkan|phục hồi
-|Volume|豐盈|เพิ่มวอลลุ่ม|Bervolume|bồng bềnh
-|Smooth|柔順|ผมนุ่มลื่น|Menghaluskan|suôn mượt
-|Shine|亮澤|ผมเงางาม|Berkilau|bóng mượt
`);

const finishes = read(`
F8E1E4 B8476B|Velvet|絲絨|เวลเวท|Velvet|nhung
FBEBDD C98B5E|Dewy|水光|ฉ่ำวาว|Dewy|căng bóng
E9E2EE 6F5A86|Matte|啞光|แมตต์|Matte|lì
FCE8EC D4607C|Petal|花瓣|กลีบดอกไม้|Petal|cánh hoa
EDE4DC 7A5C49|Soft Blur|柔焦|ซอฟต์เบลอ|Soft Blur|mịn mờ
F3DDE6 A64D79|Satin|緞光|ซาติน|Satin|satin
`);

const plain = read(`
E3EEF6 3A6EA5|Daily|每日|สูตรประจำวัน|Harian|hằng ngày
E6F3E6 3E8E5A|Gentle|溫和|สูตรอ่อนโยน|Lembut|dịu nhẹ
FDF0DA D28A2D|Extra|加強|เอ็กซ์ตร้า|Ekstra|tăng cường
F1E6F2 93569B|Pure|純淨|เพียว|Murni|tinh khiết
DDEFF0 2D8A92|Fresh|清新|เฟรช|Segar|tươi mát
ECEFE0 6E7F3A|Natural|天然|ธรรมชาติ|Alami|thiên nhiên
`);

const smart = read(`
ECE9F5 6454A8|Compact|輕巧|ขนาดพกพา|Ringkas|nhỏ gọn
E7EEF2 3D5A6C|Pro|專業|โปร|Pro|Pro
FBE6E9 C2566C|Travel|旅行裝|สำหรับเดินทาง|Travel|du lịch
`);

const scents = read(`
F7E3E8 B9506E|Peony|牡丹|พีโอนี|Peoni|mẫu đơn
E5EFE6 4E7F5C|White Tea|白茶|ชาขาว|Teh Putih|trà trắng
FFF1D6 C98A2B|Neroli|橙花|ดอกส้ม|Neroli|hoa cam
E8E4F2 695A9B|Iris|鳶尾花|ไอริส|Iris|diên vĩ
`);

type Words = ReturnType<typeof read>;
const sets: Record<string, Words[]> = {
  skincare: [ingredients, effects],
  makeup: [finishes],
  hair: [ingredients, hairEffects],
  body: [ingredients],
  fragrance: [scents],
  devices: [smart],
};

/** A word on its own, as the name of a tag: Vietnamese writes it small within a product's name. */
export function tagName({ text }: Pick<Call, 'text'>, word: Text): string {
  const name = text(word);
  return name.charAt(0).toUpperCase() + name.slice(1);
}

/**
 * The words for a product of a department; neighbours get different ones, as long as no second list's length is a
 * multiple of three.
 */
export function flavourOf(department: string, seed: number): Flavour {
  const lists = sets[department] ?? [plain];
  const chosen = lists
    .map((list, at) => list[(seed * (at ? 3 : 5) + at) % list.length])
    .filter((one) => one !== undefined);
  const [pack = 'E8E8EE', label = '5B5B7A'] = chosen[0]?.colours ?? [];
  return { words: chosen.map(({ text }) => text), colours: [`#${pack}`, `#${label}`] };
}
