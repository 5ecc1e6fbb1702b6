import type { ReactNode } from 'react';
import { type FlexAlignType, Platform, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { CustomText } from '../text/CustomText';

function spaceAround(kind: 'margin' | 'padding', values: number[]): ViewStyle {
  const [a, b, c, d] = values;
  switch (values.length) {
    case 1:
      return { [kind]: a };
    case 2:
      return { [`${kind}Vertical`]: a, [`${kind}Horizontal`]: b };
    case 3:
      return { [`${kind}Top`]: a, [`${kind}Horizontal`]: b, [`${kind}Bottom`]: c };
    case 4:
      return { [`${kind}Top`]: a, [`${kind}Right`]: b, [`${kind}Bottom`]: c, [`${kind}Left`]: d };
    default:
      return {};
  }
}

/** All sides; vertical, horizontal; top, horizontal, bottom; or top, right, bottom, left. */
export const margin = (...values: number[]): ViewStyle => spaceAround('margin', values);

/** Takes the same values as `margin`. */
export const padding = (...values: number[]): ViewStyle => spaceAround('padding', values);

/** Reads a text such as "1 solid red". */
export function border(text: string): ViewStyle {
  const [width, style, color] = text.split(' ');
  return { borderWidth: Number(width), borderStyle: style as ViewStyle['borderStyle'], borderColor: color };
}

export const flex = (
  direction?: ViewStyle['flexDirection'] | '',
  align?: FlexAlignType | '',
  justify?: ViewStyle['justifyContent'] | '',
): ViewStyle => ({
  flexDirection: direction || 'row',
  alignItems: align || 'flex-start',
  justifyContent: justify || 'flex-start',
});

export const getIndex = (value = 30): ViewStyle =>
  Platform.OS === 'android' ? { elevation: value } : { zIndex: value };

interface Label {
  label?: string | null;
  head?: ReactNode;
  tail?: ReactNode;
  style?: StyleProp<TextStyle>;
}

/** A label with a mark before or after it, such as a coloured asterisk. */
export function joinLabelTextWithComponent({ label, head, tail, style }: Label): ReactNode {
  if (!label) return '';
  return (
    <CustomText style={style}>
      {head}
      {label}
      {tail}
    </CustomText>
  );
}

/** Short forms of styles. */
export const StyleHelper = { margin, padding, border, flex, getIndex, joinLabelTextWithComponent };
