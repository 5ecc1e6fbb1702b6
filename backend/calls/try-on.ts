/*
 * Supplies the virtual try-on with products, shades, looks and pictures. Products are chosen by
 * the range of shades of their kind, and `kits` translates that range into the kit's own category.
 * Hair has no place in `kits`, so hair colours go through their own two calls and stay out of the
 * make-up list.
 */
import { Bare, type Call, type Calls } from '../call';
import { campaigns } from '../layouts/campaigns';
import { banner } from '../layouts/layout';
import { hotLookList, hotLooks } from '../shop/hot-looks';
import { products, type Variant } from '../shop/products';

/** The try-on kit's settings, by the range of shades of a product. */
const kits: Partial<Record<string, string>> = {
  skin: 'foundation',
  lips: 'lipstick',
  blush: 'blush',
  eyes: 'eyeshadow',
  liner: 'eyeliner',
};

/**
 * Products without shades are tested as an empty range, which neither `kits` nor the hair test
 * accepts.
 */
const variantsIn = (isWanted: (range: string) => boolean) =>
  products.filter(({ kind }) => isWanted(kind.shades ?? '')).flatMap(({ variants }) => variants);

/** Brow pencils come in the shades of eyeliners. */
const categoryOf = ({ product: { kind } }: Variant) =>
  kind.name[0] === 'Brow Pencil' ? 'brow' : kits[kind.shades ?? ''];

function shadeRecord(variant: Variant) {
  const { shade } = variant;
  // Reads the three pairs of digits after the "#": "#B8236A" gives 184, 35 and 106. A variant
  // without a shade becomes 0, 0, 0.
  const [colorR, colorG, colorB] = [1, 3, 5].map((at) => Number.parseInt(shade?.hex.slice(at, at + 2) ?? '0', 16));
  return {
    category: categoryOf(variant),
    colorR,
    colorG,
    colorB,
    colorA: 255,
    intensity: 0.8,
    overlayAmount: 0.5,
  };
}

const record = (call: Call, variant: Variant) => ({
  productCode: variant.code,
  name: call.text(variant.product.name),
  shadeName: variant.shade && call.text(variant.shade.name),
  brand: variant.product.brand.name,
});

export const tryOnCalls = {
  appConfig: (call) =>
    ['BANNER', 'PRODUCT', 'SNAP', 'COLOR'].map((name, at) => {
      // With fewer than four campaigns the first one fills the remaining places; the blank one is
      // used when there are none.
      const { code, title, line } = campaigns[at] ??
        campaigns[0] ?? { code: '', title: ['', '', '', '', ''], line: ['', '', '', '', ''] };
      return { key: `MODIFACE_IMAGE_${name}`, value: call.origin + banner(call, `try-${code}`, title, line) };
    }),
  getModifaceProductList(call) {
    const lookId = call.query.categoryCode;
    const all = variantsIn((range) => range in kits);
    // A look names a colour for each kit category, and the first variant with that category and
    // exactly that hex is taken. Colours without a variant are skipped, and an unknown look gives
    // an empty list.
    const shown = lookId
      ? Object.entries(hotLooks.find(({ id }) => id === lookId)?.shades ?? {}).flatMap(
          ([category, hex]) => all.find((one) => categoryOf(one) === category && one.shade?.hex === hex) ?? [],
        )
      : all;
    // The shade goes out as JSON text within the answer, as a list of one. A brow pencil has the
    // category "brow" there, while makeupColorFamily follows its range of shades.
    return new Bare({
      hokLookProducts: shown.map((variant) => ({
        ...record(call, variant),
        makeupColorFamily: kits[variant.product.kind.shades ?? ''],
        shadeArrayJson: JSON.stringify([shadeRecord(variant)]),
      })),
    });
  },
  getModifaceHotlookList: (call) => new Bare({ hotlookList: hotLookList(call) }),
  // The ids follow the order of `kits`, from foundation as 1 to eyeliner as 5, so new entries
  // belong at the end.
  getModifaceFilterList: () => Object.values(kits).map((name, id) => ({ id: id + 1, name })),
  // The colour family is the last word of the English name, so "Ash Brown" belongs to "Brown" in
  // every language.
  getHairArProductsList: (call) =>
    new Bare({
      hairArProducts: variantsIn((range) => range === 'hair').map((variant) => ({
        ...record(call, variant),
        hairColorFamily: variant.shade?.name[0].split(' ').at(-1),
        colorHexCode: variant.shade?.hex,
        shineIntensity: 0.5,
        skinSmoothingAmount: 0.3,
      })),
    }),
  // The map keeps one entry per hex, so a colour sold by several products is listed once. Variants
  // without a shade share one entry, which is then dropped.
  getHairArCategoryList: (call) =>
    [...new Map(variantsIn((range) => range === 'hair').map(({ shade }) => [shade?.hex, shade])).values()].flatMap(
      (shade) =>
        shade
          ? [{ name: call.text(shade.name), colorFamily: shade.name[0].split(' ').at(-1), colorHexCode: shade.hex }]
          : [],
    ),
} satisfies Calls;
