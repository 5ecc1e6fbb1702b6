import { memo, type Ref, type RefCallback, useMemo } from 'react';
import { Platform, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { UXCam } from '@/platform/uxcam';
import { pressByKey } from '../gestures/key-presses';
import { Typography } from '../tokens/design-tokens';
import { type ColorRole, Palette } from '../tokens/palette';
import { TextStyles, type TextVariant } from '../tokens/text-styles';
import { formatCurrencyText } from './format-currency-text';
import { systemFont } from './system-font';

/** Masks the text in session recordings, and also sets the caller's own ref. */
const masked =
  (ref?: Ref<Text>): RefCallback<Text> =>
  (view) => {
    UXCam.occludeSensitiveView(view);
    if (typeof ref === 'function') ref(view);
    else if (ref) ref.current = view;
  };

/** The last line is never a single Chinese character or a short word: centred texts get lines of about equal length. */
const wrapped = (how: 'balance' | 'pretty') => (Platform.OS === 'web' ? { textWrapStyle: how } : {}) as TextStyle;
const [balanced, pretty] = [wrapped('balance'), wrapped('pretty')];

export interface CustomTextProps extends TextProps {
  ref?: Ref<Text>;
  variant?: TextVariant;
  color?: ColorRole;
  /** For a text without room for more: its size may be below the smallest that everybody can read. */
  isTiny?: boolean;
  /** Masks the text in session recordings: names, numbers, addresses. */
  shouldUxcamBlur?: boolean;
}

/** The text of every screen. */
export const CustomText = memo(function CustomText({
  children,
  variant,
  color,
  style,
  isTiny = false,
  shouldUxcamBlur = false,
  adjustsFontSizeToFit,
  ref,
  ...others
}: CustomTextProps) {
  const own = StyleSheet.flatten([
    Typography.base,
    variant && TextStyles[variant],
    color && { color: Palette[color] },
    style,
  ]);
  // Without a size, a nested text takes that of the text around it.
  if (!isTiny && own.fontSize) own.fontSize = Math.max(Typography.readable, own.fontSize);
  const attach = useMemo(() => (shouldUxcamBlur ? masked(ref) : ref), [shouldUxcamBlur, ref]);
  return (
    <Text
      allowFontScaling={false}
      adjustsFontSizeToFit={adjustsFontSizeToFit}
      minimumFontScale={adjustsFontSizeToFit ? Typography.readable / (own.fontSize ?? Typography.readable) : undefined}
      ref={attach}
      lineBreakStrategyIOS="standard"
      {...pressByKey(others.role, others.onPress)}
      {...others}
      style={[own, own.textAlign === 'center' ? balanced : pretty, systemFont(own, children)]}
    >
      {formatCurrencyText(children)}
    </Text>
  );
});
