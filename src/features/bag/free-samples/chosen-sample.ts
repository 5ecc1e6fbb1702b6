import type { CartValidationResult, CartWsDTO, OrderEntryWsDTO } from '@/records/cart';
import { CartDeliveryHelper } from '@/rules/bag/cart-delivery-helper';
import { ProductUtils } from '@/rules/product/product-utils';

/** The sample that the cart holds, unless the cart cannot be ordered with it. */
export function chosenSample(cart: CartWsDTO, validation?: CartValidationResult): OrderEntryWsDTO | undefined {
  const { getOutOfStockProduct, getInsufficientProduct, getDeliveryNotSupportedProduct } = CartDeliveryHelper;
  const errorEntries = [getOutOfStockProduct, getInsufficientProduct, getDeliveryNotSupportedProduct].flatMap((find) =>
    find(cart.entries, validation),
  );
  return cart.entries?.find((entry) => entry.freeSample && !CartDeliveryHelper.checkIsErrorEntry(entry, errorEntries));
}

export const sampleCode = (entry: OrderEntryWsDTO | undefined): string =>
  ProductUtils.getProductVariantCode(entry?.product);
