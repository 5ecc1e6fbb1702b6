import type { CmsComponent } from '@/records/cms';
import type { Call } from '../call';
import { asText, type Text } from '../shop/languages';
import { readTable } from '../shop/table';
import { banner } from './layout';

const DAY = 86_400_000;
const PAGE_HEIGHT = 1130;

// Look of the cover, the days from today until it ends, the categories of its pages, then its title in English,
// Chinese, Thai, Indonesian and Vietnamese. They are not in the order of their dates.
const issues = readTable(`
wellness|6|vitamins health body|The wellness guide|健康生活誌|คู่มือสุขภาพ|Panduan sehat|Cẩm nang sống khỏe
glow|20|serums suncare lips makeup hair body vitamins health baby personal|This month in store|本月分店精選|ประจำเดือนนี้ที่ร้าน|Bulan ini di toko|Tháng này tại cửa hàng
lips|13|lips makeup serums hair|The beauty edit|美妝特輯|คัดสรรความงาม|Pilihan kecantikan|Tuyển chọn làm đẹp
`);
const coverLine: Text = ['Our picks for you', '為你精選', 'คัดมาเพื่อคุณ', 'Pilihan kami untuk Anda', 'Chọn riêng cho bạn'];

/** The digital catalogues, and the pages of them all. A cover is also the first page. */
export function catalogues(call: Call): { books: CmsComponent[]; pages: CmsComponent[] } {
  const dateIn = (days: number) => new Date(call.shop.now().getTime() + days * DAY).toISOString();
  const all = issues.map(([look = '', days, categories = '', ...words]) => {
    const title = asText(words);
    const cover = banner(call, look, title, coverLine, PAGE_HEIGHT);
    const inside = categories.split(' ').map((code) => `/medias/catalogues/${code}.svg?language=${call.language}`);
    const pages = [cover, ...inside].map((url, at) => ({ uid: `dm_${look}_page${at + 1}`, contentMedia: { url } }));
    const book = {
      uid: `dm_${look}`,
      headline: call.text(title),
      startDate: dateIn(Number(days) - 28),
      endDate: dateIn(Number(days)),
      coverMedia: { url: cover },
      // Sorted as texts, like the content system's lists: page 10 before page 2.
      readingChildPageEntries: pages
        .map(({ uid }) => uid)
        .sort()
        .join(' '),
    };
    return { book, pages };
  });
  return { books: all.map(({ book }) => book), pages: all.flatMap(({ pages }) => pages) };
}
