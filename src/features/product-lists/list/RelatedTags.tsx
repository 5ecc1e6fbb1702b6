import { NavigationService } from '@/navigation/navigation-service';
import { SteadyPlace } from '@/ui/states/SteadyPlace';
import { CategoryTagHorizontalScrollView, places } from '../grid-items/CategoryTagHorizontalScrollView';
import { hasTags, isTagPage } from './paging/list-request';
import { reportTagPressed } from './paging/tag-page';
import type { PagedList } from './paging/use-product-paging';

/** The tag service's tags of the products. On the page of a tag, another one replaces it; elsewhere it gets a page. */
export function RelatedTags({ list, state, paging }: PagedList) {
  const { relatedKeywords, selectedKeywords, areTagsComing, products, isLoading, hasFailed } = state;
  if (!isTagPage(list) && !hasTags(list)) return null;
  const choose = (index: number) => {
    const tag = relatedKeywords[index] ?? '';
    const words = tag.split(' ');
    reportTagPressed(list, words);
    if (isTagPage(list)) {
      list.onRelatedKeywordClick?.({ original: tag, display: tag });
      paging.restart({ selectedKeywords: words });
    } else NavigationService.push('GeneralProductListPage', { nununiSelectedTag: tag, isAwooNununi: true });
  };
  const isEmpty = relatedKeywords.length + selectedKeywords.length === 0;
  const hasNoProducts = !products?.length;
  if (isTagPage(list) ? isEmpty : hasNoProducts && hasFailed) return null;
  // A category's tags appear together with its products, or later in a place that was kept: neither moves the other.
  const isWaiting = areTagsComing || (hasTags(list) && hasNoProducts && isLoading);
  return (
    <SteadyPlace isEmpty={isEmpty && !isWaiting}>
      <CategoryTagHorizontalScrollView
        data={isWaiting ? places : relatedKeywords}
        selectedData={selectedKeywords}
        onTabBtnClick={choose}
      />
    </SteadyPlace>
  );
}
