/*
 * Offers the choices of a beauty profile and keeps the ones a member has picked. Only ids are
 * saved, and chosenConcerns looks them up in a freshly built list, so the texts come in the
 * language of the present call. Since an id is a place in options, inserting or moving a row there
 * gives saved ids and meisChoice another meaning; new rows belong at the end.
 */
import type { BeautyProfileConcern } from '@/records/beauty-profile';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import { asText } from '../shop/languages';
import { readTable } from '../shop/table';
import { concerns } from './concerns';
import { hasEveryResult } from './tagging';

// Type, icon (may be empty), then the name in five languages. An option's id is its place, from 1.
const options = [
  ...concerns.map(({ code, name }) => ['SKIN_CONCERN', code, ...name]),
  ...readTable(`
SKIN_TYPE||Dry|乾性|ผิวแห้ง|Kering|Da khô
SKIN_TYPE||Normal|中性|ผิวธรรมดา|Normal|Da thường
SKIN_TYPE||Combination|混合性|ผิวผสม|Kombinasi|Da hỗn hợp
SKIN_TYPE||Oily|油性|ผิวมัน|Berminyak|Da dầu
SKIN_TYPE||Sensitive|敏感性|ผิวแพ้ง่าย|Sensitif|Da nhạy cảm
PRODUCT_EFFICACY|type|Hydrating|保濕|เติมความชุ่มชื้น|Melembapkan|Cấp ẩm
PRODUCT_EFFICACY|radiance|Brightening|亮白|ผิวกระจ่างใส|Mencerahkan|Làm sáng da
PRODUCT_EFFICACY|sensitivity|Soothing|舒緩|ปลอบประโลมผิว|Menenangkan|Làm dịu da
PRODUCT_EFFICACY|firmness|Anti-ageing|抗老|ชะลอวัย|Antipenuaan|Chống lão hóa
PRODUCT_EFFICACY|pores|Oil control|控油|ควบคุมความมัน|Mengontrol minyak|Kiềm dầu
MAKEUP_STYLE||Natural|自然|ธรรมชาติ|Natural|Tự nhiên
MAKEUP_STYLE||Dewy|水光|ฉ่ำวาว|Berkilau|Căng bóng
MAKEUP_STYLE||Matte|啞光|แมตต์|Matte|Lì mịn
MAKEUP_STYLE||Glamorous|華麗|หรูหรา|Glamor|Lộng lẫy
`),
];

/** Fine lines, pores, combination skin, hydrating, natural. */
const meisChoice = ['1', '4', '10', '13', '18'];

export const concernOptions = (call: Call): BeautyProfileConcern[] =>
  options.map(([type = '', icon, ...name], at) => ({
    id: String(at + 1),
    type,
    text: call.text(asText(name)),
    image: icon ? `${call.origin}/medias/skin/${icon}.svg` : null,
  }));

export function chosenConcerns(call: Call): BeautyProfileConcern[] {
  // A saved empty choice stays empty, as ?? passes over only a missing one. The default needs
  // hasEveryResult.
  const ids = call.shop.beautyConcerns.get(call.member?.uid ?? '') ?? (hasEveryResult(call) ? meisChoice : []);
  const all = concernOptions(call);
  return ids.flatMap((id) => all.find((option) => option.id === id) ?? []);
}

export function chooseConcerns(call: Call): BeautyProfileConcern[] {
  if (!call.member) throw new Refusal('E1001', 'Only members have concerns');
  const ids: string[] = [...new Set<unknown>(call.body.selected ?? [])].map(String);
  // Id "1" is options[0]. An id of 0, a word or a place past the end gives undefined, which
  // refuses the whole choice.
  const types = ids.map((id) => options[Number(id) - 1]?.[0]);
  if (types.includes(undefined)) throw new Refusal('E1002', 'Unknown concern');
  if (types.filter((type) => type === 'SKIN_TYPE').length > 1) throw new Refusal('E1002', 'More than one skin type');
  // Comes after the checks, so a refusal leaves the earlier choice in place.
  call.shop.beautyConcerns.set(call.member.uid, ids);
  return chosenConcerns(call);
}
