import { LinearGradient } from 'expo-linear-gradient';
import { Platform, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { openRecommended } from '@/flows/recommended-products';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO } from '@/records/product';
import type { RecommendInfo } from '@/records/product-page';
import { useLoad } from '@/ui/states/page-load';
import { SectionHeading, ViewAllLink } from '@/ui/text/SectionHeading';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';
import { resultOf } from '../recommendations/load-recommendations';
import { useImpressions } from '../recommendations/use-impressions';
import { reviewCount } from '../social/reviews';
import { ComparisonCard } from './ComparisonCard';
import { anyHasMemberPrice, asFound, withDetail } from './comparison';

const ground = ['#F8FFCD80', '#FFFFFF80', Platform.OS === 'ios' ? '#B1DDF600' : '#B1DDF626'] as const;
const CARD_WIDTH = Math.floor((Theme.deviceWidth - Spacing.base * 2 - Spacing.smaller) / 2);

interface Props extends BlockProps {
  first: ProductWsDTO;
  products: ProductWsDTO[];
  recommendInfo: RecommendInfo | undefined;
}

function Comparison({ page, first, products, recommendInfo }: Props) {
  const ref = useImpressions(products, recommendInfo);
  const suggestion = useLoad(() => withDetail(first)).data ?? asFound(first);
  const current = { product: page.variant, reviews: reviewCount(page) };
  const hasMemberRow = anyHasMemberPrice([current, suggestion]);
  const title = I18n.translate('recommendation_level3_title');
  const compareAll = () =>
    NavigationService.push('PdpWhyNotTryPage', {
      products,
      recommendInfo,
      pdpData: current.product,
      reviewCount: current.reviews,
    });
  return (
    <View ref={ref} collapsable={false} role="group" aria-label={title} style={styles.content}>
      <SectionHeading title={title}>
        <ViewAllLink of={title} text={`+${products.length - 1}`} onPress={compareAll} />
      </SectionHeading>
      <View style={styles.cards}>
        <ComparisonCard {...current} isCurrent width={CARD_WIDTH} hasMemberRow={hasMemberRow} />
        <ComparisonCard
          {...suggestion}
          width={CARD_WIDTH}
          hasMemberRow={hasMemberRow}
          onPress={() => openRecommended(suggestion.product, recommendInfo)}
        />
      </View>
    </View>
  );
}

/** Compares the current product with the first alternative. */
export function WhyNotTryRecommendationMoudle({ page }: BlockProps) {
  const { data: products = [], recommendInfo } = resultOf(page, 'WhyNotTryRecommendation') ?? {};
  const [first] = products;
  if (!first) return null;
  return (
    <Block>
      <LinearGradient colors={ground} start={{ x: 0, y: 1 }} end={{ x: 1, y: 0 }} style={StyleSheet.absoluteFill} />
      <Comparison key={first.code} page={page} first={first} products={products} recommendInfo={recommendInfo} />
    </Block>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.small },
  cards: { flexDirection: 'row', gap: Spacing.smaller },
});
