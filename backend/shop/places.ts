import type { LanguageCode } from './languages';
import { readTable } from './table';

// Names of districts and regions as people there write them, by their English names.
const local = new Map(
  readTable(`
Hong Kong Island|香港島
Kowloon|九龍
New Territories|新界
Macau|澳門
Causeway Bay|銅鑼灣
Central|中環
Wan Chai|灣仔
Quarry Bay|鰂魚涌
Mong Kok|旺角
Tsim Sha Tsui|尖沙咀
Kwun Tong|觀塘
Sham Shui Po|深水埗
Sha Tin|沙田
Tsuen Wan|荃灣
Yuen Long|元朗
Tuen Mun|屯門
Macau Peninsula|澳門半島
Taipa|氹仔
Taipei City|台北市
New Taipei City|新北市
Taichung City|台中市
Tainan City|台南市
Kaohsiung City|高雄市
Xinyi|信義區
Zhongshan|中山區
Da'an|大安區
Banqiao|板橋區
West District|西區
West Central|中西區
Qianjin|前金區
Bangkok|กรุงเทพมหานคร
Chiang Mai|เชียงใหม่
Phuket|ภูเก็ต
Siam|สยาม
Ari|อารีย์
Thong Lo|ทองหล่อ
Lat Phrao|ลาดพร้าว
Mueang|เมือง
Kathu|กะทู้
Ho Chi Minh City|TP. Hồ Chí Minh
Ha Noi|Hà Nội
Da Nang|Đà Nẵng
District 1|Quận 1
District 3|Quận 3
District 7|Quận 7
Hoan Kiem|Hoàn Kiếm
Cau Giay|Cầu Giấy
Hai Chau|Hải Châu
`).map(([english = '', name = '']) => [english, name]),
);

/** A place's name for a reader of this language. */
export const placeName = (place: string, language: LanguageCode): string =>
  language === 'en' || language === 'id' ? place : (local.get(place) ?? place);

/** Whether a text names the place, in either language; no text names any. */
export const isPlace = (place: string, text: string | undefined): boolean =>
  !text || text === place || text === local.get(place);
