import type { Call } from '../call';
import { asText } from '../shop/languages';
import { readTable } from '../shop/table';

export const CAMPAIGN_ID = 12;

// Key, then English, Chinese, Thai, Indonesian and Vietnamese.
const texts = readTable(`
LANDING_STR_1|For members|會員專享|สำหรับสมาชิก|Khusus member|Cho thành viên
LANDING_STR_2|Find your shade and get a promotion code.|完成配對即獲優惠碼。|ค้นหาเฉดสีแล้วรับโค้ดโปรโมชัน|Temukan warna Anda dan dapatkan kode promo.|Tìm tông da và nhận mã khuyến mãi.
LANDING_STR_3|Terms apply|受條款約束|เป็นไปตามเงื่อนไข|S&K berlaku|Có điều kiện
SELFIE_REMINDER_STR_1|Ready for your selfie?|準備好自拍了嗎？|พร้อมเซลฟี่หรือยัง|Siap selfie?|Sẵn sàng chụp selfie?
SELFIE_REMINDER_STR_2|The truer the photo, the better the match.|相片越真實，配對越準確。|ยิ่งภาพสมจริง ยิ่งจับคู่ได้แม่น|Makin alami fotonya, makin tepat hasilnya.|Ảnh càng thật, kết quả càng chuẩn.
RESULT_STR_1|A gift for your new shade|給新色號的小禮物|ของขวัญสำหรับเฉดสีใหม่|Hadiah untuk warna baru Anda|Quà cho tông mới của bạn
RESULT_STR_2|Enter this code in your bag. A minimum spend applies.|在購物袋輸入優惠碼，須達最低消費。|กรอกโค้ดนี้ในตะกร้า มียอดซื้อขั้นต่ำ|Masukkan kode ini di tas Anda. Ada minimum belanja.|Nhập mã này trong giỏ hàng. Áp dụng mức mua tối thiểu.
`);

const pictures = { LANDING_IMAGE: 'card', SELFIE_REMINDER_BG_IMAGE: 'ground', RESULT_TIPS_IMAGE: 'artist' };

/** One campaign, which runs from last year to next year. */
export function campaigns({ shop, origin, text }: Call) {
  const year = shop.now().getFullYear();
  const campaign = { id: CAMPAIGN_ID, startDate: `${year - 1}-01-01 00:00:00`, endDate: `${year + 1}-12-31 23:59:59` };
  const staticContent = [
    ...texts.map(([key = '', ...words]) => ({ key, value: text(asText(words)) })),
    ...Object.entries(pictures).map(([key, name]) => ({ key, value: `${origin}/medias/foundation/${name}.svg` })),
  ];
  return [{ campaign, staticContent }];
}

/** The pop-up over a list of foundations. */
export const foundationMessages = readTable(`
PLP_POPUP_IMAGE${'|/medias/foundation/ground.svg'.repeat(5)}
PLP_POPUP_TITLE|<center>Which shade?</center>|<center>哪個色號？</center>|<center>เฉดไหนดี</center>|<center>Warna apa?</center>|<center>Tông nào?</center>
PLP_POPUP_SUBTITLE_1|One selfie, and we match your shade.|一張自拍，即時配對色號。|เซลฟี่ครั้งเดียว เราจับคู่เฉดสีให้|Cukup satu selfie untuk menemukan warna Anda.|Chỉ một ảnh selfie để tìm đúng tông da.
PLP_POPUP_SUBTITLE_2|It takes a minute|只需一分鐘|ใช้เวลาหนึ่งนาที|Hanya semenit|Chỉ mất một phút
PLP_POPUP_BUTTON|Try it now|立即試用|ลองเลย|Coba sekarang|Thử ngay
`);
