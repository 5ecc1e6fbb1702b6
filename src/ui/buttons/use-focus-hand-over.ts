import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { handFocusToPage } from '@/platform/page-title';

/** For a control that may go with what it does: the keyboard's focus would go, too, and a screen reader be silent. */
export function useFocusHandOver() {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const control = view.current;
    return () => handFocusToPage(control);
  }, []);
  return view;
}
