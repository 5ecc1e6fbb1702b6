import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import type { WalletTransaction } from '@/records/wallet';
import { formatMoney } from '@/rules/product/currency';
import { ask } from '@/store/ask';
import { EWalletActions } from '@/store/e-wallet/actions';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

const typeTexts = {
  RECHARGE: 'eWallet_history_type_recharge',
  ISSUE: 'eWallet_history_type_issue',
  PAYMENT: 'eWallet_history_type_payment',
  REFUND: 'eWallet_history_type_refund',
};

function Row({ transactionType, transactionDate, amount, balance, storeName, orderCode }: WalletTransaction) {
  const value = amount?.value;
  const type = transactionType && typeTexts[transactionType];
  const place = orderCode ? I18n.translate('eWallet_history_label_order', { R1: orderCode }) : storeName;
  return (
    <View testID="card-transaction" style={styles.row}>
      <View style={styles.what}>
        <CustomText variant="bodyStrong">{I18n.translate(type ?? 'eWallet_history_title')}</CustomText>
        <CustomText variant="caption" color="textMuted">
          {[place, formatDate(transactionDate, 'YYYY/MM/DD HH:mm:ss')].filter(Boolean).join('\n')}
        </CustomText>
      </View>
      <View style={styles.money}>
        {value !== undefined && (
          <CustomText variant="heading" color={value > 0 ? 'success' : 'text'}>
            {`${value < 0 ? '−' : '+'}${formatMoney(Math.abs(value))}`}
          </CustomText>
        )}
        {!!balance?.formattedValue && (
          <CustomText variant="caption" color="textMuted" shouldUxcamBlur>
            {I18n.translate('eWallet_OffineRechagre_label_eWalletBalance', { R1: balance.formattedValue })}
          </CustomText>
        )}
      </View>
    </View>
  );
}

/** The latest hundred transactions of one card. */
export default function TradingHistory({ route: { params } }: ScreenProps<'TradingHistory'>) {
  const load = useLoad(
    () => ask((done, failed) => EWalletActions.getEWalletTransactionHistory('100', '0', params.cardId, done, failed)),
    params.cardId,
  );
  const transactions = load.data?.results ?? [];
  return (
    <Screen
      title={I18n.translate('eWallet_history_title')}
      ground="page"
      isPadded
      load={load}
      onRefresh={load.refresh}
      isEmpty={transactions.length === 0}
      empty={{ text: I18n.translate('eWallet_history_empty') }}
    >
      <CustomText variant="body" color="textSecondary" shouldUxcamBlur>
        {params.cardId}
      </CustomText>
      <Card isList>
        {transactions.map((transaction, place) => (
          <Row key={transaction.transactionId ?? place} {...transaction} />
        ))}
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.small, padding: Spacing.base },
  what: { flex: 1 },
  money: { alignItems: 'flex-end' },
});
