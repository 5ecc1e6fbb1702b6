import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import type { StoreOrder } from '@/records/purchases';
import { useAppSelector } from '@/store/use-app-selector';
import { DateInput } from '@/ui/inputs/DateInput';
import { getDateAry } from '@/ui/inputs/date-choices';
import { PickerInput } from '@/ui/inputs/PickerInput';
import { useBottomInset } from '@/ui/layout/use-insets';
import { OrderHistoryImages } from '@/ui/pictures/orders';
import { EmptyState } from '@/ui/states/EmptyState';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { useLoad } from '@/ui/states/page-load';
import { SkeletonList } from '@/ui/states/Skeleton';
import { TestIds } from '@/ui/test-ids';
import { Spacing } from '@/ui/tokens/design-tokens';
import { lastMonths } from './months';
import { loadMonth, loadReviewedCodes } from './requests';
import { StorePurchase } from './StorePurchase';

/** Reloaded whenever the screen comes to the front, as it does after a review. */
function useReviewedCodes(): string[] {
  const [codes, setCodes] = useState<string[]>([]);
  useFocusEffect(
    useCallback(() => {
      if (BuConfigFlags.isEnableReview()) loadReviewedCodes().then(setCodes, () => undefined);
    }, []),
  );
  return codes;
}

/** What the member bought in stores, a month at a time. */
export function OrderHistoryStorePage() {
  const hasMonthList = useAppSelector(({ store }) => marketFacts(store.region).listsPurchasesByMonth);
  const [months] = useState(() => lastMonths(36));
  const [month, setMonth] = useState(months[0] ?? '');
  const [open, setOpen] = useState<StoreOrder>();
  const load = useLoad(() => loadMonth(month), month);
  const reviewedCodes = useReviewedCodes();
  const paddingBottom = useBottomInset() + Spacing.base;

  function renderPurchases() {
    if (load.status === 'failed') return <LoadFailed hasPicture isFault={load.isFault} onRetry={load.reload} />;
    if (!load.data) return <SkeletonList />;
    // These markets' backends include the day that ends the range.
    const orders = load.data.filter(({ salesDate }) => !hasMonthList || formatDate(salesDate, 'YYYY-MM') === month);
    if (orders.length === 0) {
      return (
        <EmptyState
          picture={OrderHistoryImages.ic_no_orders()}
          text={I18n.translate('orderHistory_store_label_empty')}
          testID={TestIds.wishLishtTextEmpty}
        />
      );
    }
    return (
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom }]}>
        {orders.map((order) => (
          <StorePurchase
            key={`${order.code} ${order.salesDate}`}
            order={order}
            reviewedCodes={reviewedCodes}
            isOpen={order === open}
            onPress={() => setOpen(order === open ? undefined : order)}
          />
        ))}
      </ScrollView>
    );
  }

  const field = { label: I18n.translate('orderHistory_store_label_month'), style: styles.month };
  return (
    <View style={styles.page} testID="store-purchases">
      {hasMonthList ? (
        <PickerInput
          {...field}
          data={months.map((id) => ({ id, label: formatDate(`${id}-01`, 'monthYear') }))}
          value={month}
          onChangeText={setMonth}
        />
      ) : (
        <DateInput
          {...field}
          data={getDateAry({ startYear: new Date().getFullYear() - 2 })}
          selectedDate={month}
          onConfirmCallBack={([year, number]) => setMonth(`${year}-${number}`)}
        />
      )}
      {renderPurchases()}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  month: { marginHorizontal: Spacing.base, marginTop: Spacing.smaller },
  list: { paddingHorizontal: Spacing.base, gap: Spacing.small },
});
