import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { BarcodeCamera, type CodeRead } from '@/platform/barcode-camera';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { isInWindow, SCAN_WINDOW } from './scan-window';

/** The time during which no further code is accepted. */
const PAUSE = 3000;

interface Props {
  flash?: boolean;
  onCameraError?: () => void;
  /** Return false for a code that is not accepted: the camera continues. */
  accepts?: (code: string) => boolean;
  onCode: (code: string) => void;
  isHintHidden?: boolean;
  /** Stands over the picture. */
  children?: ReactNode;
}

/** The camera's preview with a square window in which it reads codes. */
export function CodeReader({ flash = false, onCameraError, accepts, onCode, isHintHidden, children }: Props) {
  const [isPaused, setIsPaused] = useState(false);
  const preview = useRef({ width: Theme.deviceWidth, height: Theme.deviceHeight });
  // The camera reports the same code again before the state has changed.
  const resumes = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resumes.current), []);

  const read = ({ data, bounds }: CodeRead) => {
    if (resumes.current || (Platform.OS === 'ios' && !isInWindow(bounds, preview.current)) || accepts?.(data) === false)
      return;
    resumes.current = setTimeout(() => {
      resumes.current = undefined;
      setIsPaused(false);
    }, PAUSE);
    setIsPaused(true);
    onCode(data);
  };

  return (
    <View
      style={styles.page}
      onLayout={({ nativeEvent }) => {
        preview.current = nativeEvent.layout;
      }}
    >
      <BarcodeCamera isTorchOn={flash} isPaused={isPaused} onRead={read} onError={onCameraError} />
      <View pointerEvents="none" style={styles.mask}>
        <View style={styles.shade} />
        <View style={styles.middle}>
          <View style={styles.shade} />
          <View style={styles.window}>
            {corners.map((corner, at) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: four corners that never change
              <View key={at} style={[styles.corner, corner]} />
            ))}
          </View>
          <View style={styles.shade} />
        </View>
        <View style={styles.shade}>
          {!isHintHidden && <CustomText style={styles.hint}>{I18n.translate('camera_label_barcode_des')}</CustomText>}
        </View>
      </View>
      {children}
    </View>
  );
}

const edge = 4;
const corners = [
  { top: 0, left: 0, borderTopWidth: edge, borderLeftWidth: edge },
  { top: 0, right: 0, borderTopWidth: edge, borderRightWidth: edge },
  { bottom: 0, left: 0, borderBottomWidth: edge, borderLeftWidth: edge },
  { bottom: 0, right: 0, borderBottomWidth: edge, borderRightWidth: edge },
];
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.black },
  mask: { ...StyleSheet.absoluteFill },
  shade: { flex: 1, backgroundColor: Colors.black50 },
  middle: { height: SCAN_WINDOW, flexDirection: 'row' },
  window: { width: SCAN_WINDOW },
  corner: { position: 'absolute', width: 28, height: 28, borderColor: Colors.tertiary },
  hint: {
    marginTop: 10,
    paddingHorizontal: Spacing.large,
    fontSize: Typography.zeplin.font14,
    lineHeight: Theme.zeplinSize(20),
    textAlign: 'center',
    color: Colors.white,
  },
});
