import type { VariantOption } from '@/records/product';
import { ProductUtils, type VARIANT_TYPE } from '@/rules/product/product-utils';
import { isSoldOut } from './setting';
import type { ProductPage } from './types';

/** A size or a colour to choose. */
export interface VariantChoice {
  code: string;
  name: string;
  /** With its "#". */
  colour: string | undefined;
  isSoldOut: boolean;
}

export const variantKindOf = ({ variant }: ProductPage): VARIANT_TYPE =>
  ProductUtils.determineProductVariantType(variant);

function optionsOf({ product, variant }: ProductPage): VariantOption[] {
  const options = ProductUtils.getProductVariantOptions(product);
  return options.length > 0 ? options : (variant.baseOptions?.[0]?.options ?? []);
}

export function choicesOf(page: ProductPage): VariantChoice[] {
  const kind = variantKindOf(page);
  if (kind === 'NONE') return [];
  const choices = optionsOf(page).map((option) => {
    // A colour without a name has a single qualifier, which `getProductOption` does not read.
    const hex = ProductUtils.getQualifier(option, 'COLOR');
    return {
      code: option.code ?? '',
      name:
        kind === 'COLOR'
          ? ProductUtils.getQualifier(option, 'COLORNAME')
          : ProductUtils.getProductOption(option, 'SIZE')[1],
      colour: hex ? `#${hex.replaceAll('#', '')}` : undefined,
      // The current variant's own stock is newer than the list, and in express mode that of the store.
      isSoldOut: isSoldOut(option.code === page.variantCode ? page.stock : option.stock),
    };
  });
  // A size without a text cannot be distinguished from the others.
  return choices.filter(({ code, name }) => code && (name || kind === 'COLOR'));
}
