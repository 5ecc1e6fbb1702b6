import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';

interface Props {
  tabs: { key: string; title: string }[];
  selected?: number;
  onPress: (position: number) => void;
}

/** All tabs at once, over the page below their strip. */
export const TabGrid = ({ tabs, selected, onPress }: Props) => (
  <View style={styles.grid}>
    {tabs.map(({ key, title }, position) => (
      <CustomTouchableOpacity
        key={key}
        role={selected === undefined ? 'link' : 'button'}
        aria-pressed={selected === undefined ? undefined : position === selected}
        onPress={() => onPress(position)}
        style={[styles.button, position === selected && styles.selected]}
      >
        <CustomText numberOfLines={1} style={[styles.title, position === selected && styles.selectedTitle]}>
          {title}
        </CustomText>
      </CustomTouchableOpacity>
    ))}
  </View>
);

/** Where the strip of tabs ends. */
const TOP = Theme.zeplinSize(41);

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  grid: {
    position: 'absolute',
    top: TOP,
    left: 0,
    right: 0,
    zIndex: 2,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: zeplinSize(8),
    padding: zeplinSize(14),
    backgroundColor: Colors.whiteSeven,
    borderBottomLeftRadius: Spacing.rounded.base,
    borderBottomRightRadius: Spacing.rounded.base,
    boxShadow: `0 8px 16px ${Colors.black20}`,
  },
  button: {
    maxWidth: '100%',
    height: zeplinSize(34),
    justifyContent: 'center',
    paddingHorizontal: zeplinSize(14),
    borderRadius: zeplinSize(17),
    backgroundColor: Colors.whiteTwo,
  },
  selected: { backgroundColor: Colors.bluishPurple },
  title: { fontSize: Typography.zeplin.font13, color: Colors.textGrey },
  selectedTitle: { color: Colors.whiteSeven },
});
