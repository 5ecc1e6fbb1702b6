import './barcode-engine';
import { type BarcodeType, CameraView } from 'expo-camera';
import { useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { usePausedPreview } from './use-paused-preview';

export interface CodeRead {
  /** The code as text. */
  data: string;
  type: string;
  /** Its position in the preview, in points. iPhones don't tell it for Code 39, Codabar and PDF417. */
  bounds?: { origin: { x: number; y: number }; size: { width: number; height: number } };
}

export type { BarcodeType };

interface Props {
  /** The kinds of code to read; all by default. */
  types?: BarcodeType[];
  isTorchOn: boolean;
  /** Freezes the preview. */
  isPaused: boolean;
  /** Several times a second while a code is in view. */
  onRead: (read: CodeRead) => void;
  /** There is no camera, or it is refused or in use. */
  onError?: () => void;
}

// A browser reads only the kinds that are named.
const barcodeTypes: BarcodeType[] = [
  'aztec',
  'codabar',
  'code128',
  'code39',
  'code93',
  'datamatrix',
  'ean13',
  'ean8',
  'itf14',
  'pdf417',
  'qr',
  'upc_a',
  'upc_e',
];

/** iPhones name the kinds that come without bounds in their own way: "org.iso.Code39". */
const nameOf = (type: string) => type.replace('org.iso.', '').toLowerCase();

/** The back camera's preview, in which bar codes and QR codes are read. */
export function BarcodeCamera({ types = barcodeTypes, isTorchOn, isPaused, onRead, onError }: Props) {
  const camera = useRef<CameraView>(null);
  const settings = useMemo(() => ({ barcodeTypes: types }), [types]);
  usePausedPreview(camera, isPaused);
  return (
    <CameraView
      ref={camera}
      testID="barcode-camera"
      facing="back"
      // "autofocus" stays unset: "on" would focus once and then lock.
      mute
      enableTorch={isTorchOn}
      barcodeScannerSettings={settings}
      onBarcodeScanned={({ data, type, bounds }) => onRead({ data, type: nameOf(type), bounds })}
      onMountError={onError}
      style={StyleSheet.absoluteFill}
    />
  );
}
