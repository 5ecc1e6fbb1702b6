import { registerRootComponent } from 'expo';
import { enableFreeze, enableScreens } from 'react-native-screens';
import { App } from './App';

/** Registers the root component. */
export function mount(): void {
  enableScreens(true);
  enableFreeze(true);
  registerRootComponent(App);
}
