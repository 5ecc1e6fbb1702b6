import type { ColorVariant, ProductWsDTO } from '@/records/product';

/** The product in the colour that was selected on its tile. A colour has no price and no picture of its own. */
export function inColour(product: ProductWsDTO, colour: ColorVariant): ProductWsDTO {
  const stockLevelStatus = colour.stockStatusLevel ?? colour.stockLevelStatus;
  return {
    ...product,
    variantCode: colour.productCode,
    name: colour.name ?? product.name,
    masterBrand: colour.masterBrand ?? product.masterBrand,
    stock: stockLevelStatus ? { stockLevelStatus } : undefined,
  };
}
