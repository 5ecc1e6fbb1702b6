import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { Size } from '@/basics/geometry';
import { cameraOn, visibleRegion, zoomed } from './camera';
import type { CameraChange } from './map-gestures';
import { type AppMapProps, openingRegion } from './map-props';
import type { Region } from './region';
import { useRegionMoves } from './use-region-moves';

/** What a schematic map shows, and how gestures and the app change it. */
export function useMapCamera({ ref, region, onRegionChange }: Pick<AppMapProps, 'ref' | 'region' | 'onRegionChange'>) {
  const [size, setSize] = useState<Size>();
  const [shown, setShown] = useState(() => openingRegion(region));
  // Several events of a gesture may come before the next render.
  const latest = useRef({ shown, size, onRegionChange });
  Object.assign(latest.current, { size, onRegionChange });

  const [moves] = useState(() => {
    const show = (next: Region) => {
      latest.current.shown = next;
      setShown(next);
    };
    const onChange = (change: CameraChange) => {
      const { shown: from, size: box } = latest.current;
      if (box) show(visibleRegion(change(cameraOn(from, box)), box));
    };
    const onRest = () => latest.current.onRegionChange?.(latest.current.shown);
    const zoom = (factor: number) => {
      onChange((from) => zoomed(from, factor));
      onRest();
    };
    return { show, onChange, onRest, zoom };
  });
  useRegionMoves(ref, region, moves.show);

  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A covered screen has no size.
    if (layout.width > 0 && layout.height > 0) setSize(layout);
  };
  return { moves, onLayout, view: size && { size, camera: cameraOn(shown, size) } };
}
