import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoopingView } from '@/ui/media/LoopingView';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing } from '@/ui/tokens/design-tokens';

const LINE_TIME = 1500;
const LINE_MARGIN = 10;
const EDGE = 4;

const corners = Object.entries({
  topLeft: { top: 0, left: 0, borderTopWidth: EDGE, borderLeftWidth: EDGE },
  topRight: { top: 0, right: 0, borderTopWidth: EDGE, borderRightWidth: EDGE },
  bottomLeft: { bottom: 0, left: 0, borderBottomWidth: EDGE, borderLeftWidth: EDGE },
  bottomRight: { bottom: 0, right: 0, borderBottomWidth: EDGE, borderRightWidth: EDGE },
});

interface Props {
  width?: number;
  height?: number;
  caption: string;
}

/** Dims the camera's preview except for a window, in which a line moves up and down. */
export function BarcodeMask({ width = 280, height = 230, caption }: Props) {
  const sweep = useMemo(
    () =>
      [
        [0, 0],
        [0.5, height - 2 * LINE_MARGIN],
        [1, 0],
      ] as const,
    [height],
  );
  return (
    <View style={styles.mask}>
      <View style={styles.shade} />
      <View style={[styles.row, { height }]}>
        <View style={styles.shade} />
        <View style={{ width }}>
          {corners.map(([name, corner]) => (
            <View key={name} style={[styles.corner, corner]} />
          ))}
          <LoopingView property="translateY" frames={sweep} duration={2 * LINE_TIME} style={styles.line} />
        </View>
        <View style={styles.shade} />
      </View>
      <View style={styles.shade}>
        <CustomText
          {...TestIds.testID(TestIds.textScanCaption)}
          variant="body"
          color="textOnDark"
          style={styles.caption}
        >
          {caption}
        </CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  mask: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  row: { flexDirection: 'row' },
  shade: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  corner: { position: 'absolute', width: 20, height: 20, borderColor: Colors.white },
  line: { width: '85%', height: 2, marginTop: LINE_MARGIN, alignSelf: 'center', backgroundColor: Colors.white },
  caption: { marginTop: 15, paddingHorizontal: Spacing.large, textAlign: 'center' },
});
