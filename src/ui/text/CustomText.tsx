import { memo, type Ref, type RefCallback, useMemo } from 'react';
import { Platform, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { UXCam } from '@/platform/uxcam';
import { currentStore } from '@/store/current-store';
import { pressByKey } from '../gestures/key-presses';
import { Typography } from '../tokens/design-tokens';
import { type ColorRole, Palette } from '../tokens/palette';
import { TextStyles, type TextVariant } from '../tokens/text-styles';
import { formatCurrencyText } from './format-currency-text';

const { bold, medium, light } = Typography.fontFamily;
// Few systems have a medium weight for Chinese or Thai: asked for 500 they would show plain text.
const weights: Record<string, TextStyle['fontWeight']> = { [bold]: '700', [medium]: '600', [light]: '300' };

/**
 * Each weight of the app's font is a family of its own. Where the system's font steps in for Chinese or Thai it must
 * be told the weight as well.
 */
function systemFont(style: TextStyle): TextStyle | undefined {
  const fontWeight = style.fontWeight ?? weights[style.fontFamily ?? ''];
  if (Platform.OS === 'web') return fontWeight && { fontWeight };
  const isChinese = currentStore.state()?.store?.language?.toLowerCase().includes('zh');
  return Platform.OS === 'android' && isChinese ? { fontFamily: 'Roboto', fontWeight } : undefined;
}

/** Masks the text in session recordings, beside handing it to the caller's own ref. */
const masked =
  (ref?: Ref<Text>): RefCallback<Text> =>
  (view) => {
    UXCam.occludeSensitiveView(view);
    if (typeof ref === 'function') ref(view);
    else if (ref) ref.current = view;
  };

export interface CustomTextProps extends TextProps {
  ref?: Ref<Text>;
  variant?: TextVariant;
  color?: ColorRole;
  /** Masks the text in session recordings: names, numbers, addresses. */
  shouldUxcamBlur?: boolean;
}

/** The text of every screen. */
export const CustomText = memo(function CustomText({
  children,
  variant,
  color,
  style,
  shouldUxcamBlur = false,
  ref,
  ...others
}: CustomTextProps) {
  const own = StyleSheet.flatten([
    Typography.base,
    variant && TextStyles[variant],
    color && { color: Palette[color] },
    style,
  ]);
  const attach = useMemo(() => (shouldUxcamBlur ? masked(ref) : ref), [shouldUxcamBlur, ref]);
  return (
    <Text
      allowFontScaling={false}
      ref={attach}
      {...pressByKey(others.role, others.onPress)}
      {...others}
      style={[own, systemFont(own)]}
    >
      {formatCurrencyText(children)}
    </Text>
  );
});
