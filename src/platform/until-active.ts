import { AppState } from 'react-native';

/** Resolves once the app is in the foreground, and nothing of the system lies over it. */
export const untilActive = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState !== 'inactive' && AppState.currentState !== 'background') return resolve();
    const listener = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      listener.remove();
      resolve();
    });
  });
