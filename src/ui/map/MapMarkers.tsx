import type { CSSProperties } from 'react';
import type { Point, Size } from '@/basics/geometry';
import { type Camera, offsetOf } from './camera';
import { MapPin, PIN, UserDot } from './MapPin';
import type { AppMapProps } from './map-props';
import { isCoordinate } from './region';

interface Props extends Pick<AppMapProps, 'markers' | 'selectedId' | 'onMarkerPress' | 'userPosition'> {
  camera: Camera;
  size: Size;
  /** The keyboard's focus has reached a marker that is out of sight, this many pixels from the middle. */
  onReveal: (offset: Point) => void;
}

const placed = ({ x, y }: Point, lift: string): CSSProperties => ({
  position: 'absolute',
  left: '50%',
  top: '50%',
  transform: `translate(${x}px, ${y}px) translate(-50%, ${lift})`,
});

const bare: CSSProperties = { padding: 0, border: 0, borderRadius: 8, background: 'none', cursor: 'pointer' };

/**
 * The markers and buttons of the browser's map. Markers that can be pressed are buttons, in the order of their list.
 */
export function MapMarkers({ markers = [], selectedId, onMarkerPress, userPosition, camera, size, onReveal }: Props) {
  const isInSight = ({ x, y }: Point) =>
    Math.abs(x) < (size.width - PIN.width) / 2 && y < size.height / 2 && y > PIN.height - size.height / 2;
  return (
    <>
      {isCoordinate(userPosition) && (
        <div style={placed(offsetOf(userPosition, camera), '-50%')}>
          <UserDot />
        </div>
      )}
      {markers.map(({ id, coordinate, title, label }) => {
        if (!isCoordinate(coordinate)) return null;
        const offset = offsetOf(coordinate, camera);
        const isSelected = id === selectedId;
        const style = { ...placed(offset, '-100%'), zIndex: isSelected ? 2 : 1 };
        return onMarkerPress ? (
          <button
            key={id}
            type="button"
            aria-label={title}
            aria-pressed={isSelected}
            onClick={() => onMarkerPress(id)}
            onFocus={({ target }) => target.matches(':focus-visible') && !isInSight(offset) && onReveal(offset)}
            style={{ ...style, ...bare }}
          >
            <MapPin label={label} isSelected={isSelected} />
          </button>
        ) : (
          <div key={id} role="img" aria-label={title} style={style}>
            <MapPin label={label} isSelected={isSelected} />
          </div>
        );
      })}
    </>
  );
}
