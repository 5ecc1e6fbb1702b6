import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { PointTransaction } from '@/records/points';
import { Card } from '@/ui/layout/Card';
import { useBottomInset } from '@/ui/layout/use-insets';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { TransactionLines } from './transaction-lines';

interface Props {
  header: ReactElement;
  transactions: PointTransaction[];
  linesOf: TransactionLines;
}

const Line = ({ label, value, isDate }: { label: string; value: string; isDate: boolean }) => (
  <View style={styles.line}>
    <CustomText variant={isDate ? 'bodyStrong' : 'body'} color={isDate ? 'accent' : 'textMuted'}>
      {label}
    </CustomText>
    <CustomText variant={isDate ? 'bodyStrong' : 'body'} color={isDate ? 'accent' : 'text'} style={styles.value}>
      {value}
    </CustomText>
  </View>
);

/** A points page: its header, and a card for each transaction. */
export function TransactionList({ header, transactions, linesOf }: Props) {
  const paddingBottom = Spacing.base + useBottomInset();
  return (
    <FlatList
      data={transactions}
      ListHeaderComponent={header}
      contentContainerStyle={[styles.list, { paddingBottom }]}
      renderItem={({ item }) => (
        <Card testID="pointTransaction" style={styles.card}>
          {linesOf(item).map(([label, value], at) => (
            <Line key={label} label={label} value={value} isDate={at === 0} />
          ))}
        </Card>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { padding: Spacing.base, gap: Spacing.small },
  card: { gap: Spacing.smallest },
  line: { flexDirection: 'row', gap: Spacing.base },
  value: { flex: 1, textAlign: 'right' },
});
