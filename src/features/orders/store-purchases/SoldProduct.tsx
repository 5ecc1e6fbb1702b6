import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { ProductStepper } from '@/features/product-lists';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO } from '@/records/product';
import type { StoreOrderProduct } from '@/records/product-page';
import type { SoldLine } from '@/records/purchases';
import { ProductUtils } from '@/rules/product/product-utils';
import { dispatch } from '@/store/current-store';
import { FormActions } from '@/store/form/actions';
import { Button } from '@/ui/buttons/Button';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { changeBag } from './requests';

const openProduct = (product: ProductWsDTO) =>
  NavigationService.navigate('ProductDetailPage', {
    productCode: product.code ?? '',
    variantCode: ProductUtils.getProductVariantCode(product),
  });

function Review({ product, isReviewed }: { product: ProductWsDTO; isReviewed: boolean }) {
  if (isReviewed) return <Tag tone="outline" text={I18n.translate('pdp_product_reviewed')} />;
  function open(): void {
    dispatch(FormActions.getConfigParam());
    NavigationService.navigate('PhysicalStoreOrderReview', { product: { data: product } });
  }
  return <Button isSmall kind="secondary" label={I18n.translate('pdp_label_review')} onPress={open} />;
}

interface Props {
  line: SoldLine;
  found: StoreOrderProduct | undefined;
  reviewedCodes: string[];
}

/** A product of a store purchase. One that is also sold online can be bought again and reviewed. */
export function SoldProduct({ line, found, reviewedCodes }: Props) {
  const product = found?.ovraIsOfflineProduct ? undefined : found?.productDetail?.data;
  const content = (
    <>
      <AppImage
        source={found?.imageUrl ?? Images.icon_default_physical_store_product_img()}
        resizeMode="contain"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <CustomText variant="bodyStrong" color={product ? 'accent' : 'text'}>
          {line.productName}
        </CustomText>
        <CustomText variant="caption" color="textSecondary">
          {`${I18n.translate('phyiscal_store_label_quantity')}${line.productQuantity ?? ''}`}
        </CustomText>
        {!product && (
          <CustomText variant="caption" color="textMuted">
            {I18n.translate('phyiscal_store_product_offline')}
          </CustomText>
        )}
      </View>
    </>
  );
  if (!product) return <View style={styles.row}>{content}</View>;
  const isReviewed = reviewedCodes.some((code) => code === product.code || code === line.productNumber);
  return (
    <View style={styles.line} testID="sold-product">
      <CustomTouchableOpacity role="link" onPress={() => openProduct(product)} style={styles.row}>
        {content}
      </CustomTouchableOpacity>
      <View style={styles.controls}>
        <View>{BuConfigFlags.isEnableReview() && <Review product={product} isReviewed={isReviewed} />}</View>
        <ProductStepper
          product={product}
          onOpen={() => openProduct(product)}
          onChange={(quantity) => changeBag(product, quantity)}
        />
      </View>
    </View>
  );
}

const PICTURE = Theme.zeplinSize(72);
const styles = StyleSheet.create({
  line: { gap: Spacing.smaller },
  row: { flexDirection: 'row', gap: Spacing.small },
  picture: { width: PICTURE, height: PICTURE, borderRadius: Spacing.rounded.tiny, backgroundColor: Palette.page },
  texts: { flex: 1, gap: 2 },
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.smaller },
});
