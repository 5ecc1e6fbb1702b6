export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** The value, or the bound that it exceeds. */
export const clamp = (value: number, low: number, high: number): number => Math.min(high, Math.max(low, value));
