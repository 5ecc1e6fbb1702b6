import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ariaBusy } from '@/platform/aria-busy';
import type { GlowscanHistoryItem } from '@/records/skin-analysis';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Card } from '@/ui/layout/Card';
import { Divider } from '@/ui/layout/Divider';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { ConcernPolygonChart } from '../chart/ConcernPolygonChart';
import { ScoreRing } from '../chart/ScoreRing';
import { analysisOfHistoryItem, shownDate } from '../helper/history';
import { prescriptionText } from '../result/words';

interface Props {
  entry: GlowscanHistoryItem;
  isOpening: boolean;
  onPress: () => void;
}

/** A past analysis as a card. */
export function AnalyticForm({ entry, isOpening, onPress }: Props) {
  const { concerns, overallScore, calculatedAge } = analysisOfHistoryItem(entry);
  return (
    <CustomTouchableOpacity testID="pastAnalysis" aria-busy={ariaBusy(isOpening)} onPress={onPress}>
      <Card>
        <View style={styles.head}>
          <ScoreRing score={overallScore} size={52} />
          <View style={styles.words}>
            <CustomText variant="heading">{shownDate(entry.lastUpdated)}</CustomText>
            <CustomText variant="caption" color="textSecondary">
              {`${prescriptionText('skin_age')} ${calculatedAge ?? '–'}`}
            </CustomText>
          </View>
          {isOpening ? (
            <ActivityIndicator aria-hidden color={Palette.accent} />
          ) : (
            <AppImage source={Images.glowscan_btn_arrow_right_blue()} style={styles.arrow} />
          )}
        </View>
        <Divider />
        <ConcernPolygonChart concerns={concerns} isCompact />
      </Card>
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  words: { flex: 1 },
  arrow: { width: 20, height: 20 },
});
