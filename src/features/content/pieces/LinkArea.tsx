import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { DeepLink } from '@/navigation/deep-link';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { TestIds } from '@/ui/test-ids';

interface Props {
  link?: string;
  /** The accessible name of the area, if it contains no text. */
  label?: string;
  testId?: string;
  activeOpacity?: number;
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A part of a content page that may be a link. Without a link it is not a control. */
export function LinkArea({ link, label, testId, activeOpacity, hitSlop, style, children }: Props) {
  const id = testId && TestIds.testID(testId);
  if (!link) {
    return (
      <View {...id} style={style}>
        {children}
      </View>
    );
  }
  return (
    <CustomTouchableOpacity
      {...id}
      role="link"
      aria-label={label}
      activeOpacity={activeOpacity}
      hitSlop={hitSlop}
      onPress={() => DeepLink.follow(link)}
      style={style}
    >
      {children}
    </CustomTouchableOpacity>
  );
}
