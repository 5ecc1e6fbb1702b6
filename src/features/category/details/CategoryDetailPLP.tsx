import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ProductList, type ProductListProps } from '@/features/product-lists';
import type { CategoryRecord } from '@/records/catalogue';
import { AppConfigActions } from '@/store/app-config/actions';
import { dispatch } from '@/store/current-store';
import { Colors, Spacing } from '@/ui/tokens/design-tokens';

interface Props
  extends Pick<
    ProductListProps,
    | 'query'
    | 'selectedSubCategory'
    | 'searchCategory'
    | 'awooSearchCategory'
    | 'otherCategory'
    | 'onOtherCategoryClick'
    | 'isFromYouMayInterested'
    | 'totalItem'
    | 'relatedKeywords'
    | 'sourceKeyword'
    | 'onRelatedKeywordClick'
    | 'onScrollSmartRecommendationSection'
    | 'plpLoadingComplete'
    | 'onApiCallIsSuccess'
  > {
  /** The tab's own category. */
  category?: CategoryRecord;
}

/** The products of one tab, after the waiting room. */
export function CategoryDetailPLP({ category, ...list }: Props) {
  const [queueITInit, setQueueITInit] = useState(false);
  useEffect(() => {
    dispatch(AppConfigActions.passWaitingRoom('CategoryDetailContent plp enter', () => setQueueITInit(true)));
  }, []);
  if (!queueITInit) return null;
  const isTopic = Boolean(list.sourceKeyword);
  return (
    <ProductList
      {...list}
      category={category?.categoryCode}
      productType={category}
      hotBrands={category?.hotBrands}
      isCategory
      isEnableLoading={false}
      addToCartAnimation={false}
      showFilterBar={Boolean(list.query) || !list.isFromYouMayInterested}
      radiusFilter
      isDisableFilterCategory
      // Ads and tags belong to categories.
      showAds={!isTopic}
      isAwooNununi={!isTopic && BuConfigFlags.isTagServicePageOn() === true}
      awooNununiRelatedKeywordStyle="below"
      handleIPhoneXPaddingBottom
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: {
    overflow: 'hidden',
    borderTopLeftRadius: Spacing.rounded.base,
    borderTopRightRadius: Spacing.rounded.base,
    backgroundColor: Colors.whiteTwo,
  },
});
