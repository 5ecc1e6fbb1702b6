import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { O2aiTracker } from '@/analytics/o2ai-tracker';
import { I18n } from '@/config/language/i18n';
import { openRecommended } from '@/flows/recommended-products';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { SideScroll } from '@/ui/layout/SideScroll';
import { useLoad } from '@/ui/states/page-load';
import { SkeletonTiles } from '@/ui/states/Skeleton';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { ComparisonCard } from '../blocks/why-not-try/ComparisonCard';
import { anyHasMemberPrice, type Compared, withDetail } from '../blocks/why-not-try/comparison';

/** Leaves the edge of a third card visible, as a hint that the row scrolls. */
const CARD_WIDTH = Math.floor(Theme.deviceWidth * 0.41);

/** The current product, which stays in place, beside all alternatives. */
export default function PdpWhyNotTryPage({ route }: ScreenProps<'PdpWhyNotTryPage'>) {
  const [{ products = [], recommendInfo, pdpData, reviewCount = 0 }] = useState(route.params ?? {});
  const load = useLoad(() => Promise.all(products.map(withDetail)));
  useEffect(() => O2aiTracker.postO2aiProductImpression(products, recommendInfo), [products, recommendInfo]);

  const current = pdpData ? [{ product: pdpData, reviews: reviewCount }] : [];
  const suggestions = load.data ?? [];
  const card = (side: Compared) => (
    <ComparisonCard
      key={side.product.code}
      {...side}
      isCurrent={side === current[0]}
      width={CARD_WIDTH}
      hasMemberRow={anyHasMemberPrice([side])}
      showsIngredients
      onPress={() => openRecommended(side.product, recommendInfo)}
    />
  );
  return (
    <Screen
      testID="PdpWhyNotTryPage"
      title={I18n.translate('recommendation_level3_navTitle')}
      load={load}
      placeholder={<SkeletonTiles isStrip count={3} width={CARD_WIDTH} style={styles.cards} />}
      isEmpty={products.length === 0}
    >
      <View style={styles.cards}>
        {current.map(card)}
        <SideScroll contentContainerStyle={styles.suggestions}>{suggestions.map(card)}</SideScroll>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', gap: Spacing.smaller, paddingLeft: Spacing.base, paddingVertical: Spacing.base },
  suggestions: { gap: Spacing.smaller, paddingRight: Spacing.base },
});
