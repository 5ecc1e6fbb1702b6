import { asList } from '@/basics/as-list';
import type { ProductWsDTO } from '@/records/product';
import { ask } from '@/store/ask';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import { productCodesAreEqual } from './product-codes';
import type { ProductsProvider } from './products-provider';

const coloursOf = (product: ProductWsDTO) => asList(product.ovraColorVariantProductData);

/** The product of a code. A colour variant's code gives its parent, with the variant's name, picture and reviews. */
function productOf(found: ProductWsDTO[], code: string): ProductWsDTO | undefined {
  const product = found.find(
    (one) =>
      productCodesAreEqual(one.code, code) ||
      coloursOf(one).some(({ productCode }) => productCodesAreEqual(productCode, code)),
  );
  const colour = product && coloursOf(product).find(({ productCode }) => productCode === code);
  if (!product || !colour) return product;
  return {
    ...product,
    code,
    defaultVariantCode: code,
    name: colour.productName ?? product.name,
    productNumberOfReview: colour.productNumberOfReview ?? product.productNumberOfReview,
    averageRating: colour.averageRating ?? product.averageRating,
    images: colour.productImage ? [{ url: colour.productImage }] : product.images,
  };
}

/** One search, whatever the number of codes. */
export class DefaultProductsProvider implements ProductsProvider {
  async getProducts({ codes, maxLength }: { codes: readonly string[]; maxLength?: number }) {
    // An empty query would find the whole shop.
    if (codes.length === 0) return [];
    try {
      const { products = [] } = await ask((onSuccess, onFailure) =>
        SkinAnalysisActions.searchProductsByCodes({ codes }, onSuccess, onFailure),
      );
      return codes.flatMap((code) => productOf(products, code) ?? []).slice(0, maxLength);
    } catch {
      return [];
    }
  }

  async getProductsWithPlaceholders({ codes }: { codes: readonly string[] }) {
    const products = await this.getProducts({ codes });
    return codes.map((code) => products.find(({ defaultVariantCode }) => defaultVariantCode === code));
  }
}
