import { type CSSProperties, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { IconButton } from '../buttons/IconButton';
import { Images } from '../pictures/images';
import { CustomText } from '../text/CustomText';
import { Palette, Spacing } from '../tokens/design-tokens';
import { cameraOn, panned, regionInSight, type Size, zoomed } from './camera';
import { MapGround } from './MapGround';
import { MapMarkers } from './MapMarkers';
import { CentrePin } from './MapPin';
import { type CameraChange, watchMapGestures } from './map-gestures';
import { type AppMapProps, openingRegion } from './map-props';
import type { Region } from './region';
import { useRegionMoves } from './use-region-moves';

/**
 * The browser's map, which needs no outside host: markers are placed correctly relative to each other on an invented
 * town plan, and a note says so.
 */
export function AppMap({ ref, region, isStill = false, hasCentrePin = false, style, ...props }: AppMapProps) {
  const surface = useRef<HTMLDivElement>(null);
  const [size, setSize] = useState<Size>();
  const [shown, setShown] = useState(() => openingRegion(region));
  // Several events of a gesture may come before the next render.
  const latest = useRef({ shown, size, onRegionChange: props.onRegionChange });
  Object.assign(latest.current, { size, onRegionChange: props.onRegionChange });

  const [moves] = useState(() => {
    const show = (next: Region) => {
      latest.current.shown = next;
      setShown(next);
    };
    const onChange = (change: CameraChange) => {
      const { shown: from, size: box } = latest.current;
      if (box) show(regionInSight(change(cameraOn(from, box)), box));
    };
    return { show, onChange, onRest: () => latest.current.onRegionChange?.(latest.current.shown) };
  });
  useRegionMoves(ref, region, moves.show);
  useEffect(() => {
    if (surface.current && !isStill) return watchMapGestures(surface.current, { ...moves, keepsCentre: hasCentrePin });
  }, [moves, isStill, hasCentrePin]);

  function zoom(factor: number) {
    moves.onChange((from) => zoomed(from, factor));
    moves.onRest();
  }

  const camera = size && cameraOn(shown, size);
  return (
    <View
      testID={props.testID}
      style={[styles.box, style]}
      // A covered screen has no size.
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && layout.height > 0 && setSize(layout)}
    >
      {/* biome-ignore lint/a11y/useSemanticElements: no element of HTML is a map that can be moved */}
      <div
        ref={surface}
        role="group"
        aria-label={props['aria-label'] ?? I18n.translate('map_label_map')}
        tabIndex={isStill ? undefined : 0}
        style={isStill ? ground : movableGround}
      >
        {camera && <MapGround camera={camera} size={size} />}
        {camera && (
          <MapMarkers
            {...props}
            camera={camera}
            size={size}
            onReveal={({ x, y }) => moves.onChange((from) => panned(from, { x: -x, y: -y }))}
          />
        )}
      </div>
      {hasCentrePin && <CentrePin />}
      <CustomText variant="tag" color="textSecondary" style={styles.note}>
        {I18n.translate('map_label_schematic')}
      </CustomText>
      {!isStill && (
        <View style={styles.zoom}>
          <IconButton icon={Images.icon_plus()} label={I18n.translate('map_button_zoomIn')} onPress={() => zoom(2)} />
          <IconButton
            icon={Images.icon_less()}
            label={I18n.translate('map_button_zoomOut')}
            onPress={() => zoom(0.5)}
          />
        </View>
      )}
    </View>
  );
}

// "clip", because a browser would scroll a merely hidden overflow to a focused marker.
const ground: CSSProperties = { position: 'absolute', inset: 0, zIndex: 0, overflow: 'clip', userSelect: 'none' };
const movableGround: CSSProperties = { ...ground, cursor: 'grab', touchAction: 'none', outlineOffset: -2 };

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: Palette.fill },
  note: {
    position: 'absolute',
    left: Spacing.smaller,
    bottom: Spacing.smaller,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: Palette.surface,
    pointerEvents: 'none',
  },
  zoom: {
    position: 'absolute',
    top: Spacing.smaller,
    right: Spacing.smaller,
    borderRadius: Spacing.touch / 2,
    backgroundColor: Palette.surface,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.2)',
  },
});
