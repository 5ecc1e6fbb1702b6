import { NavigationService } from '@/navigation/navigation-service';
import { CategoryTagHorizontalScrollView } from '../grid-items/CategoryTagHorizontalScrollView';
import { hasTags, isTagPage } from './paging/list-request';
import { reportTagPressed } from './paging/tag-page';
import type { PagedList } from './paging/use-product-paging';

/** The tag service's tags of the products. On the page of a tag, another one replaces it; elsewhere it gets a page. */
export function RelatedTags({ list, state: { relatedKeywords, selectedKeywords }, paging }: PagedList) {
  if (!isTagPage(list) && !hasTags(list)) return null;
  if (relatedKeywords.length + selectedKeywords.length === 0) return null;
  const choose = (index: number) => {
    const tag = relatedKeywords[index] ?? '';
    const words = tag.split(' ');
    reportTagPressed(list, words);
    if (isTagPage(list)) {
      list.onRelatedKeywordClick?.({ original: tag, display: tag });
      paging.restart({ selectedKeywords: words });
    } else NavigationService.push('GeneralProductListPage', { nununiSelectedTag: tag, isAwooNununi: true });
  };
  return (
    <CategoryTagHorizontalScrollView data={relatedKeywords} selectedData={selectedKeywords} onTabBtnClick={choose} />
  );
}
