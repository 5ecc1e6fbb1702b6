import type { Ref } from 'react';

export type FacePart =
  'foundation' | 'blush' | 'eyeshadow' | 'eyeliner' | 'mascara' | 'brow' | 'lipliner' | 'lipstick' | 'hair';

export interface Paint {
  /** "#rrggbb". */
  color: string;
  /** These three go from 0 to 1; shine and smoothing count for hair only. */
  strength: number;
  shine?: number;
  smoothing?: number;
}

/** The colours of each part of the face. */
export type Look = Partial<Record<FacePart, Paint>>;

/** The background of the colours: one of the cameras, or a drawn face. */
export type Source = 'front' | 'back' | 'model';

/** Photos and recordings are addresses that are valid until the app ends; `TryOnMedia.keep` stores them. */
export interface TryOnViewHandle {
  takePhoto(): Promise<string>;
  /** `onEnd` runs when the engine cannot continue; `stopRecording` then returns what was recorded. */
  startRecording(onEnd: () => void): void;
  stopRecording(): Promise<string>;
}

/** The try-on engine's view. It fills its parent, and holds the camera only while it is mounted. */
export interface TryOnViewProps {
  ref?: Ref<TryOnViewHandle>;
  source: Source;
  look: Look;
  /** Leaves the left half of the face without colours. Photos show the whole look. */
  isComparing?: boolean;
  onReady(): void;
  /** There is no camera, or it is in use. */
  onError(): void;
}

/** A point of an image, from 0 to 1 in each direction. */
export interface Point {
  x: number;
  y: number;
}
