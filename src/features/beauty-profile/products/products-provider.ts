import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { ProductWsDTO } from '@/records/product';
import { DefaultProductsProvider } from './default-products-provider';
import { getDependenciesWithSaga, LegacyProductsProvider } from './legacy-products-provider';

/** Loads products by their codes, in the same order. It never rejects: products that are not found are left out. */
export interface ProductsProvider {
  getProducts(wanted: { codes: readonly string[]; maxLength?: number }): Promise<ProductWsDTO[]>;
  /** One entry for each code. */
  getProductsWithPlaceholders(wanted: { codes: readonly string[] }): Promise<(ProductWsDTO | undefined)[]>;
}

/** The provider that the market has chosen. */
export const createProductsProvider = (): ProductsProvider =>
  BuConfigFlags.shouldUseNewProductListApi()
    ? new DefaultProductsProvider()
    : new LegacyProductsProvider(getDependenciesWithSaga());
