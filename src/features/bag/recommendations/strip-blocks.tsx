import { memo, useEffect, useRef, useState } from 'react';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { HorizontalProductList } from '@/features/content';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO } from '@/records/product';
import { storeState } from '@/store/current-store';
import { underOverlay } from '@/store/under-overlay';
import { useAppSelector } from '@/store/use-app-selector';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { returnToCurrentBag } from '../saved/saved-list';
import type { Bag, BagActions, BagBlock } from '../scene/types';
import { hasRecommendations } from './ask-for-recommendations';
import { FullWidth, ProductStrip } from './ProductStrip';
import { recentlyViewed } from './recently-viewed';

const SavedProducts = memo(function SavedProducts({ actions }: { actions: BagActions }) {
  const entries = useAppSelector((state) => state.cart.nexttimepurchase?.orderEntries);
  const moving = useRef(new Set<string>()).current;
  async function moveToBag(code: string): Promise<void> {
    // A tile reports the same press twice.
    const isSaved = storeState().cart.nexttimepurchase?.orderEntries?.some(({ product }) => product?.code === code);
    if (!isSaved || moving.has(code)) return;
    moving.add(code);
    await underOverlay(async () => {
      await returnToCurrentBag(code);
      await actions.reloadMyBagMain();
    });
    moving.delete(code);
  }
  return (
    <ProductStrip
      isSaveForLater
      title={I18n.translate('mybag_section_title_savedForLater')}
      orderEntryList={entries}
      onPressAddToCart={moveToBag}
      onViewAll={() => NavigationService.push('SaveForLater')}
    />
  );
});

/** Recommendations of the CRM service: for the shopper, or related to a product. */
const InsiderStrip = memo(function InsiderStrip({ product }: { product?: ProductWsDTO }) {
  const title = product ? 'cartPage_section_title_purchasedTogether' : 'cartPage_section_title_recommendForYou';
  return (
    <FullWidth>
      <HorizontalProductList
        key={product?.code}
        config={{
          tvyComponentId: 'InsiderProductModule',
          marginLeftRight: 16,
          marginUpDown: 10,
          insiderKeyType: product ? 'InsiderCartPurchased' : 'InsiderCartRecommend',
          isWithProduct: Boolean(product),
          productDetail: product,
          insiderTitle: I18n.translate(title),
          isHiddenSeparator: true,
        }}
      />
    </FullWidth>
  );
});

const YouMayAlsoLike = memo(function YouMayAlsoLike() {
  const productlist = useAppSelector((state) => state.search.insiderRecommendationProductList);
  return (
    <ProductStrip
      title={I18n.translate('mybag_section_title_youMayAlsoLike')}
      items={productlist}
      onViewAll={() => NavigationService.push('MyBagYouMayAlsoLikeProductList', { productlist: productlist ?? [] })}
    />
  );
});

/** Searched at every visit: the bag's tab stays mounted while the shopper looks at more products. */
const RecentlyViewed = memo(function RecentlyViewed() {
  const isInFront = useIsInFront();
  const [products, setProducts] = useState<ProductWsDTO[]>();
  useEffect(() => {
    // After a failure the last ones stay.
    if (isInFront) recentlyViewed().then((found) => found.length > 0 && setProducts(found));
  }, [isInFront]);
  return <ProductStrip title={I18n.translate('mybag_section_title_recentlyViewed')} items={products} />;
});

const lastBought = ({ cart }: Bag) =>
  cart.entries?.findLast(({ product, freeSample }) => !product?.isFreeGift && !freeSample)?.product;

/** Strips are below the first screenful, and render after it. */
const strip = (id: string, Block: BagBlock['Block'], when: (bag: Bag) => unknown = () => true): BagBlock => ({
  id,
  Block,
  shownIn: 'both',
  when: (bag) => bag.isComplete && Boolean(when(bag)),
});

export const stripBlocks: BagBlock[] = [
  strip(
    'savedProducts',
    ({ bag }) => <SavedProducts actions={bag.actions} />,
    () => BuConfigFlags.myBagShowSaveForLater(),
  ),
  strip('purchasedTogether', ({ bag }) => <InsiderStrip product={lastBought(bag)} />, lastBought),
  strip('youMayAlsoLike', () => <YouMayAlsoLike />, hasRecommendations),
  strip(
    'recommended',
    () => <InsiderStrip />,
    (bag) => bag.isEmpty || !hasRecommendations(),
  ),
  strip('recentlyViewed', () => <RecentlyViewed />),
];
