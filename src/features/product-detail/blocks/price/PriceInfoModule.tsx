import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { useSaleClock } from '@/features/product-lists';
import type { ProductWsDTO } from '@/records/product';
import { freeLabel } from '@/rules/bag/amounts';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';
import { MemberLabelModule } from './MemberLabelModule';
import { EStampOffers, PreOrderDate, PromotionPrice } from './PriceNotes';
import { FormerPrice, LargePrice } from './Prices';
import { isOpeningFlashSale } from './price-rules';
import { StockLabel } from './StockLabel';
import { VolumeOffer } from './VolumeOffer';

function SellingPrice({ product }: { product: ProductWsDTO }) {
  if (product.isFreeGift) {
    return (
      <CustomText testID="pdp-price" variant="display">
        {freeLabel()}
      </CustomText>
    );
  }
  const regular = String(ProductUtils.getPDPMarkDownPrice(product) ?? '');
  const saving =
    regular && BuConfigFlags.isShowPDPMarkDownDiscount()
      ? ProductUtils.getDiscountedValue(I18n.translate('pdp_discount_markdown'), { normalPrice: { data: product } })
      : '';
  return (
    <View style={styles.prices}>
      <LargePrice
        testID="pdp-price"
        variant="display"
        text={String(ProductUtils.getPDPCurrentPrice(product) ?? '')}
        isReduced={regular !== ''}
      />
      {regular !== '' && <FormerPrice text={regular} />}
      {saving !== '' && (
        <CustomText variant="captionStrong" color="price">
          {saving}
        </CustomText>
      )}
    </View>
  );
}

/** The product's name, price and offers. */
export function PriceInfoModule({ page }: BlockProps) {
  const { variant, variantCode, setting, data, promotions, actions } = page;
  useSaleClock(variant.flashSalePrice);
  // The other offers are based on the ordinary price: compared with a flash price they would not be offers.
  const hasOffers = !isOpeningFlashSale(setting.isFlashSale, variant);
  const brand = ProductUtils.getPDPBrandName(variant);
  return (
    <Block isJoined style={styles.block}>
      <View>
        {brand !== '' && (
          <CustomText variant="bodyStrong" color="textSecondary">
            {brand}
          </CustomText>
        )}
        <CustomText testID="pdp-name" role="heading" variant="title">
          {ProductUtils.getPDPProductName(variant)}
        </CustomText>
        {!!variant.contentSizeUnit && (
          <CustomText variant="caption" color="textMuted">
            {variant.contentSizeUnit}
          </CustomText>
        )}
      </View>
      <View style={styles.priceLine}>
        <SellingPrice product={variant} />
        <StockLabel page={page} />
      </View>
      {hasOffers && (
        <>
          <PromotionPrice product={variant} />
          <MemberLabelModule
            memberLabelText={ProductUtils.getPDPMemberPrice(variant)}
            eliteLabelText={ProductUtils.getPDPElitePrice(variant)}
          />
          {data.pdpMutilBuy && (
            <VolumeOffer key={variantCode} offer={data.pdpMutilBuy} onPressItem={actions.setQuantity} />
          )}
        </>
      )}
      <EStampOffers promotions={promotions} />
      <PreOrderDate product={variant} />
    </Block>
  );
}

const styles = StyleSheet.create({
  block: { paddingTop: Spacing.small, paddingBottom: Spacing.smallest, gap: Spacing.smaller },
  priceLine: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.smallest,
  },
  prices: {
    // A row exactly as wide as its texts sometimes wraps the last one on phones, by a rounding error.
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: Spacing.smaller,
  },
});
