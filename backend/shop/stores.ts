import { inLanguage, type LanguageCode } from './languages';
import { type MarketId, markets } from './markets';
import { placeName } from './places';
import { readTable } from './table';

export interface Store {
  market: MarketId;
  /** Its number; stores are also asked for by name. */
  code: string;
  /** Lockers and convenience stores belong to partners; the stores in Macau only hand over orders from Hong Kong. */
  kind: 'store' | 'locker' | 'macau' | 'convenience';
  name: string;
  region: string;
  district: string;
  address: string;
  postalCode: string;
  latitude: number;
  longitude: number;
  services: string[];
  /** Full hours; a pharmacy opens an hour later. */
  opens: number;
  closes: number;
}

// Number, district, region, street, postal code, position, services, hours, what it is if not a store, and a partner's
// name. The districts make the market's addresses.
const tables: Record<MarketId, string> = {
  tvyhk: `
1001|Causeway Bay|Hong Kong Island|18 Paterson Walk||22.2803 114.1849|P B C|10-23
1002|Central|Hong Kong Island|6 Wellington Lane||22.2819 114.1556|B C|8-21
1003|Mong Kok|Kowloon|72 Argyle Corner||22.3193 114.1694|P B C|10-23
1004|Tsim Sha Tsui|Kowloon|30 Harbour Arcade||22.2976 114.1722|B|10-22
1005|Sha Tin|New Territories|Shop 212, Riverside Plaza||22.3813 114.1880|P C|10-22
1006|Tsuen Wan|New Territories|Shop 15, Mill Court||22.3710 114.1140|B|10-22
1007|Wan Chai|Hong Kong Island|141 Tram Side||22.2770 114.1730|P C|9-22
1008|Quarry Bay|Hong Kong Island|Shop 3, Sugar Wharf||22.2880 114.2130|C|8-21
1009|Kwun Tong|Kowloon|Shop 118, Bayside Mall||22.3120 114.2250|P B|10-22
1010|Sham Shui Po|Kowloon|55 Fabric Row||22.3300 114.1620|C|9-22
1011|Yuen Long|New Territories|Shop 27, Lotus Court||22.4450 114.0300|P B C|10-22
1012|Tuen Mun|New Territories|Shop 2088, Castle Plaza||22.3910 113.9770|B C|10-22
1091|Macau Peninsula|Macau|9 Senate Arcade||22.1940 113.5400|B|10-22|macau
1092|Taipa|Macau|Shop 6, Village Court||22.1540 113.5590|P B|10-22|macau
1301|Mong Kok|Kowloon|Locker wall, 8 Garden Corner||22.3180 114.1710||0-24|locker
1302|Wan Chai|Hong Kong Island|Locker wall, 20 Market Lane||22.2765 114.1750||0-24|locker
1303|Sha Tin|New Territories|Locker wall, Station Bridge||22.3830 114.1890||0-24|locker
`,
  tvytw: `
2001|Xinyi|Taipei City|12 Songzhi Lane|110|25.0360 121.5670|P B|10-22
2002|Zhongshan|Taipei City|88 Nanjing Arcade|104|25.0520 121.5200|B C|10-22
2003|Banqiao|New Taipei City|5 Station Court|220|25.0140 121.4630|P|9-22
2004|West District|Taichung City|41 Gongyi Walk|403|24.1500 120.6630|B|10-22
2005|Da'an|Taipei City|203 Fuxing Corner|106|25.0410 121.5430|P B C|9-23
2006|West Central|Tainan City|16 Temple Lane|700|22.9920 120.2030|P|10-22
2007|Qianjin|Kaohsiung City|77 River Walk|801|22.6260 120.2960|B C|10-22
2501|Xinyi|Taipei City|30 Songren Lane|110|25.0380 121.5680||0-24|convenience|Corner Mart
2502|Banqiao|New Taipei City|18 Wenhua Walk|220|25.0170 121.4650||0-24|convenience|Corner Mart
2601|Zhongshan|Taipei City|7 Linsen Corner|104|25.0540 121.5250||0-24|convenience|Sunny Stop
2602|Qianjin|Kaohsiung City|52 Harbour Lane|801|22.6280 120.2940||0-24|convenience|Sunny Stop
`,
  tvysg: `
3001|Orchard|Central|#B1-22 Orchard Walk|238801|1.3040 103.8320|P B C|10-22
3002|Tampines|East|#02-15 Tampines Court|529510|1.3530 103.9450|P|10-22
3003|Jurong East|West|#01-08 Lakeside Point|609731|1.3330 103.7430|B C|10-22
3004|Bishan|Central|#01-31 Junction Court|579837|1.3510 103.8480|P C|10-22
3005|Woodlands|North|#02-40 Causeway Point Walk|738099|1.4360 103.7860|B|10-22
3006|HarbourFront|Central|#B2-07 Ferry Arcade|098585|1.2650 103.8220|B C|10-22
`,
  tvymy: `
4001|Bukit Bintang|Kuala Lumpur|LG-12, Bintang Arcade|55100|3.1490 101.7130|P B C|10-22
4002|Petaling Jaya|Selangor|F-20, Utara Court|47800|3.1500 101.6150|P B|10-22
4003|George Town|Penang|G-05, Harbour Plaza|10050|5.4370 100.3100|B|10-22
4004|Cheras|Kuala Lumpur|L1-33, Leisure Court|56000|3.0900 101.7400|P|10-22
4005|Johor Bahru|Johor|G-18, Straits Square|80000|1.4620 103.7640|B C|10-22
4006|Kota Kinabalu|Sabah|1-09, Sunset Arcade|88000|5.9780 116.0720|P|10-21
`,
  tvyth: `
5001|Siam|Bangkok|Floor 2, Siam Walk|10330|13.7460 100.5340|P B C|10-22
5002|Ari|Bangkok|14 Phahon Yothin Court|10400|13.7790 100.5440|B|9-21
5003|Mueang|Chiang Mai|Floor 1, Nimman Court|50200|18.7960 98.9680|P|11-21
5004|Thong Lo|Bangkok|88 Sukhumvit Corner|10110|13.7240 100.5790|P B|10-22
5005|Lat Phrao|Bangkok|Floor G, Union Court|10900|13.8160 100.5610|C|10-22
5006|Kathu|Phuket|Floor 1, Andaman Plaza|83120|7.8910 98.3680|P B|10-22
`,
  tvyph: `
6001|Makati|Metro Manila|Level 2, Ayala Walk|1224|14.5510 121.0240|P B C|10-21
6002|Quezon City|Metro Manila|Level 1, North Court|1105|14.6560 121.0300|P B|10-21
6003|Cebu City|Cebu|Level 3, Mango Arcade|6000|10.3170 123.9050|B|10-21
6004|Taguig|Metro Manila|Level 1, High Street Court|1634|14.5510 121.0500|P C|10-22
6005|Pasig|Metro Manila|Level 2, Ortigas Plaza|1605|14.5870 121.0600|B|10-21
6006|Davao City|Davao del Sur|Ground Floor, Durian Court|8000|7.0640 125.6080|P|10-21
`,
  tvyid: `
7001|Menteng|Jakarta|Lantai 1, Menteng Court|10310|-6.1950 106.8320|P B C|10-22
7002|Kebayoran|Jakarta|Lantai 2, Senayan Walk|12190|-6.2270 106.7990|B|10-22
7003|Sukajadi|Bandung|Lantai 1, Paris Arcade|40162|-6.8890 107.5960|P|10-22
7004|Kelapa Gading|Jakarta|Lantai 1, Gading Plaza|14240|-6.1570 106.9080|P C|10-22
7005|Gubeng|Surabaya|Lantai 2, Gubeng Court|60281|-7.2720 112.7500|B C|10-22
7006|Kuta|Bali|Lantai 1, Sunset Court|80361|-8.7180 115.1740|B|10-23
`,
  tvyvn: `
8001|District 1|Ho Chi Minh City|24 Dong Khoi Court|700000|10.7770 106.7030|P B C|9-22
8002|District 7|Ho Chi Minh City|Floor 1, Crescent Walk|700000|10.7290 106.7210|B|9-22
8003|Hoan Kiem|Ha Noi|9 Trang Tien Arcade|100000|21.0250 105.8530|P|9-22
8004|District 3|Ho Chi Minh City|115 Vo Van Tan Corner|700000|10.7760 106.6900|P C|9-22
8005|Cau Giay|Ha Noi|Floor 1, Xuan Thuy Court|100000|21.0370 105.7830|B|9-22
8006|Hai Chau|Da Nang|52 Han River Walk|550000|16.0680 108.2230|P B|9-22
`,
};

