/*
 * Formats an order's number and time and shows both in a coloured bar. The header labels the raw
 * code itself but prints `time` as it is given, so a caller formats it first, for example with
 * `orderTime`.
 */
import { StyleSheet, View } from 'react-native';
import { DateUtils } from '@/basics/date-utils';
import { I18n } from '@/config/language/i18n';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

/**
 * Without a code the label is still translated, with an empty value.
 */
export const orderLabel = (code = ''): string => I18n.translate('myAccount_ratings_label_orderNo', { value: code });

/** In the format of the order's own page. */
export const orderTime = (placed?: string): string =>
  DateUtils.convertDateToNewFormat(placed, DateUtils.getDateTimeFormat());

/** The order whose products are being reviewed. */
export const OrderHeader = ({ code, time }: { code?: string; time: string }) => (
  <View style={styles.header}>
    <CustomText variant="bodyStrong" color="textOnDark">
      {orderLabel(code)}
    </CustomText>
    <CustomText variant="caption" color="textOnDark">
      {time}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  header: { paddingVertical: Spacing.small, paddingHorizontal: Spacing.base, backgroundColor: Palette.action },
});
