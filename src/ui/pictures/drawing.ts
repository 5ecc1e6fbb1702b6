/** One SVG element of a drawing: its name, its attributes, and the content of groups and texts. */
export type Shape = readonly [
  kind: 'path' | 'rect' | 'circle' | 'ellipse' | 'line' | 'polyline' | 'polygon' | 'g' | 'text',
  attributes: Record<string, string | number | undefined>,
  inside?: readonly Shape[] | string,
];

/**
 * A picture that the app draws itself, as plain data. Shapes in the colour "currentColor" get the tint of AppImage; all
 * others keep their own colour.
 */
export interface Drawing {
  readonly width: number;
  readonly height: number;
  readonly color?: string;
  readonly shapes: readonly Shape[];
  /** Replaced by the loading animation. */
  readonly isLoading?: boolean;
}
