import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'react-native';

/** For a dark top. Screens stay open below others, and the clock above those is theirs to colour. */
export const LightStatusBar = () => (useIsFocused() ? <StatusBar barStyle="light-content" animated /> : null);
