import type { ProductWsDTO } from '@/records/product';
import { ask } from '@/store/ask';
import { PdpActions } from '@/store/pdp/actions';
import { productSearch } from '@/store/search/product-search';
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
  pdpApi: (productCode) =>
    ask<ProductWsDTO>((onSuccess, onFailure) =>
      PdpActions.getProductDetail({ productCode, fields: 'DEFAULT', isRecommendation: true, onSuccess, onFailure }),
    ),
});

/** One search for all codes, then one detail request after another for those that the search did not answer. */
export class LegacyProductsProvider implements ProductsProvider {
  private readonly dependencies: LegacyDependencies;

  constructor(dependencies: LegacyDependencies) {
    this.dependencies = dependencies;
  }

  async getProducts({ codes, maxLength }: { codes: readonly string[]; maxLength?: number }) {
    return (await this.fillSlots(codes, maxLength)).flatMap((product) => product ?? []);
  }

  getProductsWithPlaceholders({ codes }: { codes: readonly string[] }) {
    return this.fillSlots(codes);
  }

  private async fillSlots(codes: readonly string[], maxLength = Number.POSITIVE_INFINITY) {
    const slots: (ProductWsDTO | undefined)[] = [];
    // An empty query would find the whole shop.
    if (codes.length === 0) return slots;
    const listed = await this.dependencies.plpApi(codes).catch(() => undefined);
    for (const code of codes) {
      if (slots.filter(Boolean).length >= maxLength) break;
      // Some services use the codes of variants, others those of base products ("BP_401400").
      const product = listed?.find((one) => one.defaultVariantCode === code || one.code === code);
      slots.push(product ?? (await this.dependencies.pdpApi(code).catch(() => undefined)));
    }
    return slots;
  }
}
