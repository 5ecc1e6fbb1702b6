/*
 * Gathers the texts of the product cards into rows for the message catalogue. The table, the
 * discount and the rows of the seasons are joined in that order, and each gets an empty first
 * column, which skinMessages turns into an undefined category. Everything is built once, when the
 * module loads; the language is picked later, for each call.
 */
import { readTable } from '../shop/table';
import { seasonMessages } from './seasons';

/**
 * A row has one text for all languages or all five, because skinMessages takes any row with more
 * than one text as a set of languages. Some texts are halves of one phrase: BP_COLOR_OF_YEAR_TITLE
 * and BP_COLOR_OF_YEAR_TITLE2 make "Colour of" and "the year", so they have to be translated
 * together. The colours here have no "#", unlike those in profile-messages.ts. A slash with a
 * blank on both sides would split a text into heading and message.
 */
const words = readTable(`
BP_FF_TITLE|Foundation Finder|粉底色號配對|ค้นหารองพื้น|Pencari Foundation|Tìm kem nền
BP_BEFORE_LOGIN_FF_START_QUIZ_DESC|One selfie finds the three shades closest to your skin.|一張自拍，找出最貼近你膚色的三個色號。|เซลฟี่เดียว เจอสามเฉดที่ใกล้ผิวคุณที่สุด|Satu selfie, tiga warna terdekat dengan kulit Anda.|Một ảnh selfie, ba tông gần với da bạn nhất.
BP_BEFORE_LOGIN_FF_START_QUIZ_BTN|Find my shade|找出我的色號|หาเฉดของฉัน|Cari warna saya|Tìm tông của tôi
BP_TINTLY_HEADER_TITLE_BEFORE|Tintly
BP_TINTLY_HEADER_TITLE_AFTER|My Tintly colours|我的 Tintly 色彩|สี Tintly ของฉัน|Warna Tintly saya|Màu Tintly của tôi
BP_TINTLY_DESCRIPTION|See a colour on your own face before you buy it.|購買前，先在自己臉上試色。|ลองสีบนใบหน้าคุณก่อนซื้อ|Lihat warnanya di wajah Anda sebelum membeli.|Thử màu trên chính gương mặt bạn trước khi mua.
BP_TINTLY_TRY_IT_ON_BUTTON|Try it on|立即試妝|ลองเลย|Coba sekarang|Thử ngay
BP_TINTLY_LAST_UPDATE|Last Update|最後更新|อัปเดตล่าสุด|Diperbarui|Cập nhật
BP_DO_TINTLY_AGAIN|Do Tintly again|再試一次|ลองอีกครั้ง|Ulangi Tintly|Thử lại Tintly
BP.TINTLY_EVENT_TITLE_EVERYDAY|Everyday|日常|ทุกวัน|Sehari-hari|Hằng ngày
BP.TINTLY_EVENT_TITLE_WORK|At work|上班|ไปทำงาน|Bekerja|Đi làm
BP.TINTLY_EVENT_TITLE_DATE|Date night|約會|ออกเดต|Kencan|Hẹn hò
BP.TINTLY_EVENT_TITLE_PARTY|Party|派對|ปาร์ตี้|Pesta|Dự tiệc
BP_COLOR_OF_YEAR|8A5A4A
BP_COLOR_OF_YEAR_TITLE_COLOR|FFFFFF
BP_COLOR_OF_YEAR_TITLE|Colour of|年度|สีประจำ|Warna|Màu của
BP_COLOR_OF_YEAR_TITLE2|the year|代表色|ปีนี้|tahun ini|năm nay
BP_COLOR_OF_YEAR_SUB_TITLE|Warm Cocoa|暖可可|วอร์มโกโก้|Kakao Hangat|Ca cao ấm
BP_COLOR_OF_YEAR_SUB_TITLE_NO|No. 12
BP_EXPLORE_VEDUZEVIDADI_TITLE|Wear this year’s colour|換上年度色彩|แต่งแต้มด้วยสีแห่งปี|Kenakan warna tahun ini|Diện màu của năm
BP_MAKE_UP_TITLE|Make-up hot picks|人氣妝容|ลุคยอดฮิต|Riasan terpopuler|Kiểu trang điểm nổi bật
BP_MAKE_UP_FOOTER_TEXT|Looking for something else?|想找其他妝容？|อยากลองลุคอื่นไหม|Mencari yang lain?|Bạn muốn kiểu khác?
BP_MAKE_UP_TRY_AGAIN|See all looks|查看全部|ดูทุกลุค|Lihat semua|Xem tất cả
BP_MAKEUP_HOT_PICKS_BROWSED|Tried|已試過|ลองแล้ว|Sudah dicoba|Đã thử
BP.HUEROOM_PROMOTE|Bring a friend|與朋友同行|ชวนเพื่อนมา|Ajak teman|Rủ bạn cùng đến
BP.HUEROOM_PROMOTE_DESC|Their first Hueroom session:|朋友首次 Hueroom 分析：|Hueroom ครั้งแรกของเพื่อน:|Sesi Hueroom pertamanya:|Buổi Hueroom đầu tiên:
BP.HUEROOM_PROMOTE_CLAIM|Claim in store|分店領取|รับที่สาขา|Klaim di toko|Nhận tại cửa hàng
`);

// Follows the description without a space, so it contains its own.
const discount = ['BP.HUEROOM_PROMOTE_DISCOUNT', ' 20% off', '八折', ' ลด 20%', ' diskon 20%', ' giảm 20%'];

/** The beauty profile's cards with products, and the Hueroom's page. Rows as in messages.ts; none has a category. */
export const productCardMessages = [...words, discount, ...seasonMessages].map((row) => ['', ...row]);
