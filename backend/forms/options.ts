import type { FieldOption } from '@/records/app-config';
import type { Call } from '../call';
import { aspects } from '../reviews/texts';
import { asText } from '../shop/languages';
import { markets } from '../shop/markets';
import { readTable } from '../shop/table';
import { placeOptions, postalCodeOptions } from './place-lists';
import { dialCodes } from './rules';

// List, value, then the label in English, Chinese, Thai, Indonesian and Vietnamese.
const options = readTable(`
ENQUIRY_SUBJECT|DELIVERY|Delivery|送貨|การจัดส่ง|Pengiriman|Giao hàng
ENQUIRY_SUBJECT|PRODUCT|A product|產品|สินค้า|Produk|Sản phẩm
ENQUIRY_SUBJECT|PAYMENT|Payment|付款|การชำระเงิน|Pembayaran|Thanh toán
ENQUIRY_SUBJECT|MEMBERSHIP|Membership and points|會籍及積分|สมาชิกและคะแนน|Keanggotaan dan poin|Thành viên và điểm
ENQUIRY_SUBJECT|OTHERS|Something else|其他|อื่น ๆ|Lainnya|Khác
REFUND_REASON|WRONG_ITEM|It is not what I ordered|收到的貨品不符|ได้สินค้าไม่ตรงกับที่สั่ง|Bukan yang saya pesan|Không đúng hàng đã đặt
REFUND_REASON|DAMAGED|It arrived damaged|貨品損毀|สินค้าเสียหาย|Rusak saat diterima|Hàng bị hỏng
REFUND_REASON|CHANGE_OF_MIND|I changed my mind|改變主意|เปลี่ยนใจ|Berubah pikiran|Tôi đổi ý
CANCEL_REASON|CHANGED_MIND|I changed my mind|改變主意|เปลี่ยนใจ|Berubah pikiran|Tôi đổi ý
CANCEL_REASON|WRONG_ITEM|I ordered the wrong product|訂錯貨品|สั่งสินค้าผิด|Salah memesan produk|Tôi đặt nhầm sản phẩm
CANCEL_REASON|BETTER_PRICE|I found a better price|找到更優惠的價格|พบราคาที่ดีกว่า|Menemukan harga lebih baik|Tôi thấy giá tốt hơn
CANCEL_REASON|TOO_SLOW|Delivery takes too long|送貨時間太長|จัดส่งนานเกินไป|Pengiriman terlalu lama|Giao hàng quá lâu
CANCEL_REASON|OTHER|Another reason|其他原因|เหตุผลอื่น|Alasan lain|Lý do khác
TITLE|MS|Ms|女士|นางสาว|Nona|Cô
TITLE|MRS|Mrs|太太|นาง|Nyonya|Bà
TITLE|MR|Mr|先生|นาย|Tuan|Ông
LOYALTY_LANGUAGE|en_HK|English|English|English|English|English
LOYALTY_LANGUAGE|zh_HK|繁體中文|繁體中文|繁體中文|繁體中文|繁體中文
LOYALTY_LANGUAGE|zh_CN|简体中文|简体中文|简体中文|简体中文|简体中文
LANGUAGE|en|English|英文|ภาษาอังกฤษ|Inggris|Tiếng Anh
LANGUAGE|zh|Chinese|中文|ภาษาจีน|Tionghoa|Tiếng Trung
LANGUAGE|th|Thai|泰文|ภาษาไทย|Thai|Tiếng Thái
LANGUAGE|id|Indonesian|印尼文|ภาษาอินโดนีเซีย|Indonesia|Tiếng Indonesia
LANGUAGE|vi|Vietnamese|越南文|ภาษาเวียดนาม|Vietnam|Tiếng Việt
`);

const otherCountries: Record<string, string> = { 853: 'MO', 86: 'CN' };
const countryOf = (code: string) =>
  Object.values(markets).find(({ dialCode }) => dialCode === code)?.country ?? otherCountries[code];

/** The options of a list; with a parent only those below it. */
export function fieldOptions(call: Call, type: string, parent?: string): FieldOption[] {
  if (type === 'MOBILE_COUNTRY_CODE')
    return dialCodes.map((id) => ({ type, id, label: `+${id}`, parentId: countryOf(id) }));
  if (type === 'REVIEW_CAT_LABEL') {
    return aspects
      .filter(({ departments }) => departments.includes('*') || departments.includes(parent ?? ''))
      .map(({ name }) => ({ type, id: name[0], label: call.text(name) }));
  }
  if (type === 'POSTALCODE') return postalCodeOptions(call, parent);
  const worded = options
    .filter(([list]) => list === type)
    .map(([, id = '', ...label]) => ({ type, id, label: call.text(asText(label)) }));
  return worded.length > 0 ? worded : placeOptions(call, type, parent);
}
