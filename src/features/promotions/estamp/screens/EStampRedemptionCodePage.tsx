import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { QrCode } from '@/ui/codes/QrCode';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Theme } from '@/ui/tokens/design-tokens';

const sample = { item: 'Product A - Item Name', points: 300, code: '0000000000000' };

/** Shows a redemption at a till. No backend issues such codes yet: it shows a sample, and nothing opens it. */
export default function EStampRedemptionCodePage() {
  return (
    <Screen title={I18n.translate('orderHistory_detail_label_estamp')} back="close" ground="page" isPadded>
      <AppImage source={PageImages.icon_eStamp_illustration()} resizeMode="contain" style={styles.picture} />
      <Card style={styles.card}>
        <CustomText variant="caption" color="textSecondary">
          {I18n.translate('eStamp_qrCodePage_label_availableRedeem')}
        </CustomText>
        <CustomText variant="body" numberOfLines={1}>
          {sample.item}
        </CustomText>
        <CustomText variant="headline" color="accent">
          {I18n.translate('eStamp_qrCodePage_label_eStampPoint', { R1: sample.points })}
        </CustomText>
        <QrCode isForTill value={sample.code} size={Theme.deviceWidth * 0.6} />
        <CustomText variant="body">{sample.code}</CustomText>
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: Theme.zeplinSize(193), height: Theme.zeplinSize(160) },
  card: { alignItems: 'center' },
});
