import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { MapHandle } from './map-props';
import { isCoordinate, type Region } from './region';

/** Moves a map when the values of its region change or its parent asks, but never to an invalid region. */
export function useRegionMoves(ref: Ref<MapHandle> | undefined, region: Region | undefined, move: MapHandle['moveTo']) {
  const moveTo = (next: Region | undefined) => {
    if (isCoordinate(next)) move(next);
  };
  useImperativeHandle(ref, () => ({ moveTo }));

  const values = [region?.latitude, region?.longitude, region?.latitudeDelta, region?.longitudeDelta].join();
  const shown = useRef(values);
  useEffect(() => {
    if (shown.current === values) return;
    shown.current = values;
    moveTo(region);
  });
}
