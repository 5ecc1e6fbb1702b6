import { StyleSheet, View } from 'react-native';
import { CustomText } from '../text/CustomText';
import { Palette, Spacing, Theme } from '../tokens/design-tokens';

interface Props {
  code: string;
  length: number;
  /** Outlines the box of the next digit. */
  isFocused: boolean;
  isError?: boolean;
  isSmall?: boolean;
}

/** The visible part of a code input, a box for each digit. Screen readers read the input itself. */
export function CodeBoxes({ code, length, isFocused, isError, isSmall }: Props) {
  const width = Theme.deviceWidth * (isSmall ? 0.11 : 0.13);
  const emptyColor = isError ? Palette.errorTint : Palette.fill;
  const next = Math.min(code.length, length - 1);
  return (
    <View aria-hidden style={styles.row}>
      {Array.from({ length }, (_, index) => `code-input-${index}`).map((key, index) => (
        <View
          key={key}
          testID={key}
          style={[
            styles.box,
            { width, backgroundColor: code[index] ? Palette.accent : emptyColor },
            isFocused && index === next && { borderColor: isError ? Palette.error : Palette.action },
          ]}
        >
          <CustomText variant="display" color="textOnDark">
            {code[index]}
          </CustomText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 4 },
  box: {
    flexShrink: 1,
    height: Theme.zeplinSize(73),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: Spacing.rounded.small,
  },
});
