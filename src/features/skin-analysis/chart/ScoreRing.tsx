import { StyleSheet, View } from 'react-native';
import { Circle, Svg } from '@/platform/svg';
import { CustomText } from '@/ui/text/CustomText';
import { Palette } from '@/ui/tokens/palette';

const RADIUS = 45;
const ROUND = 2 * Math.PI * RADIUS;
const ring = { cx: 50, cy: 50, r: RADIUS, fill: 'none', strokeWidth: 9 };

/** A score of 0 to 100 inside a ring that is filled accordingly. */
export function ScoreRing({ score, size = 64 }: { score?: number; size?: number }) {
  const share = Math.min(1, Number(score) / 100);
  return (
    <View style={[styles.frame, { width: size, height: size }]}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <Svg width={size} height={size} viewBox="0 0 100 100">
          <Circle {...ring} stroke={Palette.fill} />
          {share > 0 && (
            <Circle
              {...ring}
              stroke={Palette.brand}
              strokeLinecap="round"
              strokeDasharray={`${share * ROUND} ${ROUND}`}
              transform="rotate(-90 50 50)"
            />
          )}
        </Svg>
      </View>
      <CustomText variant={size < 64 ? 'title' : 'headline'}>{score ?? '–'}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignItems: 'center', justifyContent: 'center' } });
