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

/** What is worn, and where. */
export type Look = Partial<Record<FacePart, Paint>>;

/** What the colours are laid over: one of the cameras, or a drawn face. */
export type Source = 'front' | 'back' | 'model';

/** Photos and recordings come as addresses that last until the app ends; `TryOnMedia.keep` keeps them. */
export interface TryOnViewHandle {
  takePhoto(): Promise<string>;
  /** `onEnd` runs when the engine cannot go on; `stopRecording` then gives what there is. */
  startRecording(onEnd: () => void): void;
  stopRecording(): Promise<string>;
}

/** The try-on engine's view. It fills its parent, and holds the camera only while it is mounted. */
export interface TryOnViewProps {
  ref?: Ref<TryOnViewHandle>;
  source: Source;
  look: Look;
  /** Leaves the left half of the face bare. Photos show the whole look. */
  isComparing?: boolean;
  onReady(): void;
  /** There is no camera, or it is in use. */
  onError(): void;
}

/** A place in a picture, from 0 to 1 each way. */
export interface Point {
  x: number;
  y: number;
}
