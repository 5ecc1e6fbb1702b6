import { clamp } from '@/basics/geometry';
import { matchShade } from '@/platform/try-on/analysis';
import type { Look } from '@/platform/try-on/types';
import type { TryOnProduct } from '@/records/try-on';

/** The places for make-up, in the order of their tabs. Each has one product. */
export const slotTypes = [
  'lipstick',
  'lipliner',
  'eyeshadow',
  'eyeliner',
  'mascara',
  'brow',
  'blush',
  'foundation',
] as const;
export type SlotType = (typeof slotTypes)[number];

export interface ModifaceEffectSlot {
  type: SlotType;
  product?: TryOnProduct;
}

export function slotOf(product?: TryOnProduct): SlotType | undefined {
  const category = product?.shadeArray?.category?.toLowerCase();
  return slotTypes.find((type) => type === (category === 'lipcolor' ? 'lipstick' : category));
}

/** A number from the backend, which may be a text or missing. */
export function amountOf(value: unknown): number {
  const number = Number.parseFloat(String(value));
  return Number.isNaN(number) ? 0.5 : clamp(number, 0, 1);
}

function atStrength(product: TryOnProduct | undefined, strength: number | undefined) {
  if (strength === undefined || product?.shadeArray?.intensity === undefined) return product;
  return { ...product, shadeArray: { ...product.shadeArray, intensity: strength, overlayAmount: strength } };
}

/** Every slot with its product; a later product replaces an earlier one. By default each has its own strength. */
export const effectsOf = (products: TryOnProduct[], strength?: number): ModifaceEffectSlot[] =>
  slotTypes.map((type) => ({
    type,
    product: atStrength(products.filter((product) => slotOf(product) === type).at(-1), strength),
  }));

export const makeUpLook = (effects: ModifaceEffectSlot[]): Look =>
  Object.fromEntries(
    effects.flatMap(({ type, product }) =>
      product?.color ? [[type, { color: product.color, strength: amountOf(product.shadeArray?.intensity) }]] : [],
    ),
  );

export function hairLook(product: TryOnProduct | undefined, level: number): Look {
  if (!product?.colorHexCode) return {};
  const { colorHexCode: color, shineIntensity, skinSmoothingAmount } = product;
  return {
    hair: {
      color,
      strength: amountOf(level),
      shine: amountOf(shineIntensity),
      smoothing: amountOf(skinSmoothingAmount),
    },
  };
}

/** For each scanned colour, the most similar product of its slot; in the order of `products`. */
export function productsLike(scanned: Look, products: TryOnProduct[]): TryOnProduct[] {
  const matches = slotTypes.flatMap((type) => {
    const color = scanned[type]?.color;
    return color
      ? matchShade(
          color,
          products.filter((product) => slotOf(product) === type),
        ).slice(0, 1)
      : [];
  });
  return products.filter((product) => matches.includes(product));
}
