import { lookup } from '../lookup';
import { type Brand, brands, ownBrand } from './brands';
import { pathTo } from './categories';
import { isDevice, isTool, type Kind, kinds } from './kinds';
import { describe, type Text } from './languages';
import type { FlashSale } from './prices';
import { type Shade, shadesOf } from './shades';
import { type Flavour, flavourOf } from './words';

export interface Variant {
  code: string;
  product: Product;
  size?: string;
  shade?: Shade;
  /** In Hong Kong dollars, before any offer. */
  price: number;
  stock: number;
}

export interface Product {
  /** "BP_" and the code of the default variant. */
  code: string;
  kind: Kind;
  brand: Brand;
  flavour: Flavour;
  name: Text;
  variants: [Variant, ...Variant[]];
  /** Main category, group and kind. */
  department: string;
  /** The discount: 0.2 for 20 %. */
  markdown: number;
  offer?: 'buy2save20' | 'buy3pay2';
  flashSale?: FlashSale;
  /** Of the reviews that it came with, newest first. */
  stars: number[];
  /** Their average. */
  rating: number;
  reviews: number;
  /** How well it sells: 0 is the best seller. */
  rank: number;
  traits: Traits;
}

/** Properties of some products. */
interface Traits {
  isNew?: boolean;
  prescription?: boolean;
  adultOnly?: boolean;
  preOrder?: boolean;
  approved?: boolean;
  refill?: boolean;
  halal?: boolean;
  /** Delivered by a supplier of its own. */
  supplier?: string;
  /** Its price in points in the redemption centre. */
  points?: number;
  /** How often one member may redeem it, and for how many more days. */
  quota?: number;
  daysToRedeem?: number;
  /** Given away with an order, and not sold. */
  isSample?: boolean;
  /** Card holders pay less, elite members less still. */
  hasCardPrices?: boolean;
  /** Its page shows the price after its offer. */
  hasEndPrice?: boolean;
  hasGifts?: boolean;
  hasVideo?: boolean;
  stampCampaign?: string;
  /** A gift for a bag of a certain value; not sold. */
  isGift?: boolean;
  /** Available by subscription too, or by subscription only. */
  subscription?: 'optional' | 'only';
  /** A code that comes by e-mail. */
  isVirtual?: boolean;
  isMemberCard?: boolean;
}

/** `fee` and `freeFrom` are in Hong Kong dollars. */
export const suppliers = lookup({
  S01: { name: 'Hearth & Hollow Trading', days: 5, fee: 25, freeFrom: 200 },
  S02: { name: 'Bluecoat Electronics', days: 3, fee: 50, freeFrom: 800 },
});

/** Nappies and pads of another size cost the same. */
const sizeFactors: Record<string, number> = {
  '5pcs': 4.2,
  '10pcs': 7.9,
  '3 x 80pcs': 2.7,
  '3pcs': 2.6,
  '150ml': 1.4,
  '200ml': 1.25,
  'M 52pcs': 1,
  'L 44pcs': 1,
  '30cm 12pcs': 1,
};

/** Larger packs cost more, but less per unit of content. */
function sizeFactor(size: string, at: number): number {
  return at === 0 ? 1 : (sizeFactors[size] ?? 1 + at * 0.55);
}

/** A pseudo-random number for a product, the same at every start, distributed over the range. */
const spread = (seed: number, range: number) => Math.floor((((seed * 2654435761) % 4294967296) / 4294967296) * range);

