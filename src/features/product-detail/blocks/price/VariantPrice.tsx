import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSaleClock } from '@/features/product-lists';
import { announce } from '@/platform/announce';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { useOnChange } from '@/ui/layout/use-on-change';
import { Spacing } from '@/ui/tokens/design-tokens';
import { FormerPrice, LargePrice } from './Prices';

/** The price beside a choice of sizes or colours. Screen readers say that of a new choice. */
export function VariantPrice({ variant, style }: { variant: ProductWsDTO; style?: StyleProp<ViewStyle> }) {
  useSaleClock(variant.flashSalePrice);
  const regular = String(ProductUtils.getPDPMarkDownPrice(variant) ?? '');
  const current = String(ProductUtils.getPDPCurrentPrice(variant) ?? '');
  // Phones don't hear the live region: iPhones have none, and Android drops a view that only lays out others.
  useOnChange(variant.code, () => Platform.OS !== 'web' && announce(current));
  return (
    <View aria-live="polite" style={[styles.prices, style]}>
      <LargePrice variant="title" text={current} isReduced={regular !== ''} />
      {regular !== '' && <FormerPrice text={regular} />}
    </View>
  );
}

const styles = StyleSheet.create({
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: Spacing.smaller },
});
