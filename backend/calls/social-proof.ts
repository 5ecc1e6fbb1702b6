/*
 * Makes the short messages on how many people bought, saved or looked at a product. The counts are
 * not measured: each is the product's number of reviews times the factor of its kind, so it stays
 * the same until the reviews change. Messages that would look odd are filtered out last.
 */
import type { Calls } from '../call';
import { asText } from '../shop/languages';
import { findVariant } from '../shop/products';
import { readTable } from '../shop/table';

// The kind of message, its count for each review of the product, and the text.
const kinds = readTable(`
SBS|0.4|{0} bought this in the last 24 hours|過去24小時有{0}人購買|{0} คนซื้อใน 24 ชั่วโมงที่ผ่านมา|{0} orang membeli dalam 24 jam terakhir|{0} người đã mua trong 24 giờ qua
ATB|0.7|{0} put this in their bag today|今日有{0}人加入購物袋|{0} คนใส่ตะกร้าวันนี้|{0} orang memasukkannya ke tas hari ini|{0} người đã thêm vào giỏ hôm nay
SUH|1.5|{0} have this on their wish list|{0}人已加入心願清單|{0} คนเพิ่มในรายการโปรด|{0} orang menyimpannya di wishlist|{0} người đã thêm vào danh sách yêu thích
CAP|0.2|{0} are looking at this now|{0}人正在瀏覽|{0} คนกำลังดูอยู่|{0} orang sedang melihat|{0} người đang xem
QPH|23|{0} sold|已售{0}件|ขายแล้ว {0} ชิ้น|{0} terjual|Đã bán {0}
`);

export const socialProofCalls = {
  getSocialProofMessage(call) {
    const variant = findVariant(call.path.productCode);
    // Without a variant the reviews default to 0, so all counts are 0 and the answer is an empty
    // list, not an error.
    const { traits, reviews = 0 } = variant?.product ?? {};
    // Nobody buys what is given away.
    if (traits?.isGift || traits?.isSample) return { socialMessages: [] };
    const messages = kinds.map(([messageType, share, ...words]) => {
      // 100 reviews give 40 for SBS and 2300 for QPH.
      const count = Math.round(reviews * Number(share));
      const meesagePattern = call.text(asText(words));
      // Encoded after the count is in place, so that the tags and non-Latin letters travel as
      // percent escapes.
      const fullText = encodeURIComponent(meesagePattern.replace('{0}', `<b>${count}</b>`));
      return { messageType, fullText, meesagePattern, messageParams: [count] };
    });
    // Small counts are not shown, and nobody buys today what is sold out.
    const isSoldOut = !variant || call.shop.stockOf(variant) === 0;
    // With 7 reviews, ATB comes to 4.9, is rounded to 5 and stays, while SBS comes to 3 and is
    // dropped.
    return {
      socialMessages: messages.filter(
        ({ messageType, messageParams: [count = 0] }) =>
          count >= 5 && !(isSoldOut && ['SBS', 'ATB'].includes(messageType ?? '')),
      ),
    };
  },
} satisfies Calls;
