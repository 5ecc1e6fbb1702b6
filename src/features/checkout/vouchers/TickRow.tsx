import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CheckMark } from '@/ui/inputs/Checkbox';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  name: string;
  description?: string;
  /** A third line: the expiry date. */
  note?: string;
  noteColor?: 'accent' | 'textMuted';
  isSelected: boolean;
  onPress(): void;
}

/** A voucher, coupon or gift card to tick. It fills the margins of its card. */
export const TickRow = ({ name, description, note, noteColor, isSelected, onPress }: Props) => (
  <CustomTouchableOpacity
    role="checkbox"
    aria-checked={isSelected}
    aria-label={[name, description, note].filter(Boolean).join(', ')}
    onPress={() => onPress()}
    style={styles.row}
  >
    <View style={styles.texts}>
      <CustomText variant="bodyStrong">{name}</CustomText>
      {!!description && (
        <CustomText variant="caption" color="textMuted">
          {description}
        </CustomText>
      )}
      {!!note && (
        <CustomText variant="caption" color={noteColor}>
          {note}
        </CustomText>
      )}
    </View>
    <CheckMark isChecked={isSelected} />
  </CustomTouchableOpacity>
);

const styles = StyleSheet.create({
  row: { margin: -Spacing.base, padding: Spacing.base, flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  texts: { flex: 1, gap: Spacing.smallest },
});
