import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import type { PointBatch } from '@/records/points';
import { CustomText } from '@/ui/text/CustomText';
import { formatPoints } from '@/ui/text/format-points';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

const Row = ({ cells, isHead }: { cells: string[]; isHead?: boolean }) => (
  <View role="row" style={[styles.row, isHead && styles.head]}>
    {cells.map((cell) => (
      <CustomText
        key={cell}
        role={isHead ? 'columnheader' : 'cell'}
        variant={isHead ? 'bodyStrong' : 'body'}
        shouldUxcamBlur={!isHead}
        style={styles.cell}
      >
        {cell}
      </CustomText>
    ))}
  </View>
);

/** All batches of points with their expiry dates. */
export const ExpiryTable = ({ lots }: { lots: PointBatch[] }) => (
  <View role="table">
    <Row isHead cells={[I18n.translate('pointrove_point'), I18n.translate('pointrove_expiry_date')]} />
    {lots.map(({ pointsBalance, expirationDate }, at) => (
      <Row
        // biome-ignore lint/suspicious/noArrayIndexKey: lots have no id
        key={at}
        cells={[formatPoints(pointsBalance), formatDate(expirationDate, 'DD/MM/YYYY')]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingVertical: Spacing.small,
    paddingHorizontal: Spacing.base,
    borderBottomWidth: Spacing.hairline,
    borderBottomColor: Palette.divider,
  },
  head: { backgroundColor: Palette.page },
  cell: { flex: 1 },
});
