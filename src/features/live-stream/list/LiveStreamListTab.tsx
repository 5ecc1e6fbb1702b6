import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { I18n } from '@/config/language/i18n';
import { SearchHeader } from '@/features/search';
import { NavigationService } from '@/navigation/navigation-service';
import { askToSignIn } from '@/navigation/sign-in';
import type { LiveCategory } from '@/records/live-stream';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { PageImages } from '@/ui/pictures/page-images';
import { LazyLoading } from '@/ui/states/LazyLoading';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { usePollingLoad } from '../use-polling-load';
import { CategoryChips } from './CategoryChips';
import { TabType } from './tab-type';
import { COMING_SOON, categoryText, loadTab } from './tab-videos';
import { VideoList } from './VideoList';

const emptyTexts = {
  [TabType.Follow]: 'live_stream_no_related_follow',
  [TabType.Latest]: 'live_stream_no_related_latest',
  [TabType.Explore]: 'live_stream_no_related_explore',
};

interface Props {
  tabType: TabType;
  isShown: boolean;
  categories: LiveCategory[];
  /** Read once, when the tab is first shown. */
  selectedCatName?: string;
  /** A load found nothing while the tab was shown. */
  onEmpty?: () => void;
}

/** One tab of the list. It keeps its chips and videos while another is shown. */
export function LiveStreamListTab({ tabType, isShown, categories, selectedCatName, onEmpty }: Props) {
  const comingSoon = { cat_id: COMING_SOON, cat_name: I18n.translate('live_stream_category_comingsoon') };
  const chips = tabType === TabType.Latest ? [comingSoon, ...categories] : categories;
  const [chosen, setChosen] = useState(() => {
    const chip = chips.find(({ cat_name }) => cat_name === selectedCatName);
    return chip && [chip.cat_id];
  });
  const [isLoadingMore, setLoadingMore] = useState(false);
  const isMember = useAppSelector(() => MemberSession.isLogin());
  const category = categoryText(chips, chosen);
  const load = usePollingLoad(() => loadTab(tabType, category), category, isShown);

  const { data } = load;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once an answer, or an empty tab could never be looked at
  useEffect(() => {
    if (isShown && data?.videos.length === 0) onEmpty?.();
  }, [data]);

  function toggle({ cat_id, cat_name }: LiveCategory) {
    InsiderTracker.sendEvent(InsiderStringKey.liveClickOnTopic, { livestream_topic: cat_name ?? '' });
    setChosen((ids = []) => (ids.includes(cat_id) ? ids.filter((id) => id !== cat_id) : [...ids, cat_id]));
  }

  async function reloadAtEnd() {
    if (data?.isAllLoaded || isLoadingMore) return;
    setLoadingMore(true);
    await load.refresh();
    setLoadingMore(false);
  }

  return (
    <View style={isShown ? styles.tab : styles.hidden}>
      <SearchHeader
        placeHolder={I18n.translate('live_stream_searchBarPlaceholder')}
        placeholderTextColor={Palette.textMuted}
        isTextfieldEnable={false}
        isShowCameraBtn={false}
        onFocus={() => NavigationService.navigate('LiveStreamSearchMain')}
        style={styles.search}
      />
      <CategoryChips chips={chips} chosen={chosen ?? []} onPress={toggle} />
      <VideoList
        load={load}
        videos={data?.videos}
        empty={{
          picture: tabType === TabType.Follow ? PageImages.follow_notfound() : PageImages.video_notfound(),
          text: I18n.translate(emptyTexts[tabType]),
          // Guests follow nobody.
          button:
            tabType === TabType.Follow && !isMember
              ? { label: I18n.translate('login'), onPress: () => askToSignIn(null) }
              : undefined,
        }}
        onEndReached={reloadAtEnd}
        // A constant height: the list treats every change of its length as a new end, and would load without a pause.
        ListFooterComponent={
          <View style={styles.foot}>
            <LazyLoading isFocused={isLoadingMore} />
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  hidden: { display: 'none' },
  foot: { height: 40 },
  search: { marginHorizontal: Spacing.base, marginVertical: Spacing.small },
});