function traitsOf(kind: Kind, at: number, seed: number): Traits {
  const { code } = kind.category;
  return {
    isNew: seed % 9 === 4,
    refill: kind.shape === 'pump' && at === 1,
    halal: seed % 3 === 0 && !isTool(kind),
    hasCardPrices: code === 'face-cream' && at === 1,
    hasEndPrice: code === 'face-cream' && at === 0,
    hasGifts: code === 'eye-cream' && at === 2,
    subscription: code === 'fish-oil' ? (['optional', 'only'] as const)[at] : undefined,
    hasVideo: code === 'serum' && at === 0,
    stampCampaign:
      code === 'lotion' && at === 2 ? 'TRAVEL' : code === 'sleeping-mask' && at === 0 ? 'TOWELS' : undefined,
    prescription: code === 'pain-patch' && at === 2,
    adultOnly: code === 'intimate-wash' && at === 2,
    preOrder: code === 'hair-dryer' && at === 2,
    approved: code === 'face-roller' && at === 2,
    supplier: isDevice(kind) && at === 1 ? 'S02' : code === 'bath-salts' ? 'S01' : undefined,
    points: seed % 17 === 2 ? 500 + (seed % 5) * 250 : undefined,
    quota: seed % 85 === 70 ? 1 : undefined,
    daysToRedeem: seed % 34 === 2 ? 6 + (seed % 4) * 10 : undefined,
  };
}

function stockOf(seed: number, at: number): number {
  if ((seed + at * 5) % 19 === 7) return 0;
  return (seed + at) % 13 === 3 ? 3 : 60 + spread(seed + at, 200);
}

/** Stars with about this average, now and then few. */
function starsFor(average: number, count: number): number[] {
  const fewest = average < 4.2 ? 2 : 3;
  let sum = 0;
  return Array.from({ length: count }, (_, at) => {
    const isUnhappy = at % 9 === 4 && average < 4.7;
    const stars = isUnhappy ? fewest : Math.min(5, Math.max(fewest, Math.round(average * (at + 1) - sum)));
    sum += stars;
    return stars;
  });
}

function createProduct(kind: Kind, at: number, seed: number): Product {
  const department = pathTo(kind.category)[0]?.code ?? '';
  const makers = brands.filter((brand) => brand.departments.includes(department));
  const brand = makers[(at * 2 + seed) % makers.length] ?? ownBrand;
  const flavour = flavourOf(department, seed);
  const base = 400_000 + seed * 20;
  const price = kind.price * ([1, 1.35, 0.8][at] ?? 1) * (brand === ownBrand ? 0.75 : 1);
  const traits = traitsOf(kind, at, seed);
  // In line with the rank, the best sellers would have 89, 90, 91… reviews and the same stars.
  const mixed = seed + (seed - 1) * (seed - 4);
  // Nobody has tried what is still to come, and few what is new.
  const reviews = traits.preOrder ? 0 : 4 + spread(mixed + 7, traits.isNew ? 12 : 180);
  const stars = starsFor(3.6 + spread(mixed, 14) / 10, reviews);
  const shades = kind.shades ? shadesOf(kind.shades) : [];
  const product = {
    code: `BP_${base}`,
    kind,
    brand,
    flavour,
    department,
    name: describe(kind.name, flavour.words),
    markdown: seed % 4 === 1 ? 0.1 + spread(seed, 4) / 10 : 0,
    offer: seed % 7 === 3 ? 'buy2save20' : seed % 11 === 5 ? 'buy3pay2' : undefined,
    flashSale: seed % 23 === 6 ? 'day' : seed % 23 === 14 ? 'night' : undefined,
    stars,
    rating: Math.round((stars.reduce((sum, one) => sum + one, 0) / (reviews || 1)) * 10) / 10,
    reviews,
    rank: spread(seed + 3, 1000),
    traits,
  } as Product;
  const variants = (shades.length > 0 ? shades : kind.sizes).map((option, index): Variant => {
    const size = typeof option === 'string' ? option : undefined;
    return {
      code: String(base + index),
      product,
      size,
      shade: typeof option === 'string' ? undefined : option,
      price: price * (size ? sizeFactor(size, index) : 1),
      stock: stockOf(seed, index),
    };
  });
  product.variants = variants as [Variant, ...Variant[]];
  return product;
}

const perKind = 3;

export const products: Product[] = kinds.flatMap((kind, row) =>
  Array.from({ length: perKind }, (_, at) => createProduct(kind, at, row * perKind + at + 1)),
);

/** "Trial Size Rose Toner". Chinese names the form last. */
function inForm(name: Text, form: Text): Text {
  const [en, , th, id, vi] = describe(name, [form]);
  return [en, name[1] + form[1], th, id, vi];
}

