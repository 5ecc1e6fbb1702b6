import { FlatList, StyleSheet, View } from 'react-native';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import type { EStampHistoryRecord } from '@/records/estamp-campaign';
import { Divider } from '@/ui/layout/Divider';
import { useInfiniteScroll } from '@/ui/layout/use-infinite-scroll';
import { useBottomInset } from '@/ui/layout/use-insets';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { SkeletonList } from '@/ui/states/Skeleton';
import type { usePages } from '@/ui/states/use-pages';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { StampHistory } from './stamp-history';

function HistoryRow({ record, isIn }: { record: EStampHistoryRecord; isIn: boolean }) {
  return (
    <View testID="stamp-movement" style={styles.row}>
      <CustomText variant="caption" color="textMuted">
        {formatDate(record.transactionDate, 'DD/MM/YYYY | HH:mm')}
      </CustomText>
      <View style={styles.line}>
        <CustomText variant="bodyStrong">
          {I18n.translate(isIn ? 'estamp_earned_estamp' : 'estamp_received_estamp')}
        </CustomText>
        <CustomText variant="heading" color={isIn ? 'success' : 'price'}>
          {`${isIn ? '+' : ''}${record.stamp ?? 0} ${I18n.translate('estamp_stamp', { count: record.stamp ?? 0 })}`}
        </CustomText>
      </View>
      <View style={styles.line}>
        <CustomText variant="caption" color="textSecondary">
          {I18n.translate('estamp_ref')}
        </CustomText>
        <CustomText variant="caption" color="textSecondary">
          {record.referenceNumber}
        </CustomText>
      </View>
    </View>
  );
}

interface Props extends Pick<ReturnType<typeof usePages>, 'more' | 'loadMore'> {
  history: StampHistory;
  /** Stamps that were earned. Otherwise those that were redeemed. */
  isIn: boolean;
}

/** The history of one campaign in one direction. */
export function HistoryList({ history, isIn, more, loadMore }: Props) {
  const listEnd = useInfiniteScroll(more === 'failed' ? undefined : loadMore, 0.1);

  function renderEnd() {
    if (more === 'failed') return <LoadFailed onRetry={loadMore} />;
    if (history.nextPage !== undefined) return <SkeletonList count={1} />;
    return (
      <CustomText variant="caption" color="textMuted" style={styles.updated}>
        {I18n.translate('estamp_history_updated', { R1: formatDate(history.updatedAt, 'DD/MM/YYYY HH:mm:ss') })}
      </CustomText>
    );
  }

  const paddingBottom = useBottomInset();
  return (
    <FlatList
      data={history.records}
      renderItem={({ item }) => <HistoryRow record={item} isIn={isIn} />}
      ItemSeparatorComponent={Separator}
      ListFooterComponent={renderEnd()}
      ListFooterComponentStyle={styles.row}
      {...listEnd}
      contentContainerStyle={{ paddingBottom }}
    />
  );
}

const Separator = () => <Divider kind="inset" />;

const styles = StyleSheet.create({
  row: { gap: Spacing.smallest, paddingVertical: Spacing.small, paddingHorizontal: Spacing.base },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.base },
  updated: { textAlign: 'center' },
});
