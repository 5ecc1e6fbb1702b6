import type { MarketId } from './markets';
import { readTable } from './table';

export interface Store {
  market: MarketId;
  /** Its number; stores are also asked for by name. */
  code: string;
  name: string;
  region: string;
  district: string;
  address: string;
  postalCode: string;
  latitude: number;
  longitude: number;
  services: string[];
}

// Market, number, district, region, street, postal code, position, services.
const rows = readTable(`
tvyhk|1001|Causeway Bay|Hong Kong Island|18 Paterson Walk||22.2803 114.1849|P B C
tvyhk|1002|Central|Hong Kong Island|6 Wellington Lane||22.2819 114.1556|B C
tvyhk|1003|Mong Kok|Kowloon|72 Argyle Corner||22.3193 114.1694|P B C
tvyhk|1004|Tsim Sha Tsui|Kowloon|30 Harbour Arcade||22.2976 114.1722|B
tvyhk|1005|Sha Tin|New Territories|Shop 212, Riverside Plaza||22.3813 114.1880|P C
tvyhk|1006|Tsuen Wan|New Territories|Shop 15, Mill Court||22.3710 114.1140|B
tvytw|2001|Xinyi|Taipei City|12 Songzhi Lane|110|25.0360 121.5670|P B
tvytw|2002|Zhongshan|Taipei City|88 Nanjing Arcade|104|25.0520 121.5200|B C
tvytw|2003|Banqiao|New Taipei City|5 Station Court|220|25.0140 121.4630|P
tvytw|2004|West District|Taichung City|41 Gongyi Walk|403|24.1500 120.6630|B
tvysg|3001|Orchard|Central|#B1-22 Orchard Walk|238801|1.3040 103.8320|P B C
tvysg|3002|Tampines|East|#02-15 Tampines Court|529510|1.3530 103.9450|P
tvysg|3003|Jurong East|West|#01-08 Lakeside Point|609731|1.3330 103.7430|B C
tvymy|4001|Bukit Bintang|Kuala Lumpur|LG-12, Bintang Arcade|55100|3.1490 101.7130|P B C
tvymy|4002|Petaling Jaya|Selangor|F-20, Utara Court|47800|3.1500 101.6150|P B
tvymy|4003|George Town|Penang|G-05, Harbour Plaza|10050|5.4370 100.3100|B
tvyth|5001|Siam|Bangkok|Floor 2, Siam Walk|10330|13.7460 100.5340|P B C
tvyth|5002|Ari|Bangkok|14 Phahon Yothin Court|10400|13.7790 100.5440|B
tvyth|5003|Mueang|Chiang Mai|Floor 1, Nimman Court|50200|18.7960 98.9680|P
tvyph|6001|Makati|Metro Manila|Level 2, Ayala Walk|1224|14.5510 121.0240|P B C
tvyph|6002|Quezon City|Metro Manila|Level 1, North Court|1105|14.6560 121.0300|P B
tvyph|6003|Cebu City|Cebu|Level 3, Mango Arcade|6000|10.3170 123.9050|B
tvyid|7001|Menteng|Jakarta|Lantai 1, Menteng Court|10310|-6.1950 106.8320|P B C
tvyid|7002|Kebayoran|Jakarta|Lantai 2, Senayan Walk|12190|-6.2270 106.7990|B
tvyid|7003|Sukajadi|Bandung|Lantai 1, Paris Arcade|40162|-6.8890 107.5960|P
tvyvn|8001|District 1|Ho Chi Minh City|24 Dong Khoi Court|700000|10.7770 106.7030|P B C
tvyvn|8002|District 7|Ho Chi Minh City|Floor 1, Crescent Walk|700000|10.7290 106.7210|B
tvyvn|8003|Hoan Kiem|Ha Noi|9 Trang Tien Arcade|100000|21.0250 105.8530|P
`);

export const stores: Store[] = rows.map(
  ([market, code = '', district = '', region = '', address = '', postalCode = '', position = '', services = '']) => {
    const [latitude = 0, longitude = 0] = position.split(' ').map(Number);
    return {
      market: market as MarketId,
      code,
      name: `Tolvary ${district}`,
      region,
      district,
      address,
      postalCode,
      latitude,
      longitude,
      services: services.split(' '),
    };
  },
);

/** By number or by name, whichever a call has. */
export const findStore = (market: MarketId, nameOrCode: string | undefined): Store | undefined =>
  stores.find((store) => store.market === market && (store.code === nameOrCode || store.name === nameOrCode));

export const storesOf = (market: MarketId) => stores.filter((store) => store.market === market);
