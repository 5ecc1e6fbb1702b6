import { FlatList, StyleSheet } from 'react-native';
import { Product } from '@/features/product-lists';
import type { ProductWsDTO } from '@/records/product';
import { Screen } from '@/ui/layout/Screen';
import { useBottomInset } from '@/ui/layout/use-insets';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  title: string;
  products: ProductWsDTO[] | undefined;
  isRedemptionOffer?: boolean;
}

/** All the products of one of the bag's strips, one in each row. */
export function ProductRowsPage({ title, products, isRedemptionOffer }: Props) {
  const paddingBottom = Spacing.small + useBottomInset();
  return (
    <Screen title={title} tone="petrol" ground="page" scrolls={false} reachesEnd isEmpty={!products?.length}>
      <FlatList
        data={products}
        keyExtractor={({ code }, index) => `${code} ${index}`}
        renderItem={({ item, index }) => (
          <Product isRowMode disableHighLight productData={item} index={index} isRedemptionOffer={isRedemptionOffer} />
        )}
        contentContainerStyle={[styles.list, { paddingBottom }]}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ list: { padding: Spacing.small, gap: Spacing.smaller } });
