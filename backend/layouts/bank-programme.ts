import type { CmsComponent, CmsPage } from '@/records/cms';
import type { Call } from '../call';
import { asText } from '../shop/languages';
import { readTable } from '../shop/table';
import { banner } from './layout';

// Name, then English, Chinese, Thai, Indonesian and Vietnamese.
const rows = readTable(`
title|Card-linked offers|連結信用卡優惠|สิทธิพิเศษบัตรที่ผูกไว้|Promo kartu tertaut|Ưu đãi thẻ liên kết
line|With Harbour Bank|Harbour Bank 呈獻|ร่วมกับ Harbour Bank|Bersama Harbour Bank|Cùng Harbour Bank
enrol|Enrol now|立即登記|สมัครเลย|Daftar sekarang|Đăng ký ngay
points|Up to six times the points|高達六倍積分|คะแนนสูงสุด 6 เท่า|Poin hingga enam kali|Điểm thưởng đến sáu lần
pointsText|Members earn four times the points with a linked card, elite members six times.|會員以已連結的信用卡付款可賺四倍積分，尊尚會員可賺六倍。|สมาชิกรับคะแนน 4 เท่า สมาชิก Elite รับ 6 เท่า|Member mendapat poin empat kali, member Elite enam kali.|Thành viên nhận điểm gấp bốn, thành viên Elite gấp sáu.
offers|8% off and free delivery|九二折及免運費|ลด 8% และส่งฟรี|Diskon 8% dan gratis ongkir|Giảm 8% và miễn phí giao hàng
offersText|Choose your offers in the bag. Each can be used three times.|在購物袋選用優惠，每項可用三次。|เลือกสิทธิ์ได้ในตะกร้า ใช้ได้สิทธิ์ละ 3 ครั้ง|Pilih promo di tas. Masing-masing berlaku tiga kali.|Chọn ưu đãi trong giỏ. Mỗi ưu đãi dùng được ba lần.
how|Link once|只需連結一次|ผูกบัตรครั้งเดียว|Tautkan sekali saja|Chỉ liên kết một lần
howText|Enter your card on the bank’s page. A new card takes the place of the last.|在銀行頁面輸入信用卡資料。新連結的卡會取代舊卡。|กรอกบัตรในหน้าของธนาคาร บัตรใหม่จะแทนที่บัตรเดิม|Masukkan kartu di halaman bank. Kartu baru menggantikan yang lama.|Nhập thẻ trên trang của ngân hàng. Thẻ mới sẽ thay thẻ cũ.
`);
const words = (name: string) => asText(rows.find(([key]) => key === name)?.slice(1) ?? []);

/** The page that explains the partner bank's programme. */
export function bankProgrammePage(call: Call): CmsPage {
  const say = (name: string) => call.text(words(name));
  const feature = (name: string) => `<section><h2>${say(name)}</h2><p>${say(`${name}Text`)}</p></section>`;
  const slots: Record<string, CmsComponent> = {
    MainBanner: { name: say('title'), media: { url: banner(call, 'bank', words('title'), words('line'), 267) } },
    EnrolBtn: { linkName: say('enrol') },
    Feature: { content: ['points', 'offers', 'how'].map(feature).join('') },
  };
  const contentSlot = Object.entries(slots).map(([position, one]) => ({
    slotId: `R7VopPromotion${position}Slot`,
    position,
    components: { component: [{ uid: `R7VopPromotion${position}`, ...one }] },
  }));
  return { template: 'VopPromotionTemplate', title: say('title'), contentSlots: { contentSlot } };
}
