import { memo, type ReactNode, type Ref, useEffect, useMemo, useState } from 'react';
import {
  type ImageStyle,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { NullCheck } from '@/basics/null-check';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { onReconnect } from '@/platform/on-reconnect';
import { preloadPicture, RemotePicture, type RemotePictureProps } from '@/platform/remote-picture';
import { DrawingView } from '../pictures/DrawingView';
import { Images } from '../pictures/images';
import { LoadingDots } from '../states/LoadingDots';
import { Colors, Theme } from '../tokens/design-tokens';
import { type ImageSource, isDrawing, needsHttps, type RemoteImage } from './image-source';

type ResizeMode = 'contain' | 'cover' | 'stretch' | 'center';
const fits = { contain: 'contain', cover: 'cover', stretch: 'fill', center: 'none' } as const;

/** The address and headers of the request; without an address there is none. */
function prepare(source: RemoteImage, webp: boolean): { uri: string; headers?: Record<string, string> } | undefined {
  const uri = needsHttps() ? source.uri?.replace(/^http:/i, 'https:') : source.uri;
  if (!webp) return uri ? { uri, headers: source.headers } : undefined;
  if (!NullCheck.isValidURL(uri)) return undefined;
  // A browser sends its own user agent, and with any header of ours it could not load images of other hosts.
  if (Platform.OS === 'web') return { uri };
  const headers = { ...source.headers, 'X-IM-Format': 'chrome', 'User-Agent': BuConfigFlags.UserAgent || '' };
  return { uri, headers };
}

export interface AppImageProps extends Omit<ViewProps, 'style'> {
  ref?: Ref<View>;
  source?: ImageSource | null;
  style?: StyleProp<ImageStyle>;
  resizeMode?: ResizeMode;
  tintColor?: string;
  /** Requests the smaller rendition from the image servers. Off: the address is used unchanged. */
  webp?: boolean;
  onLoad?: RemotePictureProps['onLoad'];
  onError?: () => void;
  /** Called after loading, whether it succeeded or not. */
  onLoadEnd?: () => void;
  /** Drawn over the image. */
  children?: ReactNode;
}

function ServerPicture({
  source,
  webp = true,
  fit,
  tintColor,
  onLoad,
  onError,
  onLoadEnd,
  label,
}: {
  source?: RemoteImage | null;
  fit: ResizeMode;
  label?: string;
} & Pick<AppImageProps, 'webp' | 'tintColor' | 'onLoad' | 'onError' | 'onLoadEnd'>) {
  const [failed, setFailed] = useState<string>();
  const { uri, headers, priority } = source ?? {};
  // The same object as long as nothing changes: a new one would load the image again.
  const asked = useMemo(() => prepare({ uri, headers }, webp), [uri, headers, webp]);
  // It is loaded again once a lost connection is back.
  useEffect(() => (failed ? onReconnect(() => setFailed(undefined)) : undefined), [failed]);
  if (!asked || failed === asked.uri) {
    return (
      <View style={[StyleSheet.absoluteFill, styles.missing]} aria-hidden>
        <DrawingView drawing={Images.icon_default_square()} fit="contain" />
      </View>
    );
  }
  return (
    <RemotePicture
      source={asked}
      fit={fits[fit]}
      tintColor={tintColor}
      priority={priority}
      label={label}
      onLoad={(size) => {
        onLoad?.(size);
        onLoadEnd?.();
      }}
      onError={() => {
        setFailed(asked.uri);
        onError?.();
        onLoadEnd?.();
      }}
    />
  );
}

/** Separates the image's styles from those of the view around it. */
function split(style: StyleProp<ImageStyle>) {
  const { resizeMode, tintColor, overlayColor, ...box } = StyleSheet.flatten(style) ?? {};
  const isOnlyBox = !resizeMode && !tintColor && !overlayColor;
  return {
    resizeMode,
    tintColor: tintColor as string | undefined,
    box: box as ViewStyle,
    // A browser draws registered styles faster than their copy.
    boxStyle: (isOnlyBox ? style : box) as StyleProp<ViewStyle>,
  };
}

/** A drawing without a size in the layout has the size of its design. */
function naturalSize(width: number, height: number, box: ViewStyle): ViewStyle {
  const isPlaced = box.flex !== undefined || box.position === 'absolute' || box.aspectRatio !== undefined;
  if (isPlaced || (box.width !== undefined && box.height !== undefined)) return {};
  if (box.width === undefined && box.height === undefined) {
    return { width: Theme.zeplinSize(width), height: Theme.zeplinSize(height) };
  }
  return { aspectRatio: width / height };
}

function Picture({
  source,
  style,
  resizeMode,
  tintColor,
  webp,
  onLoad,
  onError,
  onLoadEnd,
  children,
  ...others
}: AppImageProps) {
  const own = split(style);
  const tint = tintColor ?? own.tintColor;
  const label = others['aria-label'] ?? others.accessibilityLabel;
  const mode = resizeMode ?? (own.resizeMode as ResizeMode | undefined);
  const drawing = isDrawing(source) ? source : undefined;
  return (
    <View
      {...(drawing && label && { role: 'img', accessible: true })}
      {...others}
      style={[styles.box, drawing && naturalSize(drawing.width, drawing.height, own.box), own.boxStyle]}
    >
      {drawing?.isLoading && <LoadingDots style={styles.loading} />}
      {drawing ? (
        <DrawingView drawing={drawing} fit={mode} color={tint} />
      ) : (
        <ServerPicture
          {...{ source: source as RemoteImage, webp, tintColor: tint, onLoad, onError, onLoadEnd, label }}
          fit={mode ?? 'cover'}
        />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { width: '100%', height: '100%' },
  box: { overflow: 'hidden' },
  missing: { backgroundColor: Colors.veryLightPinkSix },
});

/** Every image of the app: one that it draws itself (`Images.icon_close()`) or one on a server (`{ uri }`). */
export const AppImage = Object.assign(memo(Picture), {
  resizeMode: { contain: 'contain', cover: 'cover', stretch: 'stretch', center: 'center' } as const,
  priority: { low: 'low', normal: 'normal', high: 'high' } as const,
  cacheControl: { immutable: 'immutable', web: 'web', cacheOnly: 'cacheOnly' } as const,
  /** Prefetches images. Resolves when all have loaded or failed. */
  preload(sources: RemoteImage[]): Promise<unknown> {
    return Promise.all(sources.map((source) => prepare(source, true)).map((asked) => asked && preloadPicture(asked)));
  },
});
