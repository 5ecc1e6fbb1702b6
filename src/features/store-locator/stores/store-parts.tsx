// Shared by the card and the panel of a store.
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { StoreRecord } from '@/records/store';
import { getStockLabel, getStockLabelColorCode } from '@/rules/product/stock';
import { AppImage } from '@/ui/media/AppImage';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { mediaAddress, type SearchFacts, shownDistance, storeNumber } from './store-facts';

interface TitleProps {
  store: StoreRecord;
  index: number;
  facts: SearchFacts;
  testId: string;
}

/** Number, name and distance. */
export function StoreTitle({ store, index, facts, testId }: TitleProps) {
  const distance = shownDistance(store, facts);
  return (
    <View style={styles.row}>
      <View style={styles.badge}>
        <CustomText variant="captionStrong" color="textOnDark">
          {storeNumber(store, index)}
        </CustomText>
      </View>
      <CustomText {...TestIds.testID(testId)} variant="bodyStrong" style={styles.name}>
        {store.displayName ?? store.name}
      </CustomText>
      {!!distance && (
        <CustomText variant="caption" color="textMuted">
          {distance}
        </CustomText>
      )}
    </View>
  );
}

export function ServiceIcons({ store }: { store: StoreRecord }) {
  const icons = (store.ovraFeatures ?? []).flatMap(({ name, icon }) => (icon?.url ? { name, url: icon.url } : []));
  if (icons.length === 0) return null;
  return (
    <View style={[styles.row, styles.wraps]}>
      {icons.map(({ name, url }) => (
        <AppImage key={url} source={{ uri: mediaAddress(url) }} aria-label={name} style={styles.icon} />
      ))}
    </View>
  );
}

/** Only the dot is coloured: amber and green are too light for texts. */
export const StockLine = ({ store: { stockStatus } }: { store: StoreRecord }) => (
  <View style={styles.row}>
    <View style={[styles.dot, { backgroundColor: getStockLabelColorCode(stockStatus) }]} />
    <CustomText variant="captionStrong">{getStockLabel(stockStatus)}</CustomText>
  </View>
);

export const pharmacyHours = ({ ohPharmacy }: StoreRecord): string =>
  ohPharmacy ? I18n.translate('contact_us_detail_pharmacy', { R1: ohPharmacy }) : '';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  wraps: { flexWrap: 'wrap', flexShrink: 1 },
  badge: {
    minWidth: 22,
    height: 22,
    paddingHorizontal: Spacing.smallest,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Palette.action,
  },
  name: { flex: 1 },
  icon: { width: 24, height: 24 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
