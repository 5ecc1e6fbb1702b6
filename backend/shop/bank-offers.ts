import { asText, type Text } from './languages';
import type { Market } from './markets';
import { readTable } from './table';

/** The partner bank's programme in Hong Kong. */
export const partnerProgram = 'QX_HSBVP';

export interface BankOffer {
  uid: string;
  /** A share of the bag, an amount in Hong Kong dollars, or the delivery fee. */
  off: number | 'delivery';
  /** In Hong Kong dollars. */
  from: number;
  /** The first six digits of the cards that earn it; without them all cards do. */
  bin?: string;
  /** Only offers of the partner programme have one: the member's account that pays for them. */
  accountId?: string;
  description: Text;
}

// Key, discount, minimum amount, cards, account, then the description in English, Chinese, Thai, Indonesian and
// Vietnamese.
const offers = readTable(`
harbourDay|0.05|0|424242||5% off with a Harbour Bank Visa|Harbour Bank Visa 卡九五折|ลด 5% เมื่อใช้บัตรวีซ่า Harbour Bank|Diskon 5% dengan Visa Harbour Bank|Giảm 5% với thẻ Visa Harbour Bank
cardSaver|20|200|||Save on larger orders paid by card|以信用卡付款，滿額減價|ลดเพิ่มเมื่อซื้อครบและจ่ายด้วยบัตร|Hemat untuk belanja besar dengan kartu|Giảm cho đơn lớn trả bằng thẻ
hsbc|0.08|0||1904|8% off with your linked card|以已連結的信用卡付款享九二折|ลด 8% เมื่อใช้บัตรที่ผูกไว้|Diskon 8% dengan kartu tertaut|Giảm 8% với thẻ đã liên kết
hsbcBirthday|30|150||2428|Birthday offer for your linked card|已連結信用卡的生日優惠|สิทธิ์วันเกิดสำหรับบัตรที่ผูกไว้|Promo ulang tahun untuk kartu tertaut|Ưu đãi sinh nhật cho thẻ đã liên kết
hsbcFreeDelivery|delivery|0||1399|Free delivery with your linked card|以已連結的信用卡付款免運費|ส่งฟรีเมื่อใช้บัตรที่ผูกไว้|Gratis ongkir dengan kartu tertaut|Miễn phí giao hàng với thẻ đã liên kết
`).map(
  ([uid = '', off, from, bin, accountId, ...text]): BankOffer => ({
    uid,
    off: off === 'delivery' ? off : Number(off),
    from: Number(from),
    bin: bin || undefined,
    accountId: accountId || undefined,
    description: asText(text),
  }),
);

export const bankOffersOf = (market: Market) => offers.filter(({ accountId }) => !accountId || market.id === 'tvyhk');
