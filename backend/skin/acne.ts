import type { AcneFindings } from '@/records/skin-analysis';
import type { Call } from '../call';
import { asText } from '../shop/languages';
import { readTable } from '../shop/table';

/** Key, spots on the sample face, and "name / what it looks like" in five languages. */
const kinds = readTable(`
comedone|345,545 405,555 375,300|Blackheads / Blocked pores|黑頭 / 毛孔堵塞|สิวหัวดำ / รูขุมขนอุดตัน|Komedo / Pori tersumbat|Mụn đầu đen / Tắc lỗ chân lông
papule|255,585 490,610|Papules / Small red bumps|丘疹 / 紅色小粒|สิวตุ่มแดง / ตุ่มแดงเล็ก ๆ|Papula / Benjolan merah|Mụn sẩn / Nốt đỏ nhỏ
pustule|400,715|Pustules / With a white head|膿皰 / 帶白色膿頭|สิวหัวหนอง / มีหัวสีขาว|Pustula / Berisi nanah|Mụn mủ / Có đầu trắng
`).map(([keyName = '', spots = '', ...texts]) => ({ keyName, spots: spots.split(' '), texts }));

export const acneMessages = kinds.map(({ keyName, texts }) => [
  'GLOWSCAN_CONCERN',
  `ACNE_REPORT_TYPE_${keyName.toUpperCase()}`,
  ...texts.map((text) => text.replace(' / ', ` / /medias/skin/${keyName}.svg / `)),
]);

/** The request names no photo, so every face has the same spots. */
export const acneFindings = (call: Call): AcneFindings => ({
  kinds: kinds.map(({ keyName, spots, texts }) => ({
    keyName,
    label: `${call.text(asText(texts)).split(' / ')[0]} (${spots.length})`,
    iconUrl: `${call.origin}/medias/skin/${keyName}.svg`,
    pointerImageUrl: `${call.origin}/medias/skin/${keyName}.svg`,
  })),
  points: kinds.flatMap(({ keyName, spots }) =>
    spots.map((spot) => {
      const [x = 0, y = 0] = spot.split(',').map(Number);
      return { type: keyName, x, y };
    }),
  ),
});
