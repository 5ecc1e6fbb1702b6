import { EnvConstants } from '@/config/build/build-config';
import type { Drawing } from '../pictures/drawing';

/** A picture on a server. */
export interface RemoteImage {
  uri?: string;
  headers?: Record<string, string>;
  priority?: 'low' | 'normal' | 'high';
  cache?: string;
}

/** An image for AppImage: one that the app draws itself (an entry of `Images`), or one on a server. */
export type ImageSource = Drawing | RemoteImage;

export const isDrawing = (source: ImageSource | null | undefined): source is Drawing => !!source && 'shapes' in source;

/** Older records and texts name images by http, which phones load from a developer's own shop at most. */
export const needsHttps = () => EnvConstants.TOLVARY_IMAGE().startsWith('https:');
