import type { CSSProperties } from 'react';
import type { PictureAddress, RemotePictureProps } from './remote-picture';

/** The picture's shape cut out of a colour. Pushed aside, the picture itself still loads and reports. */
const tinted = (uri: string, color: string, fit: RemotePictureProps['fit']): CSSProperties => ({
  objectPosition: '-10000px',
  background: color,
  mask: `url(${JSON.stringify(uri)}) center / ${{ contain: fit, cover: fit, fill: '100% 100%', none: 'auto' }[fit]} no-repeat`,
});

/** Fetched when it comes near the screen. Headers are left out: with any, a browser loads no picture of other hosts. */
export function RemotePicture({
  source: { uri },
  fit,
  label = '',
  tintColor,
  priority,
  onLoad,
  onError,
}: RemotePictureProps) {
  return (
    <img
      // A reused tile must not show the last product's picture until its own has come.
      key={uri}
      loading={priority === 'high' ? 'eager' : 'lazy'}
      src={uri}
      alt={label}
      draggable={false}
      style={{
        position: 'absolute',
        inset: 0,
        width: '100%',
        height: '100%',
        objectFit: fit,
        ...(tintColor && tinted(uri, tintColor, fit)),
      }}
      onLoad={({ currentTarget }) => onLoad({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight })}
      onError={() => onError()}
    />
  );
}

export function preloadPicture({ uri }: PictureAddress): void {
  new Image().src = uri;
}

/** The browser keeps its cache to itself. */
export async function clearImageCache(): Promise<void> {}
