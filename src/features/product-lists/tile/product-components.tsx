import type { ProductProps } from '../types';
import { Product } from './Product';
import { ProductModel } from './product-model';

/** Where a product list has its related keywords. */
const RelatedKeywordEnumStyleType = {
  /** Above the toolbar: the page of a tag. */
  ABOVE: 'above',
  /** Below it: lists of a category. */
  BELOW: 'below',
} as const;

export const ProductComponents = {
  Product,
  ProductInColumn: (props: ProductProps) => <Product {...props} isRowMode={false} />,
  ProductModel,
  RelatedKeywordEnumStyleType,
};
