import { registerRootComponent } from 'expo';
import { enableFreeze, enableScreens } from 'react-native-screens';
import { App } from './App';

/** Hands the app to the system that draws it. */
export function mount(): void {
  enableScreens(true);
  enableFreeze(true);
  registerRootComponent(App);
}
