import type { ProductListOrigin } from '../types';
import type { ProductListProps } from './product-list-props';

const notSet = 'not set';

/** The list's name in shopping events. */
export interface ListName {
  item_list_id: string;
  item_list_name: string;
  item_list_detail: string;
}

/** For tiles of a list without a name. */
export const unnamedOrigin: ProductListOrigin = { prevPageId: notSet, prevPageTitle: notSet };

const detailOf = (kind: string, text?: string) => (text ? `${kind}|${text}` : notSet);

/** A name of its kind; without one the id is used. Without either, neither is set. */
function named(kind: string, name?: string, id?: string, item_list_detail = notSet): ListName {
  const item_list_name = name ? `${kind}_${name}` : notSet;
  return { item_list_name, item_list_id: id || item_list_name, item_list_detail };
}

function categoryPath({ searchCategory, selectedSubCategory, productType }: ProductListProps): string | undefined {
  const [top] = searchCategory?.split('/') ?? [];
  const sub = selectedSubCategory?.name;
  const type = productType?.name;
  if (!top || !sub || !type) return type;
  return sub === type ? `${top}|${sub}` : `${top}|${sub}|${type}`;
}

export function listName(props: ProductListProps): ListName {
  const { brandname, productBrandCode, listTitle, promotionPayload: promotion, query, category, productType } = props;
  const template = props.cameFromTemplate?.toLowerCase() ?? '';

  if (brandname || productBrandCode || template.includes('brand')) {
    const detail = detailOf('BrandListPage', brandname);
    if (promotion) return named('brand', promotion.name, promotion.id, detail);
    const name = brandname || listTitle;
    return named('brand', name, name && productBrandCode, detail);
  }
  if (props.isFromSearch) return named('search', query, undefined, detailOf('Search', query));
  if (category || template.includes('category')) {
    const detail = detailOf('CategoryListPage', listTitle);
    if (promotion) return named('category', promotion.name, promotion.id, detail);
    if (productType) return named('category', categoryPath(props), productType.categoryCode, detail);
    return named('category', listTitle, listTitle && category, detail);
  }
  if (props.isFromHomePage) return named('homepage', listTitle, listTitle);
  return template.includes('promo') ? named('promotion', promotion?.name, promotion?.id) : named('', undefined);
}
