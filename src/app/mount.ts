import { registerRootComponent } from 'expo';
import { enableScreens } from 'react-native-screens';
import { App } from './App';

/**
 * Registers the root component. Covered screens are not frozen: React would run `componentWillUnmount` and, when they
 * come back, `componentDidMount` of their classes, so that the home, a list or a web page would start anew on phones.
 */
export function mount(): void {
  enableScreens(true);
  registerRootComponent(App);
}
