import { Platform } from 'react-native';
import type { ImageRecord } from '@/flows/gallery-helper';
import type { Still } from '@/platform/still-camera';
import type { TakenPhoto } from '../routes';

export const photoOfCamera = ({ base64, uri }: Still): TakenPhoto => ({
  fileBase64: base64,
  fileExtension: 'jpeg',
  filePath: Platform.OS === 'ios' ? uri.replace(/^file:\/\//, '') : uri,
});

export const photoOfLibrary = ({ data, path, type }: ImageRecord): TakenPhoto => ({
  fileBase64: data.replace(/^data:[^,]*,/, ''),
  // Browsers and Android's picker return paths without an extension.
  fileExtension: /\.(\w+)$/.exec(path)?.[1] ?? type.replace('image/', ''),
  filePath: path,
});
