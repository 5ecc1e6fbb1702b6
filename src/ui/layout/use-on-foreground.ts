import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/**
 * Runs whenever the app returns to the foreground, but not when it starts. `wasAway` is false when something only
 * covered it for a moment, such as a system dialog.
 */
export function useOnForeground(run: (wasAway: boolean) => void): void {
  const onForeground = useEffectEvent(run);
  useEffect(() => {
    let before = AppState.currentState;
    const changes = AppState.addEventListener('change', (next) => {
      if (next === 'active' && before !== 'active') onForeground(before === 'background');
      before = next;
    });
    return () => changes.remove();
  }, []);
}
