import { type ReactNode, useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { TryOnView } from '@/platform/try-on/TryOnView';
import type { Look } from '@/platform/try-on/types';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { TryOnImages } from '../pictures';
import { BeforeAfter, RoundButton } from './controls';
import type { Camera } from './use-camera';

interface Props {
  camera: Camera;
  look: Look;
  isComparing?: boolean;
  /** The source must not change during a recording. */
  isLocked?: boolean;
  /** Round buttons under the one that switches between camera and model. */
  tools?: ReactNode;
  /** Side by side at the lower edge. */
  controls?: ReactNode;
  /** Lies over the picture. */
  children?: ReactNode;
}

/** The engine's view with its controls. The camera is only on while this is visible on the current page. */
export function Stage({ camera, look, isComparing, isLocked, tools, controls, children }: Props) {
  const isInFront = useIsInFront();
  const { source, view, onReady, onError } = camera;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the view says anew that it is ready when it comes back
  useEffect(() => (isInFront ? camera.onClosed : undefined), [isInFront]);
  const isModel = source === 'model';
  return (
    <View style={styles.stage}>
      {isInFront && source && <TryOnView ref={view} {...{ source, look, isComparing, onReady, onError }} />}
      {!camera.isReady && <ActivityIndicator aria-hidden color={Palette.textOnDark} style={StyleSheet.absoluteFill} />}
      {isComparing && <BeforeAfter />}
      {children}
      <View style={styles.tools}>
        {source && !isLocked && (
          <RoundButton
            icon={isModel ? TryOnImages.camera() : TryOnImages.model()}
            label={I18n.translate(isModel ? 'tryOn_use_camera' : 'tryOn_use_model')}
            onPress={camera.switchSubject}
          />
        )}
        {tools}
      </View>
      <View style={styles.controls}>{controls}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  controls: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: Spacing.small,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.largest,
    pointerEvents: 'box-none',
  },
  stage: { flex: 1, overflow: 'hidden', backgroundColor: Palette.action },
  tools: { position: 'absolute', top: Spacing.small, left: Spacing.small, gap: Spacing.smaller },
});
