import { useEffect, useRef } from 'react';
import { Platform, View, type ViewProps } from 'react-native';
import { noFocusOutline } from '../gestures/key-presses';

interface Props extends ViewProps {
  /** Its name, for screen readers. */
  label: string;
}

/** The frame of an overlay page that is no sheet. It takes a browser's focus, so that a screen reader says its name. */
export function DialogPage({ label, ...others }: Props) {
  const frame = useRef<View>(null);
  useEffect(() => {
    // An alert that is open over the page keeps the focus.
    if (Platform.OS !== 'web' || document.activeElement?.closest('[role=alertdialog]')) return;
    frame.current?.focus();
  }, []);
  return <View {...noFocusOutline} ref={frame} tabIndex={-1} role="dialog" aria-modal aria-label={label} {...others} />;
}
