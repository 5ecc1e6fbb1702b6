import { useSyncExternalStore } from 'react';
import { View, type ViewProps } from 'react-native';
import { followCovers, isCovered, usePart } from './covers';

export interface LayerProps extends ViewProps {
  /** Its height over the page, if it covers the whole of it. */
  zIndex?: number;
}

/**
 * The frame of a page, and of everything that covers one: sheets, alerts, the loading overlay. Screen readers and the
 * keyboard only reach the topmost layer.
 */
export function Layer({ zIndex, style, ...others }: LayerProps) {
  const part = usePart(zIndex);
  const isHidden = useSyncExternalStore(followCovers, () => isCovered(part));
  // Never collapsed: its content would get another native parent whenever it is covered.
  return <View collapsable={false} aria-hidden={isHidden} style={[{ zIndex, elevation: zIndex }, style]} {...others} />;
}
