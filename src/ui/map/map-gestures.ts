import type { Point } from '@/basics/geometry';
import { type Camera, panned, zoomed } from './camera';

export type CameraChange = (camera: Camera) => Camera;

interface Listeners {
  onChange: (change: CameraChange) => void;
  /** A gesture has ended. */
  onRest: () => void;
  /** Zooming keeps the middle in place, for a map with a pin there. */
  keepsCentre: boolean;
}

/** A pointer that moves fewer pixels is a press on the marker under it. */
const PRESS_RANGE = 5;
const WHEEL_REST = 200;
const KEY_STEP = 60;

const keys: Record<string, CameraChange> = {
  ArrowLeft: (camera) => panned(camera, { x: KEY_STEP, y: 0 }),
  ArrowRight: (camera) => panned(camera, { x: -KEY_STEP, y: 0 }),
  ArrowUp: (camera) => panned(camera, { x: 0, y: KEY_STEP }),
  ArrowDown: (camera) => panned(camera, { x: 0, y: -KEY_STEP }),
  '+': (camera) => zoomed(camera, 2),
  '=': (camera) => zoomed(camera, 2),
  '-': (camera) => zoomed(camera, 0.5),
};

const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);

/**
 * Handles dragging, pinching, the wheel, a double click and the keys on a map in the browser. Returns the function that
 * removes the listeners.
 */
export function watchMapGestures(map: HTMLElement, { onChange, onRest, keepsCentre }: Listeners): () => void {
  const pointers = new Map<number, Point>();
  let isDragging = false;
  let wheelTimer: ReturnType<typeof setTimeout> | undefined;
  const watching = new AbortController();
  const on = <Name extends keyof HTMLElementEventMap>(name: Name, hear: (event: HTMLElementEventMap[Name]) => void) =>
    map.addEventListener(name, hear, { signal: watching.signal, passive: false });

  function fromMiddle({ clientX, clientY }: MouseEvent): Point {
    const { left, top, width, height } = map.getBoundingClientRect();
    return { x: clientX - left - width / 2, y: clientY - top - height / 2 };
  }
  const zoom = (factor: number, around: Point) =>
    onChange((camera) => zoomed(camera, factor, keepsCentre ? undefined : around));

  on('pointerdown', (event) => event.button === 0 && pointers.set(event.pointerId, fromMiddle(event)));
  on('pointermove', (event) => {
    const [from, to] = [pointers.get(event.pointerId), fromMiddle(event)];
    if (!from || (!isDragging && distance(from, to) < PRESS_RANGE)) return;
    isDragging = true;
    map.setPointerCapture(event.pointerId);
    pointers.set(event.pointerId, to);
    const other = [...pointers.values()].find((pointer) => pointer !== to);
    if (other) zoom(distance(to, other) / Math.max(1, distance(from, other)), other);
    else onChange((camera) => panned(camera, { x: to.x - from.x, y: to.y - from.y }));
  });
  for (const end of ['pointerup', 'pointercancel', 'pointerleave'] as const) {
    on(end, (event) => {
      pointers.delete(event.pointerId);
      if (!isDragging || pointers.size > 0) return;
      isDragging = false;
      onRest();
    });
  }
  on('wheel', (event) => {
    event.preventDefault();
    zoom(2 ** (-event.deltaY / 300), fromMiddle(event));
    clearTimeout(wheelTimer);
    wheelTimer = setTimeout(onRest, WHEEL_REST);
  });
  on('dblclick', (event) => {
    if ((event.target as Element).closest('button')) return;
    zoom(2, fromMiddle(event));
    onRest();
  });
  on('keydown', (event) => {
    const change = keys[event.key];
    if (!change || event.ctrlKey || event.metaKey || event.altKey) return;
    event.preventDefault();
    onChange(change);
    onRest();
  });

  return () => {
    clearTimeout(wheelTimer);
    watching.abort();
  };
}
