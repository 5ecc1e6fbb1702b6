import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { SubscriptionDelivery } from '@/records/cart';
import { CartSelectors } from '@/store/cart-selectors';
import { useAppSelector } from '@/store/use-app-selector';
import { HtmlContentView } from '@/ui/html/HtmlContentView';
import { Screen } from '@/ui/layout/Screen';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { arrivalDate } from '../subscription/time-table';

const columns = [
  { key: 'subscription_modal_orderTime', flex: 1.2 },
  { key: 'subscription_timetable_qty', flex: 1.3 },
  { key: 'subscription_timetable_no_of_order', flex: 0.9 },
  { key: 'subscription_timetable_amount', flex: 1.2 },
];

function Delivery({ delivery, count }: { delivery: SubscriptionDelivery; count: number }) {
  const { date, quantity, hasFreeGift, hasVoucher, phase, amount } = delivery;
  const extras = [hasFreeGift && 'free_gift', hasVoucher && 'voucher'].filter(Boolean);
  const cells = [arrivalDate(date), quantity, `${phase}/${count}`, amount?.formattedValue];
  return (
    <View role="row" style={styles.row}>
      {columns.map(({ key, flex }, at) => (
        <View key={key} role="cell" style={{ flex }}>
          <CustomText variant="caption" style={styles.text}>
            {cells[at]}
          </CustomText>
          {key === 'subscription_timetable_qty' &&
            extras.map((extra) => (
              <CustomText key={String(extra)} variant="captionStrong" color="price" style={styles.text}>
                {I18n.translate(`subscription_timetable_extra_${extra}`)}
              </CustomText>
            ))}
        </View>
      ))}
    </View>
  );
}

/** The planned deliveries of a cart with a subscription. */
export default function CheckoutSubscriptionTimeTable() {
  const deliveries = useAppSelector(CartSelectors.getCartResponse).subscriptionTimeTableList ?? [];
  const title = I18n.translate('subscription_timetable_title');
  return (
    <Screen
      title={title}
      isPadded
      isEmpty={deliveries.length === 0}
      empty={{ title: I18n.translate('subscription_timetable_empty') }}
    >
      <HtmlContentView source={I18n.translate('subscription_modal_illustration')} />
      <View role="table" aria-label={title}>
        <View role="row" style={[styles.row, styles.head]}>
          {columns.map(({ key, flex }) => (
            <CustomText key={key} role="columnheader" variant="captionStrong" style={[styles.text, { flex }]}>
              {I18n.translate(key)}
            </CustomText>
          ))}
        </View>
        {deliveries.map((delivery) => (
          <Delivery key={delivery.phase} delivery={delivery} count={deliveries.length} />
        ))}
      </View>
      <CustomText variant="caption" color="textMuted">
        {I18n.translate('subscription_timetable_evoucher_detail')}
      </CustomText>
    </Screen>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingVertical: Spacing.small,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Palette.divider,
  },
  head: { backgroundColor: Palette.fill },
  text: { textAlign: 'center' },
});
