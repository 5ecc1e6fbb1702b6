import { StyleSheet, View } from 'react-native';
import { DateUtils } from '@/basics/date-utils';
import { I18n } from '@/config/language/i18n';
import { useReminderSwitch } from '@/flows/use-reminder-switch';
import type { FlashSaleType } from '@/rules/product/flash-sale-utils';
import type { FlashSaleSession } from '@/store/flash-sale/slice';
import { Countdown } from '@/ui/countdown/Countdown';
import { Chip } from '@/ui/inputs/Chip';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { saleReminder } from './sale-reminder';
import { startOf } from './sale-tabs';

function SaleReminder({ sale }: { sale: FlashSaleSession }) {
  const { isOn, turn } = useReminderSwitch({ refValue: startOf(sale) }, () => saleReminder(sale));
  return (
    <Chip
      label={I18n.translate(isOn ? 'flashsale_cancelReminder' : 'flashsale_remindMe')}
      isSelected={isOn}
      onPress={() => turn(!isOn)}
      style={styles.reminder}
    />
  );
}

/** Counts down to the start of a sale, for which it offers a reminder, and then to its end. */
export function FlashSaleCountDown({ sale, type }: { sale: FlashSaleSession; type: FlashSaleType }) {
  if (type !== 'COMING' && type !== 'OPENING') return null;
  const isComing = type === 'COMING';
  return (
    <View testID="flash-sale-countdown" style={styles.row}>
      <CustomText variant="bodyStrong">
        {I18n.translate(isComing ? 'flashsale_startIn' : 'flashsale_willend')}
      </CustomText>
      <Countdown
        until={DateUtils.convertISO8601ToTimestamp(isComing ? sale.startDate : sale.endDate)}
        color={Palette.text}
      />
      {isComing && <SaleReminder key={sale.startDate} sale={sale} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    paddingHorizontal: Spacing.base,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.smaller,
    backgroundColor: Palette.priceTint,
  },
  reminder: { flexShrink: 1, marginLeft: 'auto' },
});
