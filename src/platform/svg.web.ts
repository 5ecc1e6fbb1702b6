// The browser's own elements take the same attributes, and keep the library out of the start.
export const Circle = 'circle';
export const Ellipse = 'ellipse';
export const G = 'g';
export const Line = 'line';
export const Path = 'path';
export const Polygon = 'polygon';
export const Polyline = 'polyline';
export const Rect = 'rect';
export const Svg = 'svg';
export const Text = 'text';
export const Defs = 'defs';
export const LinearGradient = 'linearGradient';
export const Stop = 'stop';
