import { I18n } from '@/config/language/i18n';
import type { FoundationProduct, FoundationShade } from '@/records/beauty-profile';
import type { ProductWsDTO } from '@/records/product';
import { fetchProfilePage } from '../../page/fetch-profile-page';
import { loadProduct } from '../../products/load-product';
import { createProductsProvider } from '../../products/products-provider';

const labels = {
  lighter: 'foundationFinder_resultPage_buttonLighter',
  best: 'foundationFinder_resultPage_buttonBest',
  darker: 'foundationFinder_resultPage_buttonDarker',
};
export type ShadeKey = keyof typeof labels;

export interface ShadeEntry extends FoundationShade {
  key: ShadeKey;
  label: string;
  /** The base product, where it was found. */
  product?: ProductWsDTO;
  /** The shade's own product, where it was found. Without it the shade cannot be bought. */
  variant?: ProductWsDTO;
}

const isShadeKey = (key: string): key is ShadeKey => Object.keys(labels).includes(key);

/** The summary lacks the shades' base products when that request failed. It is repeated with the summary. */
const askBaseProducts = async () => (await fetchProfilePage('tagging'))?.product?.foundationProduct?.baseProductCode;

/**
 * The shades of a result in its own order, each with its products. If a product fails, only its own shade is affected.
 */
export async function loadShades(result: FoundationProduct): Promise<ShadeEntry[]> {
  const baseProductCode = result.baseProductCode ?? (await askBaseProducts());
  if (!baseProductCode) return [];
  const bases = await createProductsProvider().getProducts({ codes: [...new Set(Object.values(baseProductCode))] });
  return Promise.all(
    Object.keys(result)
      .filter(isShadeKey)
      .map(async (key) => {
        const code = result[key]?.productCode;
        const product = code ? bases.find((base) => base.code === baseProductCode[code]) : undefined;
        const detail = code && product ? await loadProduct(code).catch(() => undefined) : undefined;
        const variant = detail?.code === code ? detail : undefined;
        return { ...result[key], key, label: I18n.translate(labels[key]), product, variant };
      }),
  );
}
