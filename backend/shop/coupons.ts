import type { Text } from './languages';

/** A code that shoppers can type in the bag. Amounts are in Hong Kong dollars. */
export interface Coupon {
  code: string;
  name: Text;
  /** A share of the bag, or an amount. */
  off: number;
  from?: number;
  freeDelivery?: boolean;
  expired?: boolean;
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
    name: ['Save on larger orders', '滿額減價', 'ลดเมื่อซื้อครบ', 'Hemat untuk belanja besar', 'Giảm cho đơn lớn'],
  },
  {
    code: 'FREESHIP',
    off: 0,
    freeDelivery: true,
    name: ['Free delivery', '免運費', 'ส่งฟรี', 'Gratis ongkir', 'Miễn phí giao hàng'],
  },
  {
    code: 'SUMMER22',
    off: 0.2,
    expired: true,
    name: ['Summer sale', '夏日優惠', 'ลดราคาหน้าร้อน', 'Promo musim panas', 'Ưu đãi hè'],
  },
];

export const findCoupon = (code: string | undefined) =>
  coupons.find((coupon) => coupon.code === (code ?? '').trim().toUpperCase());
