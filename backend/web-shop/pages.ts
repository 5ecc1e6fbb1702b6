import { articleSections } from '../shop/articles';
import { pathTo } from '../shop/categories';
import type { Text } from '../shop/languages';
import { type MarketId, markets, price } from '../shop/markets';
import { pricesOf } from '../shop/prices';
import { findVariant, type Product, products } from '../shop/products';
import { phoneOf, storesOf } from '../shop/stores';
import { howItWorksPage } from '../skin/tutorial';
import type { Shop } from '../state/shop';
import { accountPages } from './account-pages';
import { convenienceStores } from './convenience-stores';
import { legalPages } from './legal-pages';
import { questions, words } from './words';

type Say = (text: Text) => string;

/** A page from the id in its path, and the parameters of its link. It may end with a button that calls us. */
export type Page = (
  say: Say,
  id: string,
  query: Record<string, string>,
  shop: Shop,
) => { title: Text; body: string; hasCallButton?: true };

export const style = `body{margin:0;padding:20px;font:15px/1.55 system-ui,sans-serif;color:#0C333A}
h1{margin:0 0 12px;font-size:22px;line-height:1.3}p{margin:0 0 16px;color:#4A6065}
ul{margin:0;padding:0;list-style:none}li,details{border-top:1px solid #DFE8E9}
li>*,summary{display:flex;align-items:center;gap:14px;padding:12px 0;color:inherit;text-decoration:none}
li>a::after,summary::after{content:'›';margin-left:auto;color:#00756D;font-size:22px}summary{cursor:pointer}
details[open] summary::after{rotate:90deg}img{width:64px;height:64px;border-radius:10px;background:#F4F8F8}
small{display:block;color:#5B6E72}li b{margin-left:auto;white-space:nowrap}.waits{color:#5B6E72}
.button{display:block;margin-top:16px;padding:12px;border-radius:24px;background:#0C333A;color:#fff;text-align:center;text-decoration:none}
.button+.button{margin-top:8px;background:none;color:#00756D}`;

const link = (address: string, text: string) => `<a href="${address}">${text}</a>`;
const button = (address: string, text: string) => `<a class="button" href="${address}">${text}</a>`;
const list = (rows: string[]) => `<ul>${rows.map((row) => `<li>${row}</li>`).join('')}</ul>`;

const shown = ({ variants, brand, name }: Product, say: Say, amount = '') =>
  `<img src="/medias/products/${variants[0].code}-front.svg" alt=""><span><small>${brand.name}</small>${amount}${say(name)}</span>`;

/** One of each of the first three kinds. */
const routine = products.filter(({ kind }, at) => kind !== products[at - 1]?.kind).slice(0, 3);

/** One of each of the first three kinds in a category. */
const productsIn = (code: string) =>
  products
    .filter(({ kind }, at) => kind !== products[at - 1]?.kind)
    .filter(({ kind }) => pathTo(kind.category).some((category) => category.code === code))
    .slice(0, 3);

/** Dials the number that the app shows first among its contacts. */
export function callButton(say: Say, market: MarketId): string {
  const [desk] = storesOf(market);
  return desk ? button(`tel:${phoneOf(desk).replaceAll(' ', '')}`, say(words.call)) : '';
}

const faq: Page = (say) => ({
  title: words.questions,
  body: [
    ...questions.map(
      ({ question, answer }) => `<details><summary>${say(question)}</summary><p>${say(answer)}</p></details>`,
    ),
    list([link('/blog/1', say(words.article))]),
  ].join(''),
  hasCallButton: true,
});

/** How far the courier is. The link says how many steps of the order are done. */
const parcel: Page = (say, id, { steps }) => {
  const reached = Number(steps) >= 4 ? 3 : 2;
  const stages = [words.handedOver, words.onItsWay, words.delivered].map((stage, at) =>
    at < reached ? `<span>✓ ${say(stage)}</span>` : `<span class="waits">${say(stage)}</span>`,
  );
  return { title: words.parcel, body: `<p>${encodeURIComponent(id)}</p>${list(stages)}`, hasCallButton: true };
};

