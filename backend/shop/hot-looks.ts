import type { Call } from '../call';
import { asText } from './languages';
import { readTable } from './table';

// Name in five languages, then the shades of lips, lids, cheeks and liner.
export const hotLooks = readTable(`
Cherry Night|櫻桃之夜|เชอร์รีไนต์|Malam Ceri|Đêm anh đào|#C8324A|#7B6D8D|#E98BA0|#26201E
Peach Morning|蜜桃晨光|พีชยามเช้า|Pagi Persik|Sớm đào|#D98873|#B98563|#F2A7A0|#5A3B2B
Rose Garden|玫瑰花園|สวนกุหลาบ|Taman Mawar|Vườn hồng|#B5545A|#B77C8C|#E98BA0|#5A3B2B
Mulled Wine|微醺酒紅|ไวน์แดง|Anggur Merah|Vang đỏ|#8C2F39|#B77C8C|#D9797E|#26201E
Desert Sun|沙漠暖陽|แดดทะเลทราย|Mentari Gurun|Nắng sa mạc|#A8614B|#B98563|#D9797E|#5A3B2B
Summer Melon|盛夏西瓜|แตงโมหน้าร้อน|Semangka Segar|Dưa hấu hè|#E0566B|#B98563|#F2A7A0|#26201E
`).map((row, at) => {
  const [lipstick = '', eyeshadow = '', blush = '', eyeliner = ''] = row.slice(5);
  return {
    id: String(at + 1),
    name: asText(row.slice(0, 5)),
    shades: { lipstick, eyeshadow, blush, eyeliner },
  };
});

export const hotLookList = (call: Call) =>
  hotLooks.map(({ id, name }) => ({
    lookId: id,
    lookName: call.text(name),
    thumbnail: `${call.origin}/medias/looks/${id}.svg`,
  }));
