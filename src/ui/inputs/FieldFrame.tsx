import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '../text/CustomText';
import { Palette, Spacing, Typography } from '../tokens/design-tokens';

interface Props {
  label: string;
  isRequired?: boolean;
  /** The label is inside the field until there is something else to show there. */
  isFloating: boolean;
  isFocused?: boolean;
  isInvalid?: boolean;
  isDisabled?: boolean;
  /** The colour of the label and the line while the field has no focus. */
  baseColor?: string;
  hasLine?: boolean;
  /** The entry with its accessories, in a row. */
  children: ReactNode;
}

/** The look that all fields share: a floating label and a line that shows focus and error. */
export function FieldFrame(props: Props) {
  const { label, isRequired, isFloating, isFocused, isInvalid, isDisabled, baseColor, hasLine = true } = props;
  const accent = isInvalid ? Palette.error : isFocused ? Palette.accent : baseColor;
  const line = accent ?? (isDisabled ? Palette.divider : Palette.border);
  return (
    <View style={styles.frame}>
      {/* The control inside has the accessible name. */}
      <CustomText
        aria-hidden
        numberOfLines={1}
        style={[styles.label, isFloating ? styles.floating : styles.resting, { color: accent ?? Palette.textMuted }]}
      >
        {isRequired && !label.endsWith('*') ? `${label} *` : label}
      </CustomText>
      <View style={styles.row}>{props.children}</View>
      {hasLine && <View style={[styles.line, { height: isFocused ? 2 : 1, backgroundColor: line }]} />}
    </View>
  );
}

/** The text of a field's value. */
export const fieldTextStyle = {
  fontFamily: Typography.fontFamily.regular,
  fontSize: Typography.zeplin.font16,
  color: Palette.text,
};

// In a phone's widest windows letters are larger, and Android cuts off what does not fit into its line.
const growth = Math.max(1, fieldTextStyle.fontSize / 18);
const lineHeight = 22 * growth;
const spaceAbove = Spacing.small * growth;
const rowHeight = Math.max(Spacing.touch, lineHeight + 2 * Spacing.smaller);

const styles = StyleSheet.create({
  frame: { paddingTop: spaceAbove },
  label: { position: 'absolute', left: 0, lineHeight, pointerEvents: 'none' },
  floating: { top: 0, right: 0, fontSize: Typography.zeplin.font12 },
  resting: { top: spaceAbove + (rowHeight - lineHeight) / 2, right: 44, fontSize: fieldTextStyle.fontSize },
  row: { minHeight: rowHeight, flexDirection: 'row', alignItems: 'center' },
  line: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
