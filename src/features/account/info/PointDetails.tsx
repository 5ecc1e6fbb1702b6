import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import type { PointBatch } from '@/records/points';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { formatPoints } from '@/ui/text/format-points';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

const Batch = ({ batch: { pointsBalance, allowRedeemMoney, expirationDate } }: { batch: PointBatch }) => (
  <View style={[styles.row, styles.batch]}>
    <CustomText {...TestIds.testID(TestIds.myAccountTextPointBalance)} variant="bodyStrong" shouldUxcamBlur>
      {formatPoints(pointsBalance)}
    </CustomText>
    {!!allowRedeemMoney?.formattedValue && (
      <CustomText {...TestIds.testID(TestIds.myAccountTextRedeemMoney)} variant="caption" shouldUxcamBlur>
        {`(${allowRedeemMoney.formattedValue})`}
      </CustomText>
    )}
    {!!expirationDate && (
      <CustomText
        {...TestIds.testID(TestIds.myAccountTextExpiration)}
        variant="caption"
        color="textMuted"
        style={styles.expiry}
      >
        {`${I18n.translate('myAccount_info_label_expireOn')}\n${formatDate(expirationDate)}`}
      </CustomText>
    )}
  </View>
);

/** Expands to show which points expire when. The batches are sorted by expiry. */
export function PointDetails({ batches }: { batches: PointBatch[] }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <CustomTouchableOpacity
        {...TestIds.testID(TestIds.myAccountBtnMemberPointDetails)}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.row}
      >
        <CustomText variant="body" style={styles.title}>
          {I18n.translate('myAccount_info_button_memberPointDetails')}
        </CustomText>
        <AppImage source={isOpen ? Images.icon_arrow_up() : Images.icon_arrow_down()} style={styles.arrow} />
      </CustomTouchableOpacity>
      {isOpen && batches.map((batch) => <Batch key={`${batch.expirationDate} ${batch.pointsBalance}`} batch={batch} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: Spacing.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smaller,
    paddingHorizontal: Spacing.base,
  },
  batch: { paddingVertical: Spacing.smaller, borderTopWidth: 1, borderTopColor: Palette.divider },
  title: { flex: 1 },
  expiry: { flex: 1, textAlign: 'right' },
  arrow: { width: 18, height: 18 },
});
