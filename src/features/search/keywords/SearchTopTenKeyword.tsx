/*
 * Ranks the market's popular keywords: places up to three as crowned cards side by side, the
 * others as rows below. Both kinds take the same entry, draw the same trend picture and report a
 * press to one shared search function. The split goes by the rank in each entry, not by its
 * position, and within each group the order received is kept. The rank is also the React key, so
 * it must be unique within a group.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { TopKeyword } from '@/records/search';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { panelStyles } from './panel-styles';
import { RankingImages } from './pictures';

interface Props {
  /** Shown in this order. */
  keywords?: TopKeyword[];
  searchProcess: (keyword: string) => void;
}

/**
 * Holds functions, not pictures, so a picture is made when a trend is drawn.
 */
const trends: Record<string, () => ReturnType<typeof RankingImages.search_up>> = {
  up: RankingImages.search_up,
  same: RankingImages.search_same,
};
/**
 * Anything but "up" and "same", a missing trend included, gets the downward picture. The empty
 * default only gives the lookup a string to work with.
 */
const Trend = ({ trend = '' }: Pick<TopKeyword, 'trend'>) => (
  <AppImage source={(trends[trend] ?? RankingImages.search_down)()} style={styles.trend} />
);

/**
 * Picks the crown and the box in matching metal. Bronze is the fallback for whatever is not 1 or
 * 2; the caller passes ranks up to 3 only, so in a list that counts from 1 it means third place.
 */
function crownOf(rank: number) {
  if (rank === 1) return { crown: RankingImages.search_crown_gold(), box: RankingImages.search_crown_box_gold() };
  if (rank === 2) return { crown: RankingImages.search_crown_silver(), box: RankingImages.search_crown_box_silver() };
  return { crown: RankingImages.search_crown_bronze(), box: RankingImages.search_crown_box_bronze() };
}

interface EntryProps {
  entry: TopKeyword;
  onPress: () => void;
}

/**
 * The place number sits inside the crown picture, and the keyword and trend inside the box, which
 * is stretched to the width of the card. The touch area reaches 40 further up, but not sideways,
 * where the next card stands.
 */
function CrownCard({ entry, onPress }: EntryProps) {
  const { crown, box } = crownOf(entry.rank);
  return (
    <CustomTouchableOpacity
      aria-label={entry.modifykeyword}
      hitSlop={{ top: 40 }}
      onPress={onPress}
      style={styles.card}
    >
      <AppImage source={crown} style={styles.crown}>
        <CustomText style={styles.place}>{entry.rank}</CustomText>
      </AppImage>
      <AppImage source={box} resizeMode="stretch" style={styles.box}>
        <View style={styles.boxed}>
          <CustomText numberOfLines={2} style={styles.best}>
            {entry.modifykeyword}
          </CustomText>
          <Trend trend={entry.trend} />
        </View>
      </AppImage>
    </CustomTouchableOpacity>
  );
}

/**
 * The touch area grows to the left and right only, so that a press between two rows is not claimed
 * by both.
 */
const Row = ({ entry, onPress }: EntryProps) => (
  <CustomTouchableOpacity
    aria-label={entry.modifykeyword}
    hitSlop={{ left: 20, right: 20 }}
    onPress={onPress}
    style={styles.row}
  >
    <View style={styles.square}>
      <CustomText style={styles.rank}>{entry.rank}</CustomText>
    </View>
    <Trend trend={entry.trend} />
    <CustomText numberOfLines={1} style={styles.keyword}>
      {entry.modifykeyword}
    </CustomText>
  </CustomTouchableOpacity>
);

/** What the market searches for most. */
export function SearchTopTenKeyword({ keywords = [], searchProcess }: Props) {
  // Shared by cards and rows. The keyboard closes after the search has been handed over.
  const search = ({ modifykeyword }: TopKeyword) => {
    // An entry without a word is still drawn with its rank, but a press on it does nothing and
    // leaves the keyboard as it is.
    if (!modifykeyword) return;
    searchProcess(modifykeyword);
    Keyboard.dismiss();
  };
  // Ranks 4, 2, 1, 3 give the cards 2, 1, 3 and then the row 4: a list that puts second place
  // before first shows the winner in the middle.
  const isBest = ({ rank }: TopKeyword) => rank <= 3;
  return (
    <View style={panelStyles.panel}>
      <View style={panelStyles.header}>
        <AppImage source={Images.icon_fire()} style={panelStyles.icon} />
        <CustomText role="heading" style={panelStyles.title}>
          {I18n.translate('top_10_search')}
        </CustomText>
      </View>
      <View style={styles.cards}>
        {keywords.filter(isBest).map((entry) => (
          <CrownCard key={entry.rank} entry={entry} onPress={() => search(entry)} />
        ))}
      </View>
      {keywords
        .filter((entry) => !isBest(entry))
        .map((entry) => (
          <Row key={entry.rank} entry={entry} onPress={() => search(entry)} />
        ))}
    </View>
  );
}

const { zeplinSize } = Theme;
/**
 * The cards share the width equally up to a maximum each, so fewer than three stay centred instead
 * of stretching across the panel.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.smaller },
  card: { flex: 1, maxWidth: zeplinSize(108), alignItems: 'center' },
  crown: { width: zeplinSize(42), height: zeplinSize(36), alignItems: 'center', justifyContent: 'flex-end' },
  place: {
    fontFamily: Typography.fontFamily.bold,
    fontSize: Typography.zeplin.font12,
    lineHeight: Typography.zeplin.font12 * 1.2,
    marginBottom: zeplinSize(8),
    color: Colors.black,
  },
  box: { width: '100%', height: zeplinSize(72) },
  boxed: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.smallest, padding: Spacing.smaller },
  best: { fontFamily: Typography.fontFamily.medium, fontSize: Typography.zeplin.font13, textAlign: 'center' },
  trend: { width: zeplinSize(14), height: zeplinSize(14) },
  row: { minHeight: zeplinSize(32), flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  square: {
    width: zeplinSize(20),
    height: zeplinSize(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Colors.grey,
  },
  rank: { fontSize: Typography.zeplin.font11, color: Colors.brownishGrey },
  keyword: { flex: 1, fontSize: Typography.zeplin.font14 },
});
