import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BeautyProfileHelper, measuredFace } from '@/features/skin-analysis';
import { NavigationService } from '@/navigation/navigation-service';
import type { GlowscanHistoryItem, SkinConcern } from '@/records/skin-analysis';
import { formatCount } from '@/rules/product/currency';
import { dispatch } from '@/store/current-store';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { useCanAnimate } from '@/ui/media/use-can-animate';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { AnimatedRing } from '../../animations/AnimatedRing';

const { analysisOfHistoryItem, getLabelByConcernCode, getStrengthTitleLabelColor, scoreOf } = BeautyProfileHelper;

/** In the corners, away from the eyes and the mouth even on a narrow screen. */
const places = [
  { top: 12, left: 8 },
  { top: 48, right: 8 },
  { bottom: 44, left: 8 },
  { bottom: 10, right: 8 },
];

/** A face with the four concerns that need the most care. Each opens its page of the result. */
export function Selfie({ analysis }: { analysis: GlowscanHistoryItem }) {
  const box = useRef<View>(null);
  const isPlaying = useCanAnimate(box);
  const result = analysisOfHistoryItem(analysis);
  const weakest = (result.concerns ?? [])
    .filter((concern) => scoreOf(concern) >= 0)
    .sort((a, b) => scoreOf(a) - scoreOf(b))
    .slice(0, places.length);
  function open(concern: SkinConcern) {
    dispatch(SkinAnalysisActions.postSkinAnalystSuccess({ data: result }));
    NavigationService.push('GlowscanResultPage', { fromBeautyProfile: true, concern });
  }
  return (
    <View ref={box} style={styles.stage}>
      <LinearGradient colors={['#EAF7FE', '#BFE3FA']} style={StyleSheet.absoluteFill} />
      <AppImage source={measuredFace} style={styles.face} />
      {weakest.map((concern, at) => (
        <View key={concern.concernCode} style={[styles.place, places[at]]}>
          {isPlaying && <AnimatedRing />}
          <CustomTouchableOpacity hitSlop={6} onPress={() => open(concern)} style={styles.tag}>
            <CustomText variant="caption" numberOfLines={1} style={styles.name}>
              {getLabelByConcernCode(concern.concernCode)}
            </CustomText>
            <CustomText variant="captionStrong" style={{ color: getStrengthTitleLabelColor(concern) }}>
              {formatCount(scoreOf(concern).toFixed(1))}
            </CustomText>
          </CustomTouchableOpacity>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { height: 248, alignItems: 'center', overflow: 'hidden', borderRadius: Spacing.base },
  face: { width: 204, height: 272 },
  place: { position: 'absolute', maxWidth: '46%' },
  tag: {
    height: 32,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    borderRadius: 16,
    backgroundColor: Palette.surface,
    boxShadow: '0 2px 8px rgba(11, 74, 117, 0.18)',
  },
  name: { flexShrink: 1 },
});