const sampleWords: Text = ['Trial Size', '試用裝', 'ขนาดทดลอง', 'Ukuran Coba', 'dùng thử'];

function createSample(original: Product, at: number): Product {
  const code = String(900_001 + at);
  const name = inForm(original.name, sampleWords);
  const own = { code: `BP_${code}`, name, markdown: 0, offer: undefined, flashSale: undefined };
  const sample: Product = { ...original, ...own, traits: { isSample: true } };
  // The last one has run out.
  sample.variants = [{ code, product: sample, size: '5ml', price: 0, stock: at === sampledKinds.length - 1 ? 0 : 500 }];
  return sample;
}

const sampledKinds = ['gel-cleanser', 'toner', 'serum', 'essence'];

/** One of these is free with every order. No search finds them. */
export const samples: Product[] = sampledKinds
  .flatMap((code) => products.find(({ kind }) => kind.category.code === code) ?? [])
  .map(createSample);

const giftWords: Text = ['Gift Size', '贈品裝', 'ขนาดของแถม', 'Ukuran Hadiah', 'quà tặng'];

/** Larger than the gift made of it. */
const isFullSize = ({ size = '' }: Variant) => size.endsWith('ml') && Number.parseInt(size, 10) > 30;

/** A bag that has earned a gift gets one of these. The last one has run out. */
export const gifts: Product[] = products
  .filter(({ variants }, at) => at % 21 === 9 && isFullSize(variants[0]))
  .slice(0, 3)
  .map((original, at) => {
    const code = String(910_001 + at);
    const own = { code: `BP_${code}`, name: inForm(original.name, giftWords), markdown: 0 };
    const gift: Product = { ...original, ...own, offer: undefined, flashSale: undefined, traits: { isGift: true } };
    gift.variants = [{ code, product: gift, size: '30ml', price: 0, stock: at === 2 ? 0 : 500 }];
    return gift;
  });

/** Added automatically with the product that `hasGifts`: the first two from a certain quantity on. */
export const productGifts = samples.slice(0, 3).map((original, at) => {
  const code = String(930_001 + at);
  const gift: Product = { ...original, code: `BP_${code}`, traits: { isGift: true } };
  gift.variants = [{ ...original.variants[0], code, product: gift }];
  return { gift, from: at < 2 ? 300 : 0, units: at === 1 ? 2 : 1 };
});

const voucherWords: Text = ['E-Voucher', '電子換領券', 'อีเวาเชอร์', 'E-Voucher', 'phiếu điện tử'];

/** Sold as a code, to be redeemed in a store. Not found by searches. */
const virtualProducts: Product[] = products.slice(0, 1).map((original) => {
  const own = { code: 'BP_920001', name: inForm(original.name, voucherWords), markdown: 0 };
  const voucher: Product = { ...original, ...own, offer: undefined, flashSale: undefined, traits: { isVirtual: true } };
  voucher.variants = [{ code: '920001', product: voucher, price: original.variants[0].price, stock: 500 }];
  return voucher;
});

const cardName: Text = ['Member Card', '會員卡', 'บัตรสมาชิก', 'Kartu Member', 'Thẻ thành viên'];

/** Makes an online account's owner a card holder, once its order is paid. Not found by searches. */
const memberCards: Product[] = products.slice(0, 1).map((original) => {
  const own = { code: 'BP_MEMBERCARD', name: cardName, brand: ownBrand, markdown: 0, stars: [], rating: 0, reviews: 0 };
  const card: Product = { ...original, ...own, offer: undefined, flashSale: undefined, traits: { isMemberCard: true } };
  card.variants = [{ code: 'MEMBERCARD', product: card, price: 30, stock: 5000 }];
  return card;
});

const byCode = new Map<string, Variant>();
for (const product of [
  ...products,
  ...samples,
  ...gifts,
  ...productGifts.map(({ gift }) => gift),
  ...virtualProducts,
  ...memberCards,
])
  for (const variant of product.variants) byCode.set(variant.code, variant);

/** By the code of a variant, or of a base product (any case), which stands for its default variant. */
export const findVariant = (code: string | undefined): Variant | undefined =>
  byCode.get((code ?? '').replace(/^bp_/i, ''));
