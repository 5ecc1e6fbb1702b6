import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { UXCam } from '@/platform/uxcam';
import { Input } from '@/ui/inputs/Input';
import { Card } from '@/ui/layout/Card';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { RowProps, TaxPayerInfo } from '../page/types';

/** Customs want to know who pays the tax on goods that cross a border. */
export function CheckoutTaxPayerInfo({ page: { taxPayerInfo, actions } }: RowProps) {
  const t = I18n.translate;
  const field = (name: keyof TaxPayerInfo) => ({
    isRequired: true,
    value: taxPayerInfo[name],
    onChange: (text: string) => actions.mark({ taxPayerInfo: { ...taxPayerInfo, [name]: text } }),
  });
  return (
    <Card title={t('checkout_taxPayer_title')}>
      <CustomText variant="caption" color="textSecondary">
        {t('checkout_taxPayer_hint')}
      </CustomText>
      <View ref={UXCam.occludeSensitiveView} collapsable={false} style={styles.fields}>
        <Input {...field('name')} label={t('checkout_taxPayer_label_name')} autoComplete="name" maxLength={60} />
        <Input
          {...field('cardNumber')}
          label={t('checkout_taxPayer_label_cardNumber')}
          autoComplete="off"
          autoCapitalize="characters"
          maxLength={20}
        />
        <Input
          {...field('mobileNumber')}
          label={t('checkout_taxPayer_label_mobileNumber')}
          digitOnly
          inputMode="tel"
          maxLength={15}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ fields: { gap: Spacing.small } });
