import type { PageComponentVO } from '@/records/page-component';
import type { Call } from '../call';
import type { Text } from '../shop/languages';
import { offers } from '../shop/texts';
import { type Campaign, campaigns } from './campaigns';
import { appLink, banner } from './layout';

const noWords: Text = ['', '', '', '', ''];

const forMembers: { id: number; look: string; link?: string; title: Text; line: Text }[] = [
  {
    id: 31,
    look: 'glow',
    link: 'REDEMPTIONMAIN',
    title: ['Member day', '會員日', 'วันสมาชิก', 'Hari member', 'Ngày thành viên'],
    line: [
      'Turn your points into gifts',
      '以積分換領好禮',
      'แลกคะแนนเป็นของขวัญ',
      'Tukar poin dengan hadiah',
      'Đổi điểm lấy quà',
    ],
  },
  {
    id: 32,
    look: 'wellness',
    title: ['Birthday treat', '生日禮遇', 'ของขวัญวันเกิด', 'Kado ulang tahun', 'Quà sinh nhật'],
    line: [
      'Show your card in a store',
      '到分店出示會員卡',
      'แสดงบัตรที่สาขา',
      'Tunjukkan kartu di toko',
      'Xuất trình thẻ tại cửa hàng',
    ],
  },
];

/** Only Taiwan requests them. The second is not a link. */
export const memberPromotions = (call: Call): PageComponentVO[] =>
  forMembers.map(({ id, look, link, title, line }) => ({
    id,
    type: 'PROMOTION',
    title: call.text(title),
    titleColor: '#CF1F66',
    subTitle: call.text(line),
    image: call.origin + banner(call, look, title, line),
    landingTarget: link && appLink(call, link),
  }));

/** The banner above the products of an offer's tag; nothing for any other code. */
export function tagBanner(call: Call, code = ''): PageComponentVO[] | undefined {
  const title = Object.hasOwn(offers, code) ? offers[code] : undefined;
  if (!title) return undefined;
  const image = call.origin + banner(call, 'sun', title, noWords, 362);
  return [{ type: 'HERO_BANNER', subComponent: [{ title: call.text(title), image }] }];
}

/** The static content above the links of the offers tab. */
export function offerTopBanner(call: Call) {
  const { code, path, id, title, line } = campaigns[0] as Campaign;
  const image = call.origin + banner(call, code, title, line, 362);
  const entry = { id: 931, key: 'PROMOTION_OFFER_TOP_BANNER', category: 'LINK' };
  return { ...entry, title: call.text(title), value: appLink(call, path, id), image };
}
