import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

/** Called each time the surrounding screen comes to the front, also when that happened before it was loaded. */
export function OnFocus({ run }: { run: () => void }) {
  useFocusEffect(useCallback(() => run(), [run]));
  return null;
}
