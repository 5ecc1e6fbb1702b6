import { pathTo } from './categories';
import type { Text } from './languages';
import type { Product } from './products';

/** A code that shoppers can type in the bag. Amounts are in Hong Kong dollars. */
export interface Coupon {
  code: string;
  name: Text;
  /** A share of the bag, or an amount. */
  off: number;
  from?: number;
  freeDelivery?: boolean;
  expired?: boolean;
  /** From a friend; it has its own field. */
  isReferral?: boolean;
  /** It only applies to the products of this brand or category. */
  brand?: string;
  category?: string;
  /** Knowing the code is not enough: the member must have grabbed it. */
  mustBeHeld?: boolean;
  /** Not valid at a store's till. */
  isOnlineOnly?: boolean;
  /** On the page of coupons to grab: its start, the remaining days, its rank among the featured, its audience. */
  grab?: { daysOld: number; daysLeft?: number; feature?: number; segment?: string };
}

export const coupons: Coupon[] = [
  {
    code: 'WELCOME10',
    off: 0.1,
    name: ['10% off your bag', '全單九折', 'ลด 10% ทั้งตะกร้า', 'Diskon 10% semua', 'Giảm 10% toàn giỏ'],
  },
  {
    code: 'GLOW50',
    off: 50,
    from: 300,
    grab: { daysOld: 12, feature: 1 },
    name: ['Save on larger orders', '滿額減價', 'ลดเมื่อซื้อครบ', 'Hemat untuk belanja besar', 'Giảm cho đơn lớn'],
  },
  {
    code: 'FREESHIP',
    off: 0,
    freeDelivery: true,
    isOnlineOnly: true,
    grab: { daysOld: 25 },
    name: ['Free delivery', '免運費', 'ส่งฟรี', 'Gratis ongkir', 'Miễn phí giao hàng'],
  },
  {
    code: 'FRIEND20',
    off: 20,
    isReferral: true,
    name: ['Referred by a friend', '好友推介', 'เพื่อนแนะนำ', 'Referal dari teman', 'Bạn bè giới thiệu'],
  },
  {
    code: 'SUMMER22',
    off: 0.2,
    expired: true,
    name: ['Summer sale', '夏日優惠', 'ลดราคาหน้าร้อน', 'Promo musim panas', 'Ưu đãi hè'],
  },
  {
    code: 'MIRELUNE15',
    off: 0.15,
    brand: 'B102',
    mustBeHeld: true,
    grab: { daysOld: 2, feature: 2 },
    name: ['15% off Mirelune', 'Mirelune 八五折', 'Mirelune ลด 15%', 'Diskon 15% Mirelune', 'Giảm 15% Mirelune'],
  },
  {
    code: 'SUNCARE20',
    off: 0.2,
    category: 'suncare',
    mustBeHeld: true,
    grab: { daysOld: 5 },
    name: ['20% off sun care', '防曬產品八折', 'กันแดดลด 20%', 'Diskon 20% tabir surya', 'Giảm 20% kem chống nắng'],
  },
  {
    code: 'SERUMS25',
    off: 25,
    category: 'serums',
    mustBeHeld: true,
    grab: { daysOld: 1, segment: 'CARD_HOLDER' },
    name: [
      'Save on your next serum',
      '精華液優惠',
      'ส่วนลดเซรั่มขวดต่อไป',
      'Hemat untuk serum berikutnya',
      'Ưu đãi cho serum tiếp theo',
    ],
  },
  {
    code: 'PAYDAY30',
    off: 30,
    mustBeHeld: true,
    isOnlineOnly: true,
    grab: { daysOld: 10, daysLeft: 2, feature: 3 },
    name: ['Payday treat', '出糧日優惠', 'โปรวันเงินเดือนออก', 'Promo gajian', 'Ưu đãi ngày lương'],
  },
  {
    code: 'HANABORI10',
    off: 0.1,
    brand: 'B103',
    mustBeHeld: true,
    grab: { daysOld: 8, segment: 'CARD_HOLDER' },
    name: ['10% off Hanabori', 'Hanabori 九折', 'Hanabori ลด 10%', 'Diskon 10% Hanabori', 'Giảm 10% Hanabori'],
  },
  {
    code: 'LIPS15',
    off: 0.15,
    category: 'lips',
    mustBeHeld: true,
    grab: { daysOld: 15 },
    name: ['15% off lip colour', '唇妝八五折', 'ลิปลด 15%', 'Diskon 15% produk bibir', 'Giảm 15% son môi'],
  },
  {
    code: 'SHAMPOO10',
    off: 0.1,
    category: 'hairwash',
    mustBeHeld: true,
    grab: { daysOld: 20 },
    name: ['10% off shampoo', '洗髮產品九折', 'แชมพูลด 10%', 'Diskon 10% sampo', 'Giảm 10% dầu gội'],
  },
  {
    code: 'SPRING15',
    off: 0.15,
    mustBeHeld: true,
    name: ['Spring offer', '春日優惠', 'โปรต้อนรับฤดูใหม่', 'Promo musim semi', 'Ưu đãi mùa xuân'],
  },
  {
    code: 'WEEKEND20',
    off: 20,
    mustBeHeld: true,
    name: ['Weekend offer', '週末優惠', 'โปรสุดสัปดาห์', 'Promo akhir pekan', 'Ưu đãi cuối tuần'],
  },
];

export const isForProduct = ({ brand, category }: Coupon, product: Product) =>
  (!brand || product.brand.code === brand) &&
  (!category || pathTo(product.kind.category).some(({ code }) => code === category));

export const findCoupon = (code: string | undefined) =>
  coupons.find((coupon) => coupon.code === (code ?? '').trim().toUpperCase());
