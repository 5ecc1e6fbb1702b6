import { StyleSheet } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CheckMark } from '@/ui/inputs/Checkbox';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';

interface Props {
  title: string;
  /** The number of products with this value. */
  count?: number;
  isChecked: boolean;
  onClick: () => void;
  testID?: string;
}

/** A value with a checkbox. */
export function CheckRow({ title, count, isChecked, onClick, testID }: Props) {
  // Of a path of categories the last one stands out.
  const last = title.split('> ').at(-1) ?? '';
  const path = title.slice(0, title.length - last.length);
  const amount = count === undefined ? '' : ` (${count})`;
  return (
    <CustomTouchableOpacity
      role="checkbox"
      aria-checked={isChecked}
      testID={testID}
      onPress={onClick}
      style={styles.row}
    >
      <CheckMark isChecked={isChecked} />
      <CustomText style={styles.title}>
        <CustomText style={styles.quiet}>{path}</CustomText>
        {last}
        <CustomText style={styles.quiet}>{amount}</CustomText>
      </CustomText>
    </CustomTouchableOpacity>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  row: { minHeight: 40, flexDirection: 'row', alignItems: 'center', paddingHorizontal: zeplinSize(20) },
  title: {
    flex: 1,
    marginLeft: zeplinSize(10),
    fontSize: Typography.zeplin.font14,
    lineHeight: zeplinSize(20),
    color: Colors.black,
  },
  quiet: { fontSize: Typography.zeplin.font14, color: Colors.warmGrey },
});
