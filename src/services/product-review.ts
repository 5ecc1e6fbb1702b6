import { ProductReviewActions } from '@/store/product-review/actions';
import { defineCalls } from './engine/define-calls';

export const ProductreviewSaga = defineCalls(ProductReviewActions, {});
