import { readTable } from './table';

export interface Brand {
  code: string;
  name: string;
  /** Main categories in which it has products. */
  departments: string[];
  /** Ink and accent of its labels. */
  colours: readonly [string, string];
  origin?: 'K-Beauty' | 'J-Beauty';
  cleanBeauty: boolean;
}

// Code, name, main categories, colours, and its speciality.
const rows = readTable(`
B101|Tolvary|skincare makeup hair body baby vitamins health personal men devices|2F6F62 F2B84B|
B102|Mirelune|skincare makeup fragrance|6A4C7D E3B7C8|
B103|Hanabori|skincare hair body|9B3F4E F2D5CF|J-Beauty
B104|Saeloum|skincare makeup|3D6B8C CBE3F0|K-Beauty
B105|Verdanelle|skincare hair body|4F7A4A DDE8C9|clean
B106|Ondavere|skincare devices|1F5B7A BFE0E6|
B107|Kisetsuya|skincare personal body|7A5A3A EFE0C8|J-Beauty
B108|Dallimi|skincare makeup|C2566C FBD9DF|K-Beauty
B109|Petalwright|makeup fragrance|A23E62 F6C9D4|
B110|Inkwillow|makeup|2C2A33 D9C7A8|
B111|Tintaloo|makeup|D4583B FBD3B8|K-Beauty
B112|Cloudfern|hair body baby|5C8E86 DCEFEA|clean
B113|Silkenroot|hair|7B4B2A EBD3B5|
B114|Marrowmint|hair men personal|2E6E5E CFE9DC|
B115|Honeyquill|body skincare fragrance|B9812B FAE5B4|clean
B116|Littlemoss|baby|6FA287 EAF4E4|clean
B117|Pipkinlamb|baby|E08E5A FDE6D2|
B118|Vitabrook|vitamins health|2B7A4B D2EBD8|
B119|Suncrest Lab|vitamins|D98324 FDE3BF|
B120|Oakmere|vitamins health|5A6B3B E3E8CF|
B121|Caresthal|health personal|2D6DA3 D3E6F5|
B122|Whitemarl|personal health|3B8EA5 D6EEF3|
B123|Softwillow|personal baby|8D6FB0 E8DFF3|
B124|Grayharbour|men|2F3B47 B9C4CE|
B125|Ferrowood|men hair|5B3A29 D8C2AD|
B126|Lumikora|devices|5C4FA0 DDD8F4|K-Beauty
B127|Aerovane|devices hair|33475B C9D6E2|
B128|Nocturnelle|fragrance|2B2440 C9B6E4|
B129|Solandrie|fragrance body|C77B30 FCE3C5|
`);

export const brands: Brand[] = rows.map(([code = '', name = '', departments = '', colours = '', known = '']) => {
  const [ink = '333333', accent = 'DDDDDD'] = colours.split(' ');
  return {
    code,
    name,
    departments: departments.split(' '),
    colours: [`#${ink}`, `#${accent}`],
    origin: known === 'K-Beauty' || known === 'J-Beauty' ? known : undefined,
    cleanBeauty: known === 'clean',
  };
});

/** The chain's own label. */
export const ownBrand = brands[0] as Brand;
