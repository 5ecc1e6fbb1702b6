import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { TestIds } from '../test-ids';

interface Props {
  totalPage: number;
  currentPage: number;
  currentDotColor?: string;
  dotColor?: string;
  style?: StyleProp<ViewStyle>;
  /** Lets the shopper choose a page by its dot. */
  onSelect?: (page: number) => void;
}

/** Dots of one colour: those of the other pages are paler. Takes "#rrggbb". */
export const dotsIn = (color: string) => ({ currentDotColor: color, dotColor: `${color}40` });

/** The current position in a row of pages. A single page has no dots. */
export function PageIndicator({
  totalPage,
  currentPage,
  currentDotColor = '#fff',
  dotColor = '#d6d6d6',
  style,
  onSelect,
}: Props) {
  if (totalPage < 2) return null;
  const nameOf = (index: number) => I18n.translate('controls_pager_page', { R1: index + 1, R2: totalPage });
  const dotOf = (index: number) => {
    const isCurrent = index === currentPage;
    const backgroundColor = isCurrent ? currentDotColor : dotColor;
    return <View style={[styles.dot, isCurrent && styles.current, { backgroundColor }]} />;
  };
  const name = onSelect ? I18n.translate('controls_pager_label') : nameOf(currentPage);
  return (
    <View
      {...TestIds.testID(TestIds.viewPageIndicator)}
      accessible={!onSelect}
      role={onSelect ? 'group' : 'img'}
      aria-label={name}
      style={[styles.row, style]}
    >
      {Array.from({ length: totalPage }, (_, index) =>
        onSelect ? (
          <CustomTouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is identified by its position
            key={index}
            aria-label={nameOf(index)}
            aria-current={index === currentPage ? 'page' : undefined}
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
  dot: { width: 6, height: 6, borderRadius: 3 },
  current: { width: 16 },
});
