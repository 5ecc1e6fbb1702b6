import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { I18n } from '@/config/language/i18n';
import { LiveStreamBridge, loadCategories, loadVideos, usePollingLoad } from '@/features/live-stream';
import { NavigationService } from '@/navigation/navigation-service';
import type { PageComponentEntry } from '@/records/page-component';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { Skeleton, SkeletonBox } from '@/ui/states/Skeleton';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { Section } from '../tab/Section';
import { liveCards } from './live-cards';
import { VideoCard } from './VideoCard';

const { zeplinSize } = Theme;

/** All videos, of every category. */
const loadSorted = async () => LiveStreamBridge.getSortedVideoList(await loadVideos('0'));

const openList = () => NavigationService.navigate('LiveStreamList');

function openTopic(title: string): void {
  InsiderTracker.sendEvent(InsiderStringKey.liveClickOnTopic, { livestream_topic: title });
  NavigationService.navigate('LiveStreamList', { selectedCatName: title });
}

const InterestCard = ({ entry }: { entry: PageComponentEntry }) => (
  <View style={styles.card}>
    <AppImage source={{ uri: entry.image }} style={StyleSheet.absoluteFill} />
    {entry.subComponentChildVOList?.map(({ title = '' }) => (
      <CustomTouchableOpacity key={title} role="link" onPress={() => openTopic(title)} style={styles.topic}>
        <CustomText variant="captionStrong" numberOfLines={2} style={styles.topicTitle}>
          {title}
        </CustomText>
        <AppImage source={Images.icon_arrow_gray()} style={styles.arrow} />
      </CustomTouchableOpacity>
    ))}
  </View>
);

const MoreCard = ({ entry }: { entry: PageComponentEntry }) => (
  <CustomTouchableOpacity
    role="link"
    aria-label={I18n.translate('discover_label_moreStreams')}
    onPress={openList}
    style={styles.card}
  >
    <AppImage source={{ uri: entry.image }} style={StyleSheet.absoluteFill} />
  </CustomTouchableOpacity>
);

/** Reserves the strip's space, so that the articles below do not jump. */
const Placeholder = () => (
  <Skeleton style={styles.waiting}>
    <SkeletonBox width={zeplinSize(156)} height={zeplinSize(276)} />
    <SkeletonBox width={zeplinSize(226)} height={zeplinSize(276)} />
  </Skeleton>
);

/** The strip of live streams. `entries` are the layout's own cards, which are before and behind the videos. */
export function LiveStreamSection({ entries }: { entries: PageComponentEntry[] }) {
  /** Requested once, before the first list of videos. */
  const categories = useRef<Promise<unknown>>(undefined);
  const load = usePollingLoad(async () => {
    categories.current ??= loadCategories();
    await categories.current;
    return loadSorted();
  }, 'all');
  const cards = load.data ? liveCards(entries, load.data) : [];
  const title = I18n.translate('discover_label_liveStream');
  if (load.status === 'loading') {
    return (
      <Section title={title}>
        <Placeholder />
      </Section>
    );
  }
  if (cards.length === 0) return null;
  return (
    <Section title={title} onViewAll={openList}>
      {cards.map((card) => {
        if (card.kind === 'video') return <VideoCard key={card.key} video={card.video} />;
        const Card = card.kind === 'interests' ? InterestCard : MoreCard;
        return <Card key={card.key} entry={card.entry} />;
      })}
    </Section>
  );
}

const styles = StyleSheet.create({
  waiting: { flexDirection: 'row', gap: Spacing.small },
  card: {
    width: zeplinSize(156),
    minHeight: zeplinSize(260),
    justifyContent: 'flex-end',
    gap: Spacing.smaller,
    padding: Spacing.small,
    overflow: 'hidden',
    borderRadius: Spacing.rounded.small,
  },
  topic: {
    minHeight: Spacing.touch,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: Spacing.small,
    paddingRight: Spacing.smaller,
    borderRadius: Spacing.rounded.large,
    backgroundColor: Palette.surface,
  },
  topicTitle: { flex: 1 },
  arrow: { width: 14, height: 14 },
});
