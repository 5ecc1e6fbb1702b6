import { type LanguageCode, simplify } from './languages';
import { readTable } from './table';

// Districts, regions and the streets of stores in the local language, by their English names.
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
Pathum Wan|ปทุมวัน
Wang Mai|วังใหม่
Phaya Thai|พญาไท
Sam Sen Nai|สามเสนใน
Khlong Tan Nuea|คลองตันเหนือ
Phra Khanong Nuea|พระโขนงเหนือ
Chorakhe Bua|จรเข้บัว
Chom Phon|จอมพล
Si Phum|ศรีภูมิ
Suthep|สุเทพ
Patong|ป่าตอง
Kamala|กมลา
Ho Chi Minh City|TP. Hồ Chí Minh
Ha Noi|Hà Nội
Da Nang|Đà Nẵng
District 1|Quận 1
District 3|Quận 3
District 7|Quận 7
Hoan Kiem|Hoàn Kiếm
Cau Giay|Cầu Giấy
Hai Chau|Hải Châu
18 Paterson Walk|柏德徑18號
6 Wellington Lane|威靈里6號
72 Argyle Corner|雅佳街72號
30 Harbour Arcade|海港廊30號
Shop 212, Riverside Plaza|河畔廣場212號舖
Shop 15, Mill Court|紗廠坊15號舖
141 Tram Side|電車徑141號
Shop 3, Sugar Wharf|糖廠碼頭3號舖
Shop 118, Bayside Mall|海灣商場118號舖
55 Fabric Row|布匹街55號
Shop 27, Lotus Court|蓮花坊27號舖
Shop 2088, Castle Plaza|城堡廣場2088號舖
9 Senate Arcade|議事廊9號
Shop 6, Village Court|村落坊6號舖
Locker wall, 8 Garden Corner|花園街角8號智能櫃
Locker wall, 20 Market Lane|街市里20號智能櫃
Locker wall, Station Bridge|車站天橋智能櫃
12 Songzhi Lane|松智巷12號
88 Nanjing Arcade|南京商場88號
5 Station Court|站前廣場5號
41 Gongyi Walk|公益街41號
203 Fuxing Corner|復興街203號
16 Temple Lane|廟前巷16號
77 River Walk|河濱街77號
30 Songren Lane|松仁巷30號
18 Wenhua Walk|文化街18號
7 Linsen Corner|林森街7號
52 Harbour Lane|海港巷52號
Floor 2, Siam Walk|ชั้น 2 สยามวอล์ค
14 Phahon Yothin Court|14 พหลโยธินคอร์ท
Floor 1, Nimman Court|ชั้น 1 นิมมานคอร์ท
88 Sukhumvit Corner|88 สุขุมวิทคอร์เนอร์
Floor G, Union Court|ชั้น G ยูเนี่ยนคอร์ท
Floor 1, Andaman Plaza|ชั้น 1 อันดามันพลาซ่า
24 Dong Khoi Court|24 Đồng Khởi
Floor 1, Crescent Walk|Tầng 1, Crescent Walk
9 Trang Tien Arcade|9 Tràng Tiền
Floor 1, Xuan Thuy Court|Tầng 1, 5 Xuân Thủy
115 Vo Van Tan Corner|115 Võ Văn Tần
52 Han River Walk|52 Ven Sông Hàn
`).map(([english = '', name = '']) => [english, name]),
);

/** A place's name in this language. */
export function placeName(place: string, language: LanguageCode): string {
  if (language === 'en' || language === 'id') return place;
  const name = local.get(place) ?? place;
  return language === 'zh_CN' ? simplify(name) : name;
}

/** Whether a text is the place's name in any language; an empty text matches any. */
export const isPlace = (place: string, text: string | undefined): boolean =>
  !text || [place, local.get(place), placeName(place, 'zh_CN')].includes(text);
