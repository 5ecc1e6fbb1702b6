import { ScrollView, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { QrCode } from '@/ui/codes/QrCode';
import { Card } from '@/ui/layout/Card';
import { LabelValueRow } from '@/ui/layout/LabelValueRow';
import { Screen } from '@/ui/layout/Screen';
import { NoticeButton } from '@/ui/overlays/NoticeButton';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';

// No backend supports reservations yet: the page shows this sample, and nothing opens it.
const sample = { number: '#15346545747', code: '223232323232', item: 'Allerho-Comod', expiry: '30 Aug 2020' };

/** A reservation at the pharmacy, with the code to show there. */
export default function OrderHistoryDetailsPharmacyPage() {
  return (
    <Screen title="Tolvary Pharmacy" ground="page" isPadded>
      <Card style={styles.ticket}>
        <CustomText variant="title">{sample.number}</CustomText>
        <QrCode isForTill value={sample.code} size={Theme.zeplinSize(180)} />
        <CustomText variant="heading">{sample.item}</CustomText>
        <CustomText variant="body" color="textSecondary">
          {sample.item}
        </CustomText>
      </Card>
      <Card>
        <LabelValueRow label={I18n.translate('orderHistory_pharmacy_number')} value={sample.number} />
        <View style={styles.expiry}>
          <CustomText variant="body" color="textSecondary">
            {I18n.translate('orderHistory_pharmacy_expiry')}
          </CustomText>
          <NoticeButton text={I18n.translate('orderHistory_pharmacy_expiryTip')} position="bottom" />
          <CustomText variant="body" style={styles.date}>
            {sample.expiry}
          </CustomText>
        </View>
      </Card>
      <Card title={I18n.translate('orderHistory_detail_label_prescriptionImages')}>
        <ScrollView horizontal scrollsToTop={false} contentContainerStyle={styles.strip}>
          {[1, 2, 3].map((tile) => (
            <View key={tile} style={styles.tile} />
          ))}
        </ScrollView>
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({
  ticket: { alignItems: 'center' },
  expiry: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smallest },
  date: { flex: 1, textAlign: 'right' },
  strip: { gap: Spacing.smaller },
  tile: { width: 80, height: 80, borderRadius: Spacing.rounded.tiny, backgroundColor: Palette.fill },
});
