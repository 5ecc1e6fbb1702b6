import { useEffect, useRef, useSyncExternalStore } from 'react';
import { AccessibilityInfo, type HostInstance, View, type ViewProps } from 'react-native';
import { lastPress } from '../gestures/last-press';
import { useIsInFront } from '../layout/use-is-in-front';
import { followCovers, isCovered, usePart } from './covers';

export interface LayerProps extends ViewProps {
  /** Its height over the page, if it covers the whole of it. */
  zIndex?: number;
}

/**
 * The frame of a page, and of everything that covers one: sheets, alerts, the loading overlay. Screen readers and the
 * keyboard only reach the topmost layer, and return to the control that was pressed before it was covered.
 */
export function Layer({ zIndex, style, ...others }: LayerProps) {
  const part = usePart(zIndex);
  const isHidden = useSyncExternalStore(followCovers, () => isCovered(part));
  const isInFront = useIsInFront();
  const pressed = useRef<HostInstance>(undefined);
  useEffect(() => {
    if (!isHidden && isInFront && pressed.current) AccessibilityInfo.sendAccessibilityEvent(pressed.current, 'focus');
    pressed.current = isHidden ? lastPress.control : undefined;
  }, [isHidden, isInFront]);
  // Never collapsed: its content would get another native parent whenever it is covered.
  return <View collapsable={false} aria-hidden={isHidden} style={[{ zIndex, elevation: zIndex }, style]} {...others} />;
}
