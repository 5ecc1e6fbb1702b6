import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Theme } from '../tokens/design-tokens';

// Phones draw the app behind their system bars, on every edge of the window. Whatever stands there, on a screen as in a
// `Modal`, asks here how much room to leave.

/** The height of the camera cutout and the status bar. */
export const useTopInset = (): number => useContext(SafeAreaInsetsContext)?.top ?? 0;

/** The height of the tab bar, which reaches behind the phone's own buttons. */
export const useTabBarHeight = (): number =>
  Theme.TabBarHeight - Theme.iPhoneXPaddingBottom + (useContext(SafeAreaInsetsContext)?.bottom ?? 0);

/**
 * The height of the home bar or of Android's buttons under a page: nothing while the tab bar or the keyboard is between
 * them.
 */
export function useBottomInset(): number {
  const inset = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const isInTabs = useContext(BottomTabBarHeightContext) !== undefined;
  const [hasKeyboard, setHasKeyboard] = useState(false);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setHasKeyboard(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setHasKeyboard(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isInTabs || hasKeyboard ? 0 : inset;
}