function storeOf(
  market: MarketId,
  [code = '', district = '', region = '', address = '', postalCode = '', position = '', ...more]: string[],
): Store {
  const [latitude = 0, longitude = 0] = position.split(' ').map(Number);
  const [services = '', hours = '', kind, chain = 'Tolvary'] = more;
  const [opens = 10, closes = 22] = hours.split('-').map(Number);
  return {
    market,
    code,
    kind: (kind ?? 'store') as Store['kind'],
    name: `${chain} ${kind === 'locker' ? 'Locker ' : ''}${district}`,
    region,
    district,
    address,
    postalCode,
    latitude,
    longitude,
    services: services.split(' ').filter(Boolean),
    opens,
    closes,
  };
}

const stores = Object.entries(tables).flatMap(([market, table]) =>
  readTable(table).map((row) => storeOf(market as MarketId, row)),
);

/** By number or by name, depending on the call. */
export const findStore = (market: MarketId, nameOrCode: string | undefined): Store | undefined =>
  stores.find((store) => store.market === market && (store.code === nameOrCode || store.name === nameOrCode));

export const storesOf = (market: MarketId, kind: Store['kind'] = 'store') =>
  stores.filter((store) => store.market === market && store.kind === kind);

export const phoneOf = ({ market, code }: Store): string => `+${markets[market].dialCode} 5550 ${code}`;

/** What its customers call it. */
export function shownName({ name, district, kind }: Store, language: LanguageCode): string {
  const place = placeName(district, language);
  if (kind !== 'locker') return name.replace(district, () => place);
  const [en, zh] = [`Tolvary Locker ${place}`, `Tolvary ${place}智能櫃`];
  return inLanguage([en, zh, en, en, en], language);
}
