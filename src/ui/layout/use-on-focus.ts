import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';

/** Runs each time the screen comes to the front, and at once if it already is when this is mounted. */
export function useOnFocus(run: () => void): void {
  const onFocus = useEffectEvent(run);
  useFocusEffect(useCallback(() => onFocus(), []));
}
