import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProductWsDTO } from '@/records/product';
import { Theme } from '@/ui/tokens/design-tokens';
import { Product } from '../tile/Product';
import type { ProductListOrigin } from '../types';

interface Props {
  products: ProductWsDTO[];
  origin: ProductListOrigin;
  onPressItem: (product: ProductWsDTO) => void;
}

/** Advertised products, one at a time. Each is reported to its advertiser when it is shown. */
export function FeaturedBanner({ products, origin, onPressItem }: Props) {
  const [current, setCurrent] = useState(0);
  const product = products[current % products.length];
  if (!product) return null;
  return (
    <View style={styles.frame}>
      <Product
        {...origin}
        key={product.code}
        productData={product}
        isAds
        isRowMode
        isDisableCartButton
        showProductSliderButtons={products.length > 1}
        onNextButtonClick={() => setCurrent((current + 1) % products.length)}
        onPressItem={() => onPressItem(product)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { paddingHorizontal: Theme.zeplinSize(12), paddingTop: Theme.zeplinSize(8) },
});
