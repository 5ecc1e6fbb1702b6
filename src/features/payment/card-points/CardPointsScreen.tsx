import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { CitiPayFlowHelper } from './citi-pay-flow-helper';

/** The alternative to a page's main button. */
export const notNow = () => ({
  label: I18n.translate('check_out_not_now'),
  onPress: () => CitiPayFlowHelper.showNotNowAlert(),
});

/**
 * The frame of every page of a payment with card points: two logos at the top, the bank's small print at the bottom.
 */
export function CardPointsScreen(props: Omit<ComponentProps<typeof Screen>, 'title' | 'header' | 'footer'>) {
  return (
    <Screen
      isPadded
      {...props}
      title={I18n.translate('check_out_citi_title')}
      header={
        <View style={styles.logos}>
          <AppImage source={Images.tolvaryToolbarLogo()} resizeMode="contain" style={styles.shop} />
          <AppImage source={Images.iconCitiPay()} resizeMode="contain" style={styles.bank} />
        </View>
      }
      footer={
        <CustomText variant="caption" color="textMuted" style={styles.smallPrint}>
          {I18n.translate('check_out_citi_copyright')}
        </CustomText>
      }
    />
  );
}

const styles = StyleSheet.create({
  logos: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.base,
    paddingTop: Spacing.small,
  },
  shop: { width: 110, height: 32 },
  bank: { width: 60, height: 40 },
  smallPrint: { textAlign: 'center' },
});
