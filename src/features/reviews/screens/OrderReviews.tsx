import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/use-app-selector';
import { Screen } from '@/ui/layout/Screen';
import { TabPages } from '@/ui/layout/TabPages';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { TestIds } from '@/ui/test-ids';
import { clipped } from '@/ui/tokens/clipped';
import { ScreenDimensions } from '@/ui/tokens/screen-dimensions';
import { PendingReviews, PendingReviewsHK } from '../member/PendingReviews';
import { RatingReviewBanner } from '../member/RatingReviewBanner';
import { SubmittedReviews, SubmittedReviewsHK } from '../member/SubmittedReviews';
import { tabTitle } from '../member/tabs';
import { ThankYou } from '../ThankYou';

const routes = [{ key: 'pending' }, { key: 'given' }];
const GIVEN = 1;

/** The member's ratings and reviews: the pending products, and the written reviews. */
export default function OrderReviews({ route, navigation }: ScreenProps<'my_account_ratingreview'>) {
  const [{ selected, order }] = useState(route.params ?? {});
  const [isEnhanced] = useState(() => Boolean(BuConfigFlags.isEnableReviewEnhancement()));
  const [index, setIndex] = useState(selected === GIVEN ? GIVEN : 0);
  const [pendingNum, setPendingNum] = useState<number>();
  const [givenNum, setGivenNum] = useState<number>();
  /** Of an earlier visit, until the list has loaded. */
  const knownNum = useAppSelector(({ orderReview }) => orderReview.reviewListResponse?.reviews?.length);
  const [isShowThankView, setShowThankView] = useState(false);
  const [reloads, setReloads] = useState(0);

  useEffect(() => {
    if (selected !== undefined) navigation.setParams({ selected: undefined });
  }, [selected, navigation]);

  const reload = () => setReloads((count) => count + 1);

  function showThank(): void {
    setShowThankView(true);
    reload();
  }

  function onPressTab(pressed: number): void {
    // The backend may have taken a moment to list the new review.
    if (isShowThankView) reload();
    setShowThankView(false);
    setIndex(pressed);
  }

  const [Pending, Submitted] = isEnhanced ? [PendingReviewsHK, SubmittedReviewsHK] : [PendingReviews, SubmittedReviews];
  const titles = [
    tabTitle(I18n.translate('myAccount_ratings_tabButton_pendingReviews'), pendingNum || undefined, isEnhanced),
    tabTitle(I18n.translate('myAccount_ratings_tabButton_givenReviews'), givenNum ?? knownNum ?? 0, isEnhanced),
  ];
  return (
    <Screen title={I18n.translate('myAccount_ratings_title')} ground="page" scrolls={false} reachesEnd>
      <RatingReviewBanner />
      {isShowThankView && <ThankYou ways={{ order_review_hk_review_history: () => setIndex(GIVEN) }} />}
      <TabPages
        navigationState={{ index, routes }}
        style={clipped}
        initialLayout={{ width: ScreenDimensions.screenWidth }}
        onIndexChange={setIndex}
        swipeEnabled={Platform.OS !== 'web'}
        renderTabBar={() => (
          <TabsStrip titles={titles} selected={index} onSelect={onPressTab} testID={TestIds.storeBtnTab} />
        )}
        renderScene={({ route: { key } }) =>
          key === 'pending' ? (
            <Pending order={order} reloads={reloads} onCount={setPendingNum} showThank={showThank} />
          ) : (
            <Submitted reloads={reloads} onCount={setGivenNum} />
          )
        }
      />
    </Screen>
  );
}
