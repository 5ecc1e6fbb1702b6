import type {
  FinderResults,
  FoundationFinderMatch,
  FoundationFinderSuggestionRequest,
} from '@/records/foundation-finder';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import type { Text } from '../shop/languages';
import { currentPrice, pricesOf, runningSale } from '../shop/prices';
import { findVariant, type Product, products, type Variant } from '../shop/products';
import { shadesOf } from '../shop/shades';
import { answers, partsOf } from './questions';

/** The products that the finder suggests, and the answers for each. The first of equal matches is used. */
const suits: Record<string, string[]> = {
  BP_401120: ['combination', 'normal', 'pores', 'lines', 'long_wear'],
  BP_401140: ['dry', 'sensitive', 'moisture', 'lines'],
  BP_401160: ['oily', 'oil_control', 'pores', 'long_wear'],
  BP_401100: ['normal', 'sensitive', 'spots', 'sun_care'],
  BP_401180: ['dry', 'moisture', 'sun_care'],
  BP_401200: ['oily', 'combination', 'acne', 'oil_control'],
};
const foundations = Object.keys(suits).flatMap((code) => products.filter((product) => product.code === code));
const isFor = (product: Product, key: string) => !!suits[product.code]?.includes(key);
const idOf = ({ brand }: Product) => Number(brand.code.slice(1));

const tones = shadesOf('skin').map(({ hex }) => hex.slice(1));
const lightness = (hex: string) => [0, 2, 4].reduce((sum, at) => sum + Number.parseInt(hex.slice(at, at + 2), 16), 0);

/** The index of the most similar tone, from light to dark. */
function toneOf(hex: string): number {
  const gaps = tones.map((tone) => Math.abs(lightness(tone) - lightness(hex)));
  return gaps.indexOf(Math.min(...gaps));
}

/** A known shade takes precedence over the selfie, whose file name contains the skin's colour. */
function bestTone({ image = '', userResult }: FoundationFinderSuggestionRequest, chosen: string[]): number {
  const known = userResult.best.hexcolor;
  if (/^[\da-f]{6}$/i.test(known)) return toneOf(known);
  const skin = /^selfie-([\da-f]{6})\./i.exec(image)?.[1];
  const shift = Number(chosen.includes('sun_kissed')) - Number(chosen.includes('bright'));
  return Math.max(0, Math.min(tones.length - 1, (skin ? toneOf(skin) : 2) + shift));
}

function matchOf(call: Call, variant: Variant | undefined): FoundationFinderMatch {
  if (!variant) return {};
  const { product, shade } = variant;
  const { regular } = pricesOf(variant, call.market);
  const current = currentPrice(variant, call.market, runningSale(call.shop));
  const benefits = answers.filter(({ key }) => /moisture|_(care|wear|control)/.test(key) && isFor(product, key));
  return {
    product_code: variant.code,
    base_product_code: product.code,
    brand: product.brand.name,
    brandCode: idOf(product),
    title: call.text(product.name),
    hexcolor: shade?.hex.slice(1),
    color_code: shade && call.text(shade.name),
    image: `/medias/products/${variant.code}-front.svg`,
    original_price: call.price(regular).formattedValue,
    discount_price: current < regular ? call.price(current).formattedValue : '',
    tags: benefits.map(({ text }) => partsOf(call, text)[0]?.toUpperCase() ?? ''),
    sensitive_skin: { active: isFor(product, 'sensitive'), title: 'SENSITIVE SKIN' },
  };
}

const tip: Text = [
  'Blend from the middle of your face outwards, and check the shade on your jaw in daylight.',
  '由面部中央向外推開，並在日光下於下顎位置檢查色號。',
  'เกลี่ยจากกลางหน้าออกด้านนอก แล้วเช็กเฉดสีที่กรามในแสงธรรมชาติ',
  'Baurkan dari tengah wajah ke luar, lalu periksa warnanya di rahang di bawah cahaya alami.',
  'Tán từ giữa mặt ra ngoài và kiểm tra tông ở quai hàm dưới ánh sáng ban ngày.',
];

/** The tone is determined by the selfie and the look, the product by the other answers. */
export function suggest(call: Call): FinderResults {
  const request: FoundationFinderSuggestionRequest = call.body;
  const { filters, brand_id: brandId, userResult } = request;
  if (!Array.isArray(filters) || !userResult?.best) throw new Refusal('E400', 'filters and userResult are required');
  const chosen = filters.map((id) => answers.find((answer) => answer.id === id)?.key ?? '');
  if (chosen.includes('')) throw new Refusal('E400', 'Unknown answer');

  const worn = findVariant(String(userResult.best.productCode))?.product;
  // Without a selfie the shopper has selected their foundation, and looks for another brand's shade, or for one
  // product's.
  const isWorn = (product: Product) => !request.image && product.brand === worn?.brand;
  const fitOf = (product: Product) => chosen.filter((key) => isFor(product, key)).length;
  const wanted = foundations.find((one) => one === findVariant(request.productCode)?.product);
  const isOffered = (product: Product) => (wanted ? product === wanted : !isWorn(product));
  const [product] = foundations
    .filter((one) => (brandId ? idOf(one) === brandId : isOffered(one)))
    .sort((a, b) => fitOf(b) - fitOf(a));
  // A concealer's shade is not representative of the skin.
  if (!product || (worn && !foundations.includes(worn)))
    return { status: 1000, success: false, light: {}, best: {}, darker: {} };

  const tone = bestTone(request, chosen);
  // A sold-out shade is replaced by the most similar available one.
  const inStock = product.variants.filter((variant) => call.shop.stockOf(variant) > 0);
  const gaps = inStock.map((variant) => Math.abs(product.variants.indexOf(variant) - tone));
  const at = gaps.indexOf(Math.min(...gaps));
  const [light, best, darker] = [at - 1, at, at + 1].map((place) => matchOf(call, inStock[place]));
  const oneOfEachBrand = [...new Map(foundations.map((one) => [one.brand, one])).values()];
  return {
    status: 1000,
    success: true,
    light,
    best,
    darker,
    promotion_code: 'GLOW50',
    sensitiveSkin: chosen.includes('sensitive'),
    tips: call.text(tip),
    other_available_brands: oneOfEachBrand.map((one) => ({
      id: idOf(one),
      name: one.brand.name,
      img_url: `/medias/brands/${one.brand.code}.svg`,
    })),
  };
}
