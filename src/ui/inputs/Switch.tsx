import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { TestIds } from '../test-ids';
import { CustomText } from '../text/CustomText';
import { Palette, Spacing } from '../tokens/design-tokens';

/** The track and its knob alone, for a row that is the switch itself. */
export const SwitchMark = ({ isOn }: { isOn: boolean }) => (
  <View style={[styles.track, isOn && styles.on]}>
    <View style={styles.knob} />
  </View>
);

interface Props {
  label: string;
  /** A second line. */
  description?: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  /** The label is only used for screen readers. */
  isLabelHidden?: boolean;
  disabled?: boolean;
  testId?: string;
  style?: StyleProp<ViewStyle>;
}

/** A setting that takes effect at once, with its label before it. */
export const Switch = ({ label, description, isOn, onChange, isLabelHidden, disabled, testId, style }: Props) => (
  <CustomTouchableOpacity
    {...(testId && TestIds.testID(testId))}
    role="switch"
    aria-label={description ? `${label}, ${description}` : label}
    aria-checked={isOn}
    disabled={disabled}
    onPress={() => onChange(!isOn)}
    style={[styles.row, disabled && styles.disabled, style]}
  >
    {!isLabelHidden && (
      <View style={styles.texts}>
        <CustomText variant="body">{label}</CustomText>
        {!!description && (
          <CustomText variant="caption" color="textMuted">
            {description}
          </CustomText>
        )}
      </View>
    )}
    <SwitchMark isOn={isOn} />
  </CustomTouchableOpacity>
);

const styles = StyleSheet.create({
  row: { minHeight: Spacing.touch, flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  texts: { flex: 1, paddingVertical: Spacing.smaller },
  disabled: { opacity: 0.45 },
  track: {
    width: 46,
    height: 26,
    padding: 2,
    borderRadius: 13,
    alignItems: 'flex-start',
    backgroundColor: Palette.border,
  },
  on: { alignItems: 'flex-end', backgroundColor: Palette.accent },
  knob: { width: 22, height: 22, borderRadius: 11, backgroundColor: Palette.surface },
});
