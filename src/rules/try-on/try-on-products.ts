import { clamp } from '@/basics/geometry';
import type { TryOnProduct, TryOnShade } from '@/records/try-on';

/** A product as the middleware sends it: the shades may be a list or its JSON text. */
export interface TryOnProductRecord extends Omit<TryOnProduct, 'shadeArray' | 'shadeArrayJson'> {
  hairColorFamily?: string;
  makeupColorFamily?: string;
  shadeArray?: TryOnShade[] | string;
  shadeArrayJson?: TryOnShade[] | string;
}

const hexDigits = (value: string | number | undefined) =>
  clamp(Math.round(Number(value) || 0), 0, 255)
    .toString(16)
    .padStart(2, '0');

const hexColor = ({ colorR, colorG, colorB }: TryOnShade) =>
  `#${hexDigits(colorR)}${hexDigits(colorG)}${hexDigits(colorB)}`;

function shadesOf({ shadeArrayJson, shadeArray }: TryOnProductRecord): TryOnShade[] {
  const shades = shadeArrayJson ?? shadeArray ?? [];
  return typeof shades === 'string' ? JSON.parse(shades || '[]') : shades;
}

function correct(record: TryOnProductRecord): TryOnProduct {
  const [shadeArray, ...more] = shadesOf(record);
  const { hairColorFamily, makeupColorFamily, colorFamily, ...product } = record;
  return {
    ...product,
    colorFamily: hairColorFamily ?? makeupColorFamily ?? colorFamily,
    shadeArray,
    shadeArrayJson: shadeArray && [shadeArray, ...more],
  };
}

/** Make-up that the try-on kit can show: products with a shade, in the colour of their first one. */
export const makeupToTryOn = (records: TryOnProductRecord[]): TryOnProduct[] =>
  records.map(correct).flatMap((product) => {
    const { shadeArray } = product;
    return shadeArray ? [{ ...product, color: hexColor(shadeArray) }] : [];
  });

/** Hair colours that the kit can show: those with a family and a colour. */
export const hairColorsToTryOn = (records: TryOnProductRecord[]): TryOnProduct[] =>
  records
    .map(correct)
    .map((product) => ({
      ...product,
      colorHexCode: product.colorHexCode || (product.shadeArray && hexColor(product.shadeArray)),
    }))
    .filter(({ colorFamily, colorHexCode }) => colorFamily && colorHexCode?.length === 7);
