/** One figure of a drawing: its kind, its attributes, and for groups and texts what is inside. */
export type Shape = readonly [
  kind: 'path' | 'rect' | 'circle' | 'ellipse' | 'line' | 'polyline' | 'polygon' | 'g' | 'text',
  attributes: Record<string, string | number | undefined>,
  inside?: readonly Shape[] | string,
];

/**
 * A picture that the app draws itself, as plain data. Shapes in the colour "currentColor" follow the tint that the
 * caller of AppImage asks for; all others keep their own.
 */
export interface Drawing {
  readonly width: number;
  readonly height: number;
  readonly color?: string;
  readonly shapes: readonly Shape[];
  /** Stands for the moving sign of loading. */
  readonly isLoading?: boolean;
}
