import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { TestIds } from '../test-ids';
import { Colors } from '../tokens/design-tokens';

interface Props {
  count: number;
  page: number;
  /** Lets the shopper choose a page by its dot. */
  onSelect?: (page: number) => void;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The current position in a row of pages. */
export function PageDots({ count, page, onSelect, color = Colors.black, style }: Props) {
  if (count < 2) return null;
  const nameOf = (index: number) => I18n.translate('controls_pager_page', { R1: index + 1, R2: count });
  const dotOf = (index: number) => (
    <View style={[styles.dot, { backgroundColor: color }, index === page ? styles.current : styles.other]} />
  );
  const name = onSelect ? I18n.translate('controls_pager_label') : nameOf(page);
  return (
    <View
      {...TestIds.testID(TestIds.viewPageIndicator)}
      accessible={!onSelect}
      role={onSelect ? 'group' : 'img'}
      aria-label={name}
      style={[styles.row, style]}
    >
      {Array.from({ length: count }, (_, index) =>
        onSelect ? (
          <CustomTouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is identified by its position
            key={index}
            aria-label={nameOf(index)}
            aria-current={index === page ? 'page' : undefined}
            hitSlop={{ top: 10, bottom: 10 }}
            onPress={() => onSelect(index)}
            style={styles.area}
          >
            {dotOf(index)}
          </CustomTouchableOpacity>
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is identified by its position
          <View key={index} style={styles.mark}>
            {dotOf(index)}
          </View>
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  area: { minWidth: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  mark: { paddingHorizontal: 3 },
  dot: { height: 6, borderRadius: 3 },
  current: { width: 16 },
  other: { width: 6, opacity: 0.25 },
});
