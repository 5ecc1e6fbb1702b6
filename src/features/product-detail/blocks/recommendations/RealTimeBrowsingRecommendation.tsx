import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { SideScroll } from '@/ui/layout/SideScroll';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';
import { resultOf } from './load-recommendations';
import { PictureLink } from './ProductPicture';
import { inColumnsOfTwo } from './recommendation-rules';

const SIDE = 131;

/** Pictures of products related to the shopper's recent browsing, in two lines. The title is the first tile. */
export function RealTimeBrowsingRecommendation({ page }: BlockProps) {
  const { data: products = [], recommendInfo } = resultOf(page, 'RealTimeBrowsingRecommendation') ?? {};
  if (products.length === 0) return null;
  const title = I18n.translate('recommendation_realTime_title');
  const tiles = [
    <View key="title" style={styles.title}>
      <CustomText role="heading" variant="heading" color="accent">
        {title}
      </CustomText>
    </View>,
    ...products.map((one) => <PictureLink key={one.code} product={one} side={SIDE} recommendInfo={recommendInfo} />),
  ];
  return (
    <Block isFullWidth>
      <SideScroll role="group" aria-label={title} contentContainerStyle={styles.columns}>
        {inColumnsOfTwo(tiles).map((column) => (
          <View key={column[0]?.key} style={styles.column}>
            {column}
          </View>
        ))}
      </SideScroll>
    </Block>
  );
}

const styles = StyleSheet.create({
  columns: { gap: Spacing.smaller, paddingHorizontal: Spacing.base },
  column: { gap: Spacing.smaller },
  title: {
    width: SIDE,
    height: SIDE,
    justifyContent: 'center',
    padding: Spacing.small,
    borderRadius: Spacing.rounded.tiny,
    backgroundColor: Palette.accentTint,
  },
});
