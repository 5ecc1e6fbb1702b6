import type { Text } from './languages';
import { inMarket, type Market } from './markets';
import { suppliers } from './products';
import type { Store } from './stores';

/** In the market's own money. */
export interface DeliveryTerms {
  fee: number;
  /** The value of the goods from which it is free. Without it, it never is. */
  freeFrom?: number;
}

export interface DeliveryOption extends DeliveryTerms {
  code: string;
  type: string;
  zone: string;
  /** Without it, the zone is a country and has its code. */
  zoneName?: string;
  /** The country that it delivers to, if not the market's. */
  country?: string;
  name: Text;
}

const names = {
  home: ['Home Delivery', '送貨上門', 'จัดส่งถึงบ้าน', 'Kirim ke rumah', 'Giao hàng tận nơi'],
  pickup: ['Click & collect', '分店自取', 'รับที่ร้าน', 'Ambil di toko', 'Nhận tại cửa hàng'],
  homeExpress: ['Express home delivery', '快速送貨', 'ส่งด่วน', 'Kirim ekspres', 'Giao nhanh'],
  pickupExpress: ['Express pickup', '快速自取', 'รับด่วนที่ร้าน', 'Ambil ekspres', 'Nhận nhanh tại cửa hàng'],
  convenience: [
    'Convenience store pickup',
    '超商取貨',
    'รับที่ร้านสะดวกซื้อ',
    'Ambil di minimarket',
    'Nhận tại cửa hàng tiện lợi',
  ],
  locker: ['Locker pickup', '智能櫃自取', 'รับที่ตู้ล็อกเกอร์', 'Ambil di loker', 'Nhận tại tủ khóa'],
  crossBorder: ['Cross-border delivery', '跨境送貨', 'จัดส่งข้ามประเทศ', 'Pengiriman lintas negara', 'Giao hàng quốc tế'],
  macau: ['Macau express pickup', '澳門快速自取', 'รับด่วนที่มาเก๊า', 'Ambil ekspres Makau', 'Nhận nhanh tại Macau'],
} satisfies Record<string, Text>;

const inAllLanguages = (name: string): Text => [name, name, name, name, name];

/** Taiwan's backend writes them in Chinese only, and the app translates them. */
const taiwansNames = {
  home: inAllLanguages('宅配到府'),
  pickup: inAllLanguages('托維瑞門市取貨'),
  convenience: inAllLanguages('便利店取貨'),
};

const islandRegions = ['Cebu', 'Davao del Sur'];

/** The zone of a region, in the market where the fee depends on it. */
export const zoneOfRegion = (market: Market, region: string | undefined): string | undefined =>
  market.id === 'tvyph' && region ? (islandRegions.includes(region) ? 'vm' : 'ph') : undefined;

/** The market's delivery methods. In Hong Kong the codes contain the market. */
export function deliveryOptions(market: Market): DeliveryOption[] {
  const zone = market.country.toLowerCase();
  const { home: homeName, pickup, convenience } = market.id === 'tvytw' ? taiwansNames : names;
  const code = (name: string) => (market.id === 'tvyhk' ? `${name}-${market.id}` : name);
  const home = {
    code: code('HomeDelivery'),
    type: 'HOME',
    zone,
    name: homeName,
    fee: market.deliveryFee,
    freeFrom: market.freeDeliveryFrom,
  };
  const options: DeliveryOption[] = [
    home,
    { code: code('PickupDelivery'), type: 'PICKUP_IN_STORE', zone, name: pickup, fee: 0 },
  ];
  if (market.expressFee !== undefined) {
    options.push(
      {
        code: code('HomeExpressDelivery'),
        type: 'HOME_EXPRESS',
        zone,
        name: names.homeExpress,
        fee: market.expressFee,
      },
      { code: code('PickupExpressDelivery'), type: 'PICKUP_EXPRESS', zone, name: names.pickupExpress, fee: 0 },
    );
  }
  if (market.id === 'tvyhk') {
    options.push(
      { ...home, zone: 'sf', name: names.locker },
      { code: code('MacauPickupExpressDelivery'), type: 'PICKUP_EXPRESS', zone: 'mo', name: names.macau, fee: 0 },
      {
        code: code('CrossBorderHomeDelivery'),
        type: 'HOME_XBORDER',
        zone: 'mo',
        zoneName: 'Macau',
        country: 'MO',
        name: names.crossBorder,
        fee: 80,
      },
    );
  }
  if (market.id === 'tvytw') {
    options.push({
      code: 'CVSPickup',
      type: 'CVS_PICKUP',
      zone,
      name: convenience,
      fee: 60,
      freeFrom: market.freeDeliveryFrom,
    });
  }
  if (market.id === 'tvyph') {
    const islands = { ...home, zone: 'vm', zoneName: 'Visayas and Mindanao', fee: home.fee * 2 };
    return [...options.map((option) => ({ ...option, zoneName: 'Luzon' })), islands];
  }
  return options;
}

/** The days from the order to its arrival. */
export const daysToArrive = (mode = ''): [from: number, to: number] =>
  mode.startsWith('CrossBorder') ? [7, 9] : [2, 4];

/** What a supplier charges for delivering its part of a bag. */
export function supplierTerms(market: Market, code: string): Required<DeliveryTerms> {
  const { fee, freeFrom } = suppliers[code as keyof typeof suppliers];
  return { fee: inMarket(market, fee), freeFrom: inMarket(market, freeFrom) };
}

/** The kind of place that hands over or sends an order; undefined for a delivery from the warehouse to a home. */
export function kindOfStore({ type, zone }: DeliveryOption): Store['kind'] | undefined {
  if (zone === 'sf') return 'locker';
  if (type === 'CVS_PICKUP') return 'convenience';
  if (type === 'HOME' || type === 'HOME_XBORDER') return undefined;
  return zone === 'mo' ? 'macau' : 'store';
}
