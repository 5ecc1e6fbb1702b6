import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { StillCamera, type StillCameraHandle } from '../still-camera';
import { Path, Svg } from '../svg';
import { colorLayers, guideLayers, MODEL_GROUND, modelLayers } from './face';
import { FRAME, type Layer, pathOf, WATERMARK } from './layers';
import type { Look, TryOnViewProps } from './types';

/** Recording a video with the colours needs native code on phones. */
export const canRecord = (): boolean => false;

const Layers = ({ layers }: { layers: Layer[] }) => (
  <Svg
    style={StyleSheet.absoluteFill}
    viewBox={`0 0 ${FRAME.width} ${FRAME.height}`}
    preserveAspectRatio="xMidYMid slice"
  >
    {layers.map((layer, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a layer is identified by its position in the pile
      <Path key={at} {...pathOf(layer)} />
    ))}
  </Svg>
);

interface Still {
  uri: string;
  onShown(): void;
}

/** A screenshot misses the live preview, so a photo is a still image of the camera with the colours on top. */
export function TryOnView({ ref, source, look, isComparing, onReady, onError }: TryOnViewProps) {
  const camera = useRef<StillCameraHandle>(null);
  const sheet = useRef<View>(null);
  const [still, setStill] = useState<Still>();
  const [isCapturing, setIsCapturing] = useState(false);
  const isModel = source === 'model';
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once for each source
  useEffect(() => void (isModel && onReady()), [isModel]);

  const giveUp = useRef<() => void>(undefined);
  useEffect(() => () => giveUp.current?.(), []);

  async function capture(): Promise<string> {
    setIsCapturing(true);
    try {
      const shot = await camera.current?.takePicture({ quality: 0.9, width: 1080 });
      if (shot) await new Promise<void>((onShown) => setStill({ uri: shot.uri, onShown }));
      await new Promise(requestAnimationFrame);
      return await captureRef(sheet, { format: 'jpg', quality: 0.9 });
    } finally {
      setStill(undefined);
      setIsCapturing(false);
    }
  }

  useImperativeHandle(ref, () => ({
    takePhoto() {
      // Another page may cover this one in the meantime. Then no still image is ever shown, and the shutter would wait
      // forever.
      const closing = new Promise<never>((_, reject) => {
        giveUp.current = () => reject(new Error('The view was closed'));
      });
      return Promise.race([capture(), closing]);
    },
    startRecording: (onEnd) => onEnd(),
    stopRecording: () => Promise.reject(new Error('Phones record no try-on')),
  }));

  const wearing = (worn: Look) => (isModel ? [...MODEL_GROUND, ...modelLayers(worn)] : colorLayers(worn));
  const isSplit = isComparing && !isCapturing;
  return (
    <View style={StyleSheet.absoluteFill}>
      {!isModel && <StillCamera ref={camera} facing={source} onReady={onReady} onError={onError} />}
      <View ref={sheet} collapsable={false} style={StyleSheet.absoluteFill}>
        {still && (
          <Image
            source={{ uri: still.uri }}
            fadeDuration={0}
            onLoadEnd={still.onShown}
            style={[StyleSheet.absoluteFill, source === 'front' && styles.mirrored]}
          />
        )}
        {isSplit && <Layers layers={wearing({})} />}
        <View style={[StyleSheet.absoluteFill, isSplit && styles.rightHalf]}>
          <View style={[StyleSheet.absoluteFill, isSplit && styles.whole]}>
            <Layers layers={wearing(look)} />
          </View>
        </View>
        {source === 'front' && !isCapturing && <Layers layers={guideLayers} />}
        {isCapturing && (
          <Text allowFontScaling={false} style={styles.watermark}>
            {WATERMARK}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  mirrored: { transform: [{ scaleX: -1 }] },
  rightHalf: { left: '50%', overflow: 'hidden' },
  whole: { left: '-100%' },
  // Along the right edge: the saved looks crop an image's top and bottom.
  watermark: {
    position: 'absolute',
    top: '50%',
    right: -40,
    width: 120,
    textAlign: 'center',
    transform: [{ rotate: '-90deg' }],
    fontSize: 11,
    color: '#8A7F80',
  },
});
