import type { ColorVariant, ProductWsDTO } from '@/records/product';

/** The product in the colour that was chosen on its tile. A colour brings no price and no picture of its own. */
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
