import type { ReactNode } from 'react';
import { Keyboard, Platform, Pressable } from 'react-native';

/** Closes the keyboard when the shopper taps beside the fields. A browser does so by itself. */
export const DismissKeyboard = ({ children }: { children?: ReactNode }) =>
  Platform.OS === 'web' ? (
    children
  ) : (
    <Pressable accessible={false} onPress={Keyboard.dismiss} style={{ flexGrow: 1, flexShrink: 1 }}>
      {children}
    </Pressable>
  );
