import { EnvConstants } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { ProductWsDTO } from '@/records/product';
import type { GlowscanProductEntry, GlowscanRoutineEntry, RoutineStep, SkinConcern } from '@/records/skin-analysis';
import type { ImageSource } from '@/ui/media/image-source';
import { BeautyImages } from '@/ui/pictures/beauty';
import { getConcernSummary } from './catalogue';

export const routineSteps: readonly RoutineStep[] = [
  'cleanse',
  'tone',
  'mask',
  'activate',
  'moisturize',
  'protect',
  'supplement',
];

/** The catalogue's codes of those entries that name a product. */
export const productCodesOf = (entries: (GlowscanProductEntry | undefined)[]): string[] =>
  entries.flatMap((entry) => (entry?.detail?.sku ? `BP_${entry.detail.sku}` : []));

/** The products of the day's or the night's routine, separated by commas. */
export function getProductList(routines: GlowscanRoutineEntry[] | undefined, isDay: boolean): string {
  if (!Array.isArray(routines) || routines.length < 2) return '';
  return productCodesOf(routineSteps.map((step) => routines[isDay ? 0 : 1]?.[step])).join(',');
}

/** The three basic steps of the beauty profile; one without a product has only a picture. */
export function getGlowscanRoutineProudcts<Product>(
  routine?: { cleanse?: Product; toner?: Product; cream?: Product } | null,
) {
  const step = (code: string, name: string, product: Product | undefined, picture: () => ImageSource) => ({
    label: MessageCatalogue.getMessage(code) || I18n.translate(`skinResult_basic_${name}`),
    product: product ?? { image: picture() },
  });
  return [
    step('BP_SKINCARE_CLEANSE', 'cleanse', routine?.cleanse, BeautyImages.glowscan_beautyProfile_Cleanse),
    step('BP_SKINCARE_TONER', 'toner', routine?.toner, BeautyImages.glowscan_beautyProfile_Toner),
    step('BP_SKINCARE_CREAM', 'mask', routine?.cream, BeautyImages.glowscan_beautyProfile_Maks),
  ];
}

const MISSING = 'N.A.';

/** The CRM service's data about the first product for a concern. */
export function getInsider1stProductParameters(
  products: ProductWsDTO[] | undefined,
  concern: SkinConcern | undefined,
): Record<string, string> {
  const product = Array.isArray(products) ? products[0] : undefined;
  if (!product || !concern) return {};
  const picture = product.images?.[0]?.url;
  return {
    product_id: product.code || MISSING,
    product_name: product.name || MISSING,
    brand_name: product.masterBrand?.name || MISSING,
    taxonomy: product.categoryNameLevels?.at(-1)?.name || MISSING,
    image_url: picture ? EnvConstants.TOLVARY_IMAGE() + picture : MISSING,
    currency: product.ovraPrice?.currencyIso || MISSING,
    skin_concern: getConcernSummary(concern),
  };
}
