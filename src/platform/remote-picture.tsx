import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

export interface PictureAddress {
  uri: string;
  headers?: Record<string, string>;
}

export interface RemotePictureProps {
  /** The same object as long as nothing changes: a new one would load the image again. */
  source: PictureAddress;
  fit: 'contain' | 'cover' | 'fill' | 'none';
  /** Without one, screen readers skip the image. */
  label?: string;
  tintColor?: string;
  priority?: 'low' | 'normal' | 'high';
  onLoad(size: { width: number; height: number }): void;
  onError(): void;
}

/** An image from a server, filling the view around it. */
export function RemotePicture({ source, fit, label, onLoad, ...others }: RemotePictureProps) {
  return (
    <Image
      {...others}
      source={source}
      style={StyleSheet.absoluteFill}
      contentFit={fit}
      recyclingKey={source.uri}
      accessible={!!label}
      accessibilityLabel={label}
      onLoad={(event) => onLoad(event.source)}
    />
  );
}

/** Resolves when the image has loaded or failed. */
export const preloadPicture = ({ uri, headers }: PictureAddress): Promise<unknown> =>
  Image.prefetch(uri, { headers }).catch(() => false);

/** Clears the cache of images from servers. */
export async function clearImageCache(): Promise<void> {
  await Image.clearMemoryCache().catch(() => false);
  await Image.clearDiskCache().catch(() => false);
}
