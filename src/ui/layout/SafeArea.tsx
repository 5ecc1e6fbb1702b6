import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AboveFootContext, useBottomInset, useTopInset } from './use-insets';

/** Keeps what follows it clear of the phone's status bar, on a page without a `Screen`. */
export const TopSafeArea = () => <View style={{ height: useTopInset() }} />;

/** The same at the end of a page: of the home bar, or of Android's buttons. */
export const BottomSafeArea = () => <View style={{ height: useBottomInset() }} />;

/**
 * The content of a `Modal`. That covers the tab bar and the foot of its page, so its own end must keep clear of the home
 * bar.
 */
export const OverTheFoot = ({ children }: { children: ReactNode }) => (
  <BottomTabBarHeightContext value={undefined}>
    <AboveFootContext value={false}>{children}</AboveFootContext>
  </BottomTabBarHeightContext>
);
