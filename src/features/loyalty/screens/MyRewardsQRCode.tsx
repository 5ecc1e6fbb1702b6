import { StyleSheet } from 'react-native';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { ClipboardDeepLink } from '@/navigation/clipboard-deep-link';
import type { ScreenProps } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { QrCode } from '@/ui/codes/QrCode';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

/** The code of a reward, to show at the till. */
export default function MyRewardsQRCode({ route }: ScreenProps<'MyRewardsQRCode'>) {
  const { voucherCode = '', name, description, memberRewardProduct } = route.params.reward;
  const copy = () => {
    ClipboardDeepLink.setContent(voucherCode);
    Toast.show(I18n.translate('redemption_qrcode_labrl_copied'), { isDone: true });
  };
  return (
    <Screen title={I18n.translate('redemption_qrcode_title')} back="close" ground="page" isPadded>
      <Card style={styles.code}>
        <QrCode isForTill value={voucherCode} size={192} />
        <CustomText testID="rewardCode" variant="title" selectable shouldUxcamBlur>
          {voucherCode}
        </CustomText>
        <Button kind="secondary" isSmall label={I18n.translate('redemption_qrcode_labrl_copy')} onPress={copy} />
        <CustomText variant="caption" color="textMuted" style={styles.hint}>
          {MessageCatalogue.getMessage('redemption.alert.redeem.qrremind.message', true)}
        </CustomText>
      </Card>
      <Card title={[memberRewardProduct?.masterBrand?.name, name].filter(Boolean).join(' ')}>
        <CustomText variant="body" color="textSecondary">
          {description}
        </CustomText>
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({
  code: { alignItems: 'center', paddingVertical: Spacing.larger },
  hint: { textAlign: 'center' },
});
