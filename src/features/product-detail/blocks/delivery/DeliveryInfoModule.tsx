import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MarketHelper } from '@/config/market-helper';
import { NavigationService } from '@/navigation/navigation-service';
import { shownDeliveryMethod } from '@/rules/bag/delivery-names';
import { ProductUtils } from '@/rules/product/product-utils';
import { currentStore } from '@/store/current-store';
import { AppImage } from '@/ui/media/AppImage';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Palette, Spacing } from '@/ui/tokens/design-tokens';
import { PressableBlock } from '../../layout/PressableBlock';
import type { BlockProps } from '../../page/types';
import { ExpressLogo } from './ExpressLogo';

const Label = ({ textKey }: { textKey: string }) => (
  <CustomText variant="body" color="textSecondary">
    {I18n.translate(textKey)}
  </CustomText>
);

const Fact = ({ textKey, value, testId }: { textKey: string; value: string | undefined; testId: string }) =>
  value ? (
    <View {...TestIds.testID(testId)} style={styles.row}>
      <View style={styles.label}>
        <Label textKey={textKey} />
      </View>
      <CustomText variant="body">{value}</CustomText>
    </View>
  ) : null;

const ExpressLabel = () => (
  <View style={styles.pill}>
    <ExpressLogo size={20} />
    <CustomText variant="captionStrong">{I18n.translate('express_layout_pdp_delivery_label')}</CustomText>
  </View>
);

/** The product's code and weight, and an icon for each delivery method. */
export function DeliveryInfoModule({ page: { variant, data } }: BlockProps) {
  const paymentDeliveryData = ProductUtils.getProductDeliveryMethod(
    variant,
    data.paymentDeliveryList,
    currentStore.region(),
  );
  const isExpressLayout = MarketHelper.isShowHKExpressLayout();
  const weight = ProductUtils.getProductShippingWeight(variant);
  const preOrderDeliveryDate = ProductUtils.getIsPreOrder(variant)
    ? ProductUtils.getPreOrderDeliveryDate(variant)
    : undefined;
  return (
    <PressableBlock
      testId={TestIds.viewDeliveryInfo}
      onPress={() =>
        NavigationService.navigate('PdpDeliveryTimePage', {
          ...(data.paymentDeliveryList ? { paymentDeliveryData } : { product: variant }),
          preOrderDeliveryDate,
        })
      }
    >
      <Fact
        textKey="pdp_label_productCode"
        value={ProductUtils.getProductCode(variant)}
        testId={TestIds.pdpProductCode}
      />
      <Fact textKey="pdp_label_shippingWeight" value={weight} testId={TestIds.pdpShippingWeight} />
      <View {...TestIds.testID(TestIds.pdpDelivery)} style={styles.row}>
        <View style={styles.label}>{isExpressLayout ? <ExpressLabel /> : <Label textKey="pdp_label_delivery" />}</View>
        <View style={styles.icons}>
          {paymentDeliveryData.map(({ image, title }, at) => (
            <AppImage
              // biome-ignore lint/suspicious/noArrayIndexKey: a method is listed once for each of its zones
              key={at}
              source={{ uri: image }}
              aria-label={shownDeliveryMethod(title)}
              resizeMode="contain"
              tintColor={isExpressLayout ? Palette.text : undefined}
              style={styles.icon}
            />
          ))}
        </View>
      </View>
    </PressableBlock>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { width: '45%', paddingRight: Spacing.smaller, alignItems: 'flex-start' },
  icons: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  icon: { width: 22, height: 22 },
  pill: {
    marginLeft: -Spacing.base,
    paddingVertical: Spacing.smallest,
    paddingHorizontal: Spacing.base,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smallest,
    borderTopRightRadius: Spacing.base,
    borderBottomRightRadius: Spacing.base,
    backgroundColor: Colors.expressLayoutThemeBlue,
  },
});