/** What was bought at a till: the link names the market, and the products as "400020x2,400140x1". */
const receipt: Page = (say, id, { market: name = '', lines = '' }) => {
  const market = Object.hasOwn(markets, name) ? markets[name as MarketId] : markets.tvyhk;
  const bought = lines.split(',').flatMap((line) => {
    const [code, quantity] = line.split('x');
    const variant = findVariant(code);
    return variant ? [{ variant, quantity: Number(quantity) || 1 }] : [];
  });
  const costOf = ({ variant, quantity }: (typeof bought)[number]) => pricesOf(variant, market).selling * quantity;
  const money = (value: number) => `<b>${price(market, value).formattedValue}</b>`;
  const total = bought.reduce((sum, line) => sum + costOf(line), 0);
  const rows = bought.map(
    (line) => `<div>${shown(line.variant.product, say, `${line.quantity} × `)}${money(costOf(line))}</div>`,
  );
  return {
    title: words.receipt,
    body: [
      `<p>${say(words.thanks)}</p>`,
      list([...rows, `<div>${say(words.total)}${money(total)}</div>`]),
      button(`/receipts/DownloadAllImage?number=${encodeURIComponent(id)}`, say(words.download)),
    ].join(''),
  };
};

const articles = articleSections.flatMap((section) => section.articles);

/** An article of the discover tab, the list of one of its sections, or else the one article that all other links share. */
const blog: Page = (say, id) => {
  const section = articleSections.find((_, at) => id === `section-${at + 1}`);
  if (section) {
    const rows = section.articles.map(({ category, title }) => link(`/blog/${category}`, say(title)));
    return { title: section.title, body: list(rows) };
  }
  const article = articles.find(({ category }) => category === id);
  const about = article ? productsIn(article.category) : routine;
  return {
    title: article?.title ?? words.article,
    body: [
      `<p>${say(article?.text ?? words.articleText)}</p>`,
      list(about.map((product) => link(`/p/${product.code}`, shown(product, say)))),
      button('tolvary://GRABCOUPON', say(words.offers)),
    ].join(''),
    hasCallButton: true,
  };
};

/** The code of an order that is paid at a bank, as long as there is something to pay. */
const paymentSlip: Page = (say, id, _query, { orders }) => {
  const order = [...orders.values()].flat().find(({ cart }) => cart.code === id);
  return {
    title: ['Pay-in slip', '繳費單', 'ใบชำระเงิน', 'Slip pembayaran', 'Phiếu nộp tiền'],
    body: order?.cancelReason
      ? `<p>${say(words.notToPay)}</p>`
      : list([`<div>${say(words.paymentCode)}<b>${encodeURIComponent(id)}</b></div>`]),
    hasCallButton: true,
  };
};

export const pages: Record<string, Page> = {
  '/blog/:id': blog,
  '/zh-hk/my_hueroom': (say) => ({
    title: ['Find your season', '找出你的季節色彩', 'ค้นหาฤดูของคุณ', 'Temukan musim Anda', 'Tìm mùa của bạn'],
    body: [
      ...['spring', 'summer', 'fall', 'winter'].map((season) => `<img src="/medias/profile/${season}.svg" alt=""> `),
      `<p>${say([
        'In twenty minutes an adviser in the store finds the colours that suit you. The result goes into your beauty profile.',
        '分店顧問只需二十分鐘，即可找出適合你的色彩，結果會存入你的美妝檔案。',
        'ที่ปรึกษาในร้านจะหาสีที่เหมาะกับคุณในยี่สิบนาที และบันทึกผลไว้ในโปรไฟล์ความงาม',
        'Dalam dua puluh menit penasihat di toko menemukan warna yang cocok. Hasilnya masuk ke profil kecantikan Anda.',
        'Trong hai mươi phút, chuyên viên tại cửa hàng sẽ tìm màu hợp với bạn. Kết quả được lưu vào hồ sơ làm đẹp.',
      ])}</p>`,
    ].join(''),
    hasCallButton: true,
  }),
  '/beauty-profile': howItWorksPage,
  '/faq': faq,
  '/member-faq': faq,
  '/tracking/:id': parcel,
  '/receipts/:id': receipt,
  '/payment-slips/:id': paymentSlip,
  ...accountPages,
  '/convenience-stores': convenienceStores,
  '/convenience-stores/:id': convenienceStores,
  ...legalPages,
  '/storePickUp': () => ({ title: words.chosen, body: '' }),
};

export const anyOtherPage: Page = () => ({ title: words.shop, body: '' });
