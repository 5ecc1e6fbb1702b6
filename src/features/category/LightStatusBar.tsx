import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'react-native';

/** For a dark header. Screens stay mounted below others, which set the status bar themselves. */
export const LightStatusBar = () => (useIsFocused() ? <StatusBar barStyle="light-content" animated /> : null);
