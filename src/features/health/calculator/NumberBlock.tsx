import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { UXCam } from '@/platform/uxcam';
import { STEP_SIZE, StepButton } from '@/ui/buttons/StepButton';
import { CustomText } from '@/ui/text/CustomText';
import { CustomTextInput } from '@/ui/text/CustomTextInput';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { TextStyles } from '@/ui/tokens/text-styles';
import { commit, type Range } from './formulas';

interface Props {
  title: string;
  unit?: string;
  /** The text while typing; it is limited to its range when the field is left. */
  text: string;
  range: Range;
  colors: { ground: string; button: string };
  onChange(text: string): void;
}

/** A number on a coloured tile, with a field and buttons. */
export function NumberBlock({ title, unit, text, range, colors, onChange }: Props) {
  const settle = (step = 0) => onChange(String(commit(text, range, step)));
  const stepButton = (sign: 'minus' | 'plus', step: number) => (
    <StepButton
      sign={sign}
      aria-label={I18n.translate(`health_input_${sign}`, { R1: title })}
      onPress={() => settle(step)}
      style={{ backgroundColor: colors.button, borderRadius: STEP_SIZE / 2 }}
    />
  );
  return (
    <View style={[blockStyle, styles.block, { backgroundColor: colors.ground }]}>
      <BlockTitle title={title} unit={unit} />
      <View ref={UXCam.occludeSensitiveView} collapsable={false} style={styles.row}>
        {stepButton('minus', -1)}
        <CustomTextInput
          aria-label={title}
          value={text}
          onChangeText={onChange}
          onBlur={() => settle()}
          inputMode="decimal"
          maxLength={6}
          selectTextOnFocus
          style={styles.field}
        />
        {stepButton('plus', 1)}
      </View>
    </View>
  );
}

export const BlockTitle = ({ title, unit }: Pick<Props, 'title' | 'unit'>) => (
  <CustomText variant="bodyStrong" color="textOnDark" style={styles.title}>
    {unit ? `${title} (${unit})` : title}
  </CustomText>
);

export const blockStyle = { gap: Spacing.smaller, paddingVertical: Spacing.base, borderRadius: Spacing.rounded.base };

const styles = StyleSheet.create({
  block: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: Spacing.small },
  title: { textAlign: 'center', paddingHorizontal: Spacing.smallest },
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { ...TextStyles.display, flex: 1, minWidth: 0, padding: 0, color: Palette.textOnDark, textAlign: 'center' },
});
