/*
 * Fetches the codes of further personal products through the store, with pages counted from 1.
 * Without `totalItem` the first page already counts as the last.
 */
import type { TopicProducts } from '@/records/catalogue';
import { MemberSession } from '@/session/member-session';
import { CategoryActions } from '@/store/category/actions';
import { currentStore, dispatch } from '@/store/current-store';
import type { ProductListProps } from '../product-list-props';

const pageSize = 20;

/**
 * With 40 products, page 1 covers 20 and is not the last; page 2 covers 40 and is.
 */
export const isLastPersonalPage = ({ totalItem = 0 }: ProductListProps, page: number): boolean =>
  pageSize * page >= totalItem;

/**
 * Requests the next products that may interest the shopper. Their codes are stored, and `done` gets the page's number.
 */
export function nextPersonalPage(
  props: ProductListProps,
  page: number,
  done: (page: number) => void,
  onFailure: (error: unknown) => void,
): void {
  const own: string | undefined = currentStore.state()?.category.youMayInterestList?.category_id;
  const params = {
    categoryCode: (MemberSession.isLogin() && own) || props.category,
    categoryName: props.sourceKeyword?.original,
    currentPage: page + 1,
  };
  // The page number sits under a key with the reply's own language, such as `tag_en`; without it,
  // the requested number counts.
  const onSuccess = (reply: TopicProducts) => done(reply[`tag_${reply.lang}`]?.currentPage ?? page + 1);
  dispatch(CategoryActions.getPersonalizedProductId(params, onSuccess, onFailure));
}
