import { View } from 'react-native';
import { useBottomInset, useTopInset } from './use-insets';

/** Keeps what follows it clear of the phone's status bar, on a page without a `Screen`. */
export const TopSafeArea = () => <View style={{ height: useTopInset() }} />;

/** The same at the end of a page: of the home bar, or of Android's buttons. */
export const BottomSafeArea = () => <View style={{ height: useBottomInset() }} />;
