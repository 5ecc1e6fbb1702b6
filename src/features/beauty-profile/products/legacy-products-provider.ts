import type { ProductWsDTO } from '@/records/product';
import { ask } from '@/store/ask';
import { productSearch } from '@/store/search/product-search';
import { loadProduct } from './load-product';
import type { ProductsProvider } from './products-provider';

export interface LegacyDependencies {
  plpApi(codes: readonly string[]): Promise<ProductWsDTO[] | undefined>;
  pdpApi(code: string): Promise<ProductWsDTO | undefined>;
}

/** The product search and the product detail of the store. */
export const getDependenciesWithSaga = (): LegacyDependencies => ({
  async plpApi(codes) {
    // Without the global loading flag: a card that loads must not block the page around it.
    const found = await ask((onSuccess, onFailure) =>
      productSearch({ query: codes.join(','), page: 0, pageSize: 0, onSuccess, onFailure }),
    );
    return found.products;
  },
  pdpApi: loadProduct,
});

/**
 * One search for all codes, then one detail request after another for those that the search did not answer. One entry
 * for each code, until there are `maxLength` products. Never rejects.
 */
async function fillSlots(
  { plpApi, pdpApi }: LegacyDependencies,
  codes: readonly string[],
  maxLength = Number.POSITIVE_INFINITY,
) {
  const slots: (ProductWsDTO | undefined)[] = [];
  // An empty query would find the whole shop.
  if (codes.length === 0) return slots;
  const listed = await plpApi(codes).catch(() => undefined);
  for (const code of codes) {
    if (slots.filter(Boolean).length >= maxLength) break;
    // Some services use the codes of variants, others those of base products ("BP_401400").
    const product = listed?.find((one) => one.defaultVariantCode === code || one.code === code);
    slots.push(product ?? (await pdpApi(code).catch(() => undefined)));
  }
  return slots;
}

export const getProductsFromPlpAndPdp = async (
  dependencies: LegacyDependencies,
  codes: readonly string[],
  maxLength?: number,
) => (await fillSlots(dependencies, codes, maxLength)).flatMap((product) => product ?? []);

export const getProductsFromPlpAndPdpWithPlaceholders = (dependencies: LegacyDependencies, codes: readonly string[]) =>
  fillSlots(dependencies, codes);

/** The provider of markets whose search cannot look up codes exactly. */
export class LegacyProductsProvider implements ProductsProvider {
  private readonly dependencies: LegacyDependencies;

  constructor(dependencies: LegacyDependencies) {
    this.dependencies = dependencies;
  }

  getProducts = ({ codes, maxLength }: { codes: readonly string[]; maxLength?: number }) =>
    getProductsFromPlpAndPdp(this.dependencies, codes, maxLength);

  getProductsWithPlaceholders = ({ codes }: { codes: readonly string[] }) =>
    getProductsFromPlpAndPdpWithPlaceholders(this.dependencies, codes);
}
