import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** The height of the camera cutout and the status bar. */
export const useTopInset = (): number => useContext(SafeAreaInsetsContext)?.top ?? 0;

/** The height of the home bar under a page: nothing while the tab bar or the keyboard is between them. */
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
