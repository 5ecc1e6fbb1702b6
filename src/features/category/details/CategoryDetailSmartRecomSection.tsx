import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EnvConstants } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO } from '@/records/product';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { useIsLate } from '@/ui/states/use-layout-shift-delay';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Colors, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { loadTopSellers, offersTopSellers, type TopSellers } from './top-sellers';

interface Props {
  /** The category of the active tab. */
  category: { name: string; code: string };
  /** The tab's list is at its top, and not empty. */
  isShown: boolean;
  /** The tab's list has its products. Before, only the place is kept. */
  isListLoaded: boolean;
}

function openProduct({ baseProduct, code }: ProductWsDTO): void {
  const productCode = baseProduct ?? code;
  NavigationService.push('ProductDetailPage', { productCode, variantCode: productCode });
}

const Picture = ({ product }: { product: ProductWsDTO }) => {
  const url = product.images?.[0]?.url;
  return (
    <CustomTouchableOpacity role="link" aria-label={product.name} onPress={() => openProduct(product)}>
      <AppImage
        source={url ? { uri: EnvConstants.TOLVARY_IMAGE() + url } : Images.icon_default_square()}
        style={styles.picture}
      />
    </CustomTouchableOpacity>
  );
};

const EmptyPlaces = () => [1, 2, 3, 4].map((place) => <View key={place} style={styles.picture} />);

/** While the products load their place is kept, so that the list below does not move. */
function Band({ products, isListLoaded }: { products?: TopSellers; isListLoaded: boolean }) {
  // Then the place stays until the list is scrolled, even if there are none.
  const isLate = useIsLate(products === undefined, isListLoaded);
  const found = products === 'failed' ? [] : products;
  if (found?.length === 0 && !isLate) return null;
  const hasProducts = Boolean(found?.length) && isListLoaded;
  return (
    <View testID="top-sellers" style={styles.section}>
      <View aria-hidden={!hasProducts} style={!hasProducts && styles.hidden}>
        <SectionHeading title={I18n.translate('insider_top_seller_sub_cat')} />
      </View>
      <View style={styles.row}>
        {hasProducts ? found?.map((one) => <Picture key={one.code} product={one} />) : <EmptyPlaces />}
      </View>
    </View>
  );
}

/** The top sellers of a category in one line. Each category is asked for once, or again after a failure. */
export function CategoryDetailSmartRecomSection({ category: { name, code }, isShown, isListLoaded }: Props) {
  const [found, setFound] = useState<Partial<Record<string, TopSellers>>>({});
  const isKnown = Array.isArray(found[code]);
  useEffect(() => {
    if (isKnown) return undefined;
    const set = (loaded?: TopSellers) =>
      setFound((earlier) => (Array.isArray(earlier[code]) ? earlier : { ...earlier, [code]: loaded }));
    loadTopSellers(name, code, set);
    // The next visit of the tab asks again, and keeps the place again.
    return () => set(undefined);
  }, [isKnown, name, code]);
  if (!isShown || !offersTopSellers()) return null;
  return <Band key={code} products={found[code]} isListLoaded={isListLoaded} />;
}

const { zeplinSize } = Theme;
/** The list below overlaps the lower edge. */
const OVERLAP = zeplinSize(30);
const styles = StyleSheet.create({
  section: {
    marginBottom: -OVERLAP,
    padding: zeplinSize(14),
    paddingBottom: zeplinSize(14) + OVERLAP,
    borderTopLeftRadius: Spacing.rounded.base,
    borderTopRightRadius: Spacing.rounded.base,
    backgroundColor: Colors.iceBlue,
  },
  hidden: { opacity: 0 },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: zeplinSize(10) },
  picture: {
    width: zeplinSize(80),
    height: zeplinSize(80),
    borderRadius: Spacing.rounded.tiny,
    backgroundColor: Colors.white,
  },
});
