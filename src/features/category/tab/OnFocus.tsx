import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

/** Runs each time the screen around it comes to the front, also when it got there before it was loaded. */
export function OnFocus({ run }: { run: () => void }) {
  useFocusEffect(useCallback(() => run(), [run]));
  return null;
}
