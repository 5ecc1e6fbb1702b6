import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { I18n } from '@/config/language/i18n';
import { MarketHelper } from '@/config/market-helper';
import { LiveStreamBridge } from '@/features/live-stream';
import { offerReviewAchievement } from '@/features/reviews';
import type { ScreenProps } from '@/navigation/routes';
import { ask } from '@/store/ask';
import { DiscoverActions } from '@/store/discover/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { Screen } from '@/ui/layout/Screen';
import { useOnUncovered } from '@/ui/layout/use-on-return';
import { useOnReturnToApp } from '@/ui/layout/use-on-return-to-app';
import { useLoad } from '@/ui/states/page-load';
import { Spacing } from '@/ui/tokens/design-tokens';
import { LiveStreamSection } from '../live/LiveStreamSection';
import { DiscoverImages } from '../pictures';
import { BlogSection } from '../tab/BlogSection';
import { DiscoverSkeleton } from '../tab/DiscoverSkeleton';
import { pressBanner, pressQuickLink } from '../tab/open-entry';
import { ProductIconList } from '../tab/ProductIconList';
import { SwiperImage } from '../tab/SwiperImage';

/**
 * The third tab: banners, quick links, live streams and articles, as the middleware lays them out. The express layout
 * has no such tab, and opens it as a page.
 */
export default function Discover({ navigation }: ScreenProps<'Discover'>) {
  const load = useLoad(() => ask((done, failed) => DiscoverActions.getDiscoverComponentList(done, failed)));
  useOnReturnToApp(load.refresh);
  const { componentList, bannerImageList, linkTopList, liveStreamList, blogInfo } = useAppSelector(
    ({ discover }) => discover,
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the tab first opens
  useEffect(() => {
    InsiderTracker.sendEvent(InsiderStringKey.discoverPageView);
    offerReviewAchievement(navigation);
  }, []);
  useOnUncovered(() => FaEventLog.sendFAEventLog(FaEventName.MENU_DISCOVERY));

  const hasBanners = bannerImageList.length > 0;
  return (
    <Screen
      title={I18n.translate('home_button_bottom_discover')}
      back={MarketHelper.isShowHKExpressLayout() ? 'arrow' : 'none'}
      ground="page"
      load={load}
      placeholder={<DiscoverSkeleton />}
      isEmpty={componentList.length === 0}
      empty={{ picture: DiscoverImages.nothingToDiscover, text: I18n.translate('discover_label_empty') }}
      scrollProps={{ showsVerticalScrollIndicator: false }}
      contentStyle={styles.content}
    >
      <View>
        {hasBanners && <SwiperImage bannerItemList={bannerImageList} onBannerItemSelected={pressBanner} />}
        <ProductIconList iconList={linkTopList} isOverBanners={hasBanners} onClicklinkTopList={pressQuickLink} />
      </View>
      {liveStreamList.length > 0 && LiveStreamBridge.isEnableLiveStreaming() && (
        <LiveStreamSection entries={liveStreamList} />
      )}
      {blogInfo.map((section, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: sections need not have an id
        <BlogSection key={at} section={section} />
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacing.larger, paddingBottom: Spacing.larger } });
