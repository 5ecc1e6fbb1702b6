import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Skeleton, SkeletonBox } from '@/ui/states/Skeleton';
import { Colors, Spacing, Theme } from '@/ui/tokens/design-tokens';

const { zeplinSize } = Theme;
/** The width that each card takes, its margins included. */
export const cardWidth = zeplinSize(215);
const cardHeight = zeplinSize(162);
/** The cards' shadows, and the count below them. */
export const carouselHeight = cardHeight + 24;

/** The shape of the carousel, at its height: what is below it stays where it is. */
export const BannerCarouselPlaceholder = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Skeleton style={[styles.cards, style]}>
    <SkeletonBox width={cardWidth} height={cardHeight} style={bannerCard} />
    <SkeletonBox width={cardWidth} height={cardHeight} style={bannerCard} />
  </Skeleton>
);

const styles = StyleSheet.create({
  cards: { height: carouselHeight, flexDirection: 'row', overflow: 'hidden' },
  card: {
    width: cardWidth - 6,
    height: cardHeight,
    marginHorizontal: 3,
    marginVertical: 7,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Colors.whiteSeven,
    overflow: 'hidden',
  },
});
export const bannerCard = styles.card;
