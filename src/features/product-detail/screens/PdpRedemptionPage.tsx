import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Product } from '@/features/product-lists';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { useBottomInset } from '@/ui/layout/use-insets';
import { Spacing } from '@/ui/tokens/design-tokens';

/** All redemption offers of a product or of the bag. It shows the list that it was opened with. */
export default function PdpRedemptionPage({ route }: ScreenProps<'PdpRedemptionPage'>) {
  const [offers] = useState(() => Object.values(route.params?.redemptionData ?? {}));
  const paddingBottom = Spacing.base + useBottomInset();
  return (
    <Screen
      testID="PdpRedemptionPage"
      title={`${I18n.translate('pdp_redemption_title')} (${offers.length})`}
      tone={route.params?.isFromCart ? 'petrol' : 'white'}
      showBag={!route.params?.isFromCart}
      scrolls={false}
      reachesEnd
      isEmpty={offers.length === 0}
      empty={{ title: I18n.translate('pdp_redemption_empty') }}
    >
      <FlatList
        data={offers}
        keyExtractor={({ code = '' }, index) => `${code} ${index}`}
        showsVerticalScrollIndicator={false}
        renderItem={({ item, index }) => (
          <Product
            productData={item}
            index={index}
            isRowMode
            isSmallImage
            isRedemptionOffer
            isDisableRatingView
            leftRightPadding={0}
            disableHighLight
          />
        )}
        contentContainerStyle={[styles.list, { paddingBottom }]}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ list: { padding: Spacing.base, gap: Spacing.smaller } });
