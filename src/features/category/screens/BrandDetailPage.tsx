import { FlatList, StyleSheet, View } from 'react-native';
import { Product } from '@/features/product-lists';
import { useAppSelector } from '@/store/use-app-selector';
import { BottomSafeArea } from '@/ui/layout/SafeArea';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { Colors, Theme } from '@/ui/tokens/design-tokens';
import { BrandIntroduction } from '../samples/BrandIntroduction';
import { sampleProducts } from '../samples/sample-products';

/** A draft of a brand's page, with sample products. Nothing leads here: shoppers see a brand on `LandingPage`. */
export default function BrandDetailPage() {
  const brand = useAppSelector((state) => state.brand.selectedBrandDetail);
  return (
    <Screen
      title={brand?.name ?? ''}
      right={<AppImage source={Images.icon_share()} style={styles.share} />}
      scrolls={false}
      reachesEnd
    >
      <FlatList
        data={sampleProducts}
        numColumns={2}
        keyExtractor={(_, position) => `key${position}`}
        renderItem={({ item, index }) => (
          // Samples can be neither opened nor bought.
          <View style={styles.cell}>
            <Product productData={item} index={index} isRowMode={false} />
          </View>
        )}
        ListHeaderComponent={brand && <BrandIntroduction brand={brand} />}
        ListFooterComponent={BottomSafeArea}
        columnWrapperStyle={styles.line}
      />
    </Screen>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  share: { width: zeplinSize(20), height: zeplinSize(20), marginRight: zeplinSize(12) },
  line: { paddingHorizontal: zeplinSize(12) },
  cell: { flex: 1, backgroundColor: Colors.white, pointerEvents: 'none' },
});
