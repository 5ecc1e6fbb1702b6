import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { CmsComponent } from '@/records/cms';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { TestIds } from '@/ui/test-ids';
import { Colors, Spacing } from '@/ui/tokens/design-tokens';
import { ProductList } from './ProductList';
import type { ListIdentity } from './product-list-props';

/** One tab: products by their codes, separated by blanks, else those of a category. */
type CarouselTab = Pick<CmsComponent, 'title' | 'productCodes' | 'categories'>;

interface Props {
  data?: CarouselTab[];
  promotionPayload?: ListIdentity['promotionPayload'];
  /** Name of the page's template. */
  template?: string;
}

const codesOf = ({ productCodes }: CarouselTab = {}): string[] => productCodes?.split(' ').filter(Boolean) ?? [];

/** A few sets of products on a landing page, each under a tab. */
export function ProductCarouselComponent({ data, promotionPayload, template }: Props) {
  const tabs = Array.isArray(data) ? data : [];
  const [index, setIndex] = useState(0);
  const bar = tabs.length > 0 && (
    <TabsStrip
      titles={tabs.map(({ title = '' }) => title)}
      selected={index}
      onSelect={setIndex}
      color={Colors.bluishPurple}
      testID={TestIds.brandLandingBestBuy}
    />
  );
  return (
    <ProductList
      productCodeArray={codesOf(tabs[index])}
      category={tabs[index]?.categories}
      listTitle={tabs[index]?.title}
      isCategory
      isFromPromotionLandingPage
      isEnableLoading={false}
      addToCartAnimation={false}
      scrollEnabled={false}
      promotionPayload={promotionPayload}
      cameFromTemplate={template}
      customFirstView={bar}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', overflow: 'hidden', borderRadius: Spacing.rounded.base },
});
