import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EnvConstants } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO } from '@/records/product';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Colors, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { loadTopSellers } from './top-sellers';

interface Props {
  /** The category of the active tab. */
  category: { name: string; code: string };
  /** The tab's list has products and is at its top. */
  isShown: boolean;
}

function openProduct({ baseProduct, code }: ProductWsDTO): void {
  const productCode = baseProduct ?? code;
  NavigationService.push('ProductDetailPage', { productCode, variantCode: productCode });
}

/** The top sellers of a category in one line. Each category is asked for once. */
export function CategoryDetailSmartRecomSection({ category: { name, code }, isShown }: Props) {
  const [found, setFound] = useState<Partial<Record<string, ProductWsDTO[]>>>({});
  const isKnown = found[code] !== undefined;
  useEffect(() => {
    if (isKnown) return;
    loadTopSellers(name, code, (products) => setFound((earlier) => ({ [code]: products, ...earlier })));
  }, [isKnown, name, code]);

  const products = found[code] ?? [];
  if (!isShown || products.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionHeading title={I18n.translate('insider_top_seller_sub_cat')} />
      <View style={styles.row}>
        {products.map((product) => {
          const url = product.images?.[0]?.url;
          return (
            <CustomTouchableOpacity
              key={product.code}
              role="link"
              aria-label={product.name}
              onPress={() => openProduct(product)}
            >
              <AppImage
                source={url ? { uri: EnvConstants.TOLVARY_IMAGE() + url } : Images.icon_default_square()}
                style={styles.picture}
              />
            </CustomTouchableOpacity>
          );
        })}
      </View>
    </View>
  );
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
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: zeplinSize(10) },
  picture: {
    width: zeplinSize(80),
    height: zeplinSize(80),
    borderRadius: Spacing.rounded.tiny,
    backgroundColor: Colors.white,
  },
});
