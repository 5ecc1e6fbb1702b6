import type { ViewStyle } from 'react-native';
import { Extrapolation, interpolate } from 'react-native-reanimated';

/** The look of a slide by its distance from the current one: 0 is the current one, 1 the next, -1 the previous. */
export interface SlideLook {
  at: number[];
  /** In degrees. */
  rotate?: number[];
  scale?: number[];
  opacity?: number[];
  /** In points, or in widths of a slide where `inWidths` is set. */
  shiftX?: number[];
  shiftY?: number[];
  inWidths?: boolean;
}

export const looks: SlideLook[] = [
  { at: [-1, 0, 1], rotate: [-15, 0, 15], scale: [0.9, 1, 0.9], shiftX: [-50, 0, 50], shiftY: [30, 0, 30] },
  {
    at: [-1, 0, 1, 2, 3],
    opacity: [0, 1, 0.8, 0.6, 0.4],
    rotate: [0, 0, 15, 20, 25],
    shiftX: [-0.2, 0, -0.8, -1.7, -2.6],
    inWidths: true,
  },
  {
    at: [-1, 0, 1, 2, 3],
    opacity: [4, 3, 2, 1, 0],
    rotate: [-25, 0, -3, 1.8, 0],
    shiftX: [-0.5, 0, -1, -2, -3],
    inWidths: true,
  },
];

/** The slide's own style on top of its place in the row. */
export function slideStyle(look: SlideLook, distance: number, index: number, count: number, width: number): ViewStyle {
  'worklet';
  const value = (range: number[] | undefined, otherwise: number) =>
    range ? interpolate(distance, look.at, range, Extrapolation.CLAMP) : otherwise;
  return {
    zIndex: count - index,
    opacity: value(look.opacity, 1),
    transform: [
      { translateX: distance * width + value(look.shiftX, 0) * (look.inWidths ? width : 1) },
      { translateY: value(look.shiftY, 0) },
      { rotate: `${value(look.rotate, 0)}deg` },
      { scale: value(look.scale, 1) },
    ],
  };
}
