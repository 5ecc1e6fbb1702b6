import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NavigationService } from '@/navigation/navigation-service';
import type { ColorVariant, ProductWsDTO } from '@/records/product';
import { withoutBasePrefix } from '@/rules/product/codes';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { ProductPrice } from '../pieces/ProductPrice';
import { Swatch } from './Swatch';

/** The code of the product's page: that of the chosen colour, else the product's own. */
const pageCodes = (product: ProductWsDTO, colour?: ColorVariant) => ({
  productCode: `BP_${withoutBasePrefix(colour?.productCode || product.code)}`,
  variantCode: withoutBasePrefix(colour?.productCode || product.defaultVariantCode),
});

interface Props {
  productData: ProductWsDTO;
  style?: StyleProp<ViewStyle>;
}

/** One product of a brand's blocks, with its colours. */
export function BrandLandingProductCarouselItem({ productData, style }: Props) {
  const colours = productData.ovraColorVariantProductData ?? [];
  const [chosen, setChosen] = useState(0);
  const uri = ProductUtils.getPDPProductCoverImage(productData);
  return (
    <View style={style ?? styles.item}>
      <CustomTouchableOpacity
        role="link"
        onPress={() => NavigationService.push('ProductDetailPage', pageCodes(productData, colours[chosen]))}
      >
        <AppImage source={uri ? { uri } : Images.icon_default_square()} style={styles.picture} />
        <CustomText numberOfLines={1} style={styles.brand}>
          {ProductUtils.getPDPBrandName(productData)}
        </CustomText>
        <CustomText numberOfLines={2} style={styles.name}>
          {ProductUtils.getPDPProductName(productData)}
        </CustomText>
        <ProductPrice product={productData} />
      </CustomTouchableOpacity>
      {colours.length > 0 && (
        <SideScroll role="radiogroup" contentContainerStyle={styles.colours}>
          {colours.map((variant, at) => (
            <Swatch
              key={variant.productCode ?? at}
              variant={variant}
              index={at + 1}
              isSelected={at === chosen}
              onPress={() => setChosen(at)}
            />
          ))}
        </SideScroll>
      )}
    </View>
  );
}

const { zeplinSize } = Theme;
const { font11, font13 } = Typography.zeplin;
export const ITEM_WIDTH = zeplinSize(150);
const styles = StyleSheet.create({
  item: { width: ITEM_WIDTH },
  picture: { width: '100%', aspectRatio: 1, borderRadius: Spacing.rounded.small, backgroundColor: Colors.whiteTwo },
  brand: { marginTop: zeplinSize(8), fontSize: font11, color: Colors.warmGrey },
  name: { minHeight: zeplinSize(36), marginVertical: zeplinSize(2), fontSize: font13, lineHeight: zeplinSize(18) },
  colours: { gap: zeplinSize(6), paddingVertical: zeplinSize(6) },
});
