import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/tokens/design-tokens';
import { CategoryKeywords } from './CategoryKeywords';
import { unfiltered } from './paging/list-state';
import type { PagedList } from './paging/use-product-paging';
import { RelatedTags } from './RelatedTags';

/** The content above the products, which scrolls with them. */
export function ListHeader({ toolbar, ...paged }: PagedList & { toolbar: ReactNode }) {
  const { list, paging } = paged;
  const isAbove = list.awooNununiRelatedKeywordStyle === 'above';
  const tags = <RelatedTags {...paged} />;
  return (
    <>
      {list.couponHeader}
      {list.customHeader}
      {isAbove && tags}
      {toolbar}
      {!isAbove && tags}
      {!isAbove && !list.showFilterBar && <View style={styles.gap} />}
      {!isAbove && list.relatedKeywords && (
        <CategoryKeywords
          relatedKeywords={list.relatedKeywords}
          onFound={(keyword, codes) => {
            list.onRelatedKeywordClick?.(keyword);
            // The products of the keyword replace the category's.
            const relatedProductCodes = codes.join(',');
            paging.restart({ ...unfiltered, keyword, relatedProductCodes, currentQuery: undefined });
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ gap: { height: 30, backgroundColor: Colors.white } });
