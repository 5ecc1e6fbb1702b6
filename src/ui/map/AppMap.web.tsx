import { type CSSProperties, useEffect, useRef } from 'react';
import { I18n } from '@/config/language/i18n';
import { panned } from './camera';
import { MapGround } from './MapGround';
import { MapMarkers } from './MapMarkers';
import { watchMapGestures } from './map-gestures';
import type { AppMapProps } from './map-props';
import { SchematicFrame } from './SchematicFrame';
import { useMapCamera } from './use-map-camera';

/**
 * The browser's map, which needs no outside host: markers are placed correctly relative to each other on an invented
 * town plan, and a note says so.
 */
export function AppMap({ ref, region, isStill = false, hasCentrePin = false, style, ...props }: AppMapProps) {
  const surface = useRef<HTMLDivElement>(null);
  const { moves, onLayout, view } = useMapCamera({ ref, region, onRegionChange: props.onRegionChange });
  useEffect(() => {
    if (surface.current && !isStill) return watchMapGestures(surface.current, { ...moves, keepsCentre: hasCentrePin });
  }, [moves, isStill, hasCentrePin]);

  return (
    <SchematicFrame
      testID={props.testID}
      hasCentrePin={hasCentrePin}
      isStill={isStill}
      zoom={moves.zoom}
      onLayout={onLayout}
      style={style}
    >
      {/* biome-ignore lint/a11y/useSemanticElements: no element of HTML is a map that can be moved */}
      <div
        ref={surface}
        role="group"
        aria-label={props['aria-label'] ?? I18n.translate('map_label_map')}
        tabIndex={isStill ? undefined : 0}
        style={isStill ? ground : movableGround}
      >
        {view && <MapGround {...view} />}
        {view && (
          <MapMarkers
            {...props}
            {...view}
            onReveal={({ x, y }) => moves.onChange((from) => panned(from, { x: -x, y: -y }))}
          />
        )}
      </div>
    </SchematicFrame>
  );
}

// "clip", because a browser would scroll a merely hidden overflow to a focused marker.
const ground: CSSProperties = { position: 'absolute', inset: 0, zIndex: 0, overflow: 'clip', userSelect: 'none' };
const movableGround: CSSProperties = { ...ground, cursor: 'grab', touchAction: 'none', outlineOffset: -2 };
