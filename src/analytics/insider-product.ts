import { EnvConstants } from '@/config/build/build-config';
import { InsiderProduct, RNInsider } from '@/platform/insider';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { MemberSession } from '@/session/member-session';
import { amount } from './event-items';

/** A product as the app's pages hold it, with further fields of the try-on and promotion pages. */
export type CrmProduct = ProductWsDTO & {
  currency?: string;
  topPromotion?: { tag?: string };
  shadeArray?: { category?: string };
};

export type PageKind = '' | 'confirmation_page_view' | 'product_detail_page_view';

const none = '-';

const pictureOf = ({ images }: CrmProduct): string => {
  const url = images?.[0]?.url;
  if (!url) return none;
  return /^https?:/.test(url) ? url : EnvConstants.TOLVARY_IMAGE() + url;
};

function categoriesOf(product: CrmProduct, pageKind: PageKind): string[] {
  const taxonomy = ProductUtils.getTaxonomy();
  const categories =
    pageKind === 'confirmation_page_view'
      ? (product.categoryNameLevels ?? []).map(({ name }) => name ?? '')
      : taxonomy.length
        ? taxonomy
        : [''];
  return product.isTintly ? [...categories, product.shadeArray?.category ?? ''] : categories;
}

function describe(product: CrmProduct, pageKind: PageKind, taxonomy: string[], quantity: number): InsiderProduct {
  const { oldPrice, productPrice, currency } = ProductUtils.getAnalyticsParameters(product);
  const categories = categoriesOf(product, pageKind);
  const described = RNInsider.createNewProduct(
    product.code || product.productCode || none,
    product.name || product.productName || none,
    taxonomy.length ? taxonomy : categories,
    pictureOf(product),
    amount(oldPrice),
    currency || product.currency || MemberSession.getAPICurrParam(),
  ).setCustomAttributeWithString('product_promotion', product.topPromotion?.tag ?? none);
  if (!pageKind) return described;

  described.setQuantity(quantity);
  if (productPrice !== oldPrice) described.setSalePrice(amount(productPrice));
  if (pageKind === 'confirmation_page_view') return described.setCustomAttributeWithString('subCategory', none);

  const brand = product.masterBrand?.name;
  if (brand) described.setCustomAttributeWithString('brand_name', brand);
  return described
    .setCustomAttributeWithString('tax1', ProductUtils.getTax(0))
    .setCustomAttributeWithString('tax2', ProductUtils.getTax(1))
    .setCustomAttributeWithString('category_name', categories[0] || none)
    .setCustomAttributeWithString('subcategory_name_lv2', categories[1] || none)
    .setCustomAttributeWithString('subcategory_name_lv3', categories[2] || none);
}

/** A product in the format of the CRM service; an empty one when there is nothing to describe. */
export function formatInsiderProductData(
  product: CrmProduct | null | undefined,
  pageKind: PageKind = '',
  taxonomy: string[] = [],
  quantity = 1,
): InsiderProduct {
  try {
    return product ? describe(product, pageKind, taxonomy, quantity) : new InsiderProduct();
  } catch {
    return new InsiderProduct();
  }
}
