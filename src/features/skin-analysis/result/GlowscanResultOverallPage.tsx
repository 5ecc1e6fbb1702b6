import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { SkinConcern } from '@/records/skin-analysis';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/layout/Card';
import { PageScroll } from '@/ui/layout/PageScroll';
import { useBottomInset } from '@/ui/layout/use-insets';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { ConcernPolygonChart } from '../chart/ConcernPolygonChart';
import { ScoreSummary } from '../chart/ScoreSummary';
import { getFindOutStrengthData, getPrioritiesData } from '../helper/scores';
import { ConcernCards } from './ConcernCards';
import type { SkinResult } from './current-result';
import { SelfieBlock } from './SelfieBlock';
import { TopGradient } from './TopGradient';
import { messageOr, overallText } from './words';

interface Props {
  result: SkinResult;
  onLearnMorePress: (concern: SkinConcern) => void;
}

function openReport() {
  FaEventLog.sendFAEventLog(FaEventName.SL_DOWNLOAD);
  NavigationService.push('GlowscanResultReportPage');
}

/** The first tab: the whole analysis at a glance. */
export function GlowscanResultOverallPage({ result: { analysis, concerns, selfie }, onLearnMorePress }: Props) {
  const paddingBottom = Spacing.base + useBottomInset();
  const leaf = overallText('STRIP_INFO');
  return (
    <PageScroll contentContainerStyle={[styles.page, { paddingBottom }]}>
      <TopGradient />
      <SelfieBlock concerns={concerns} selfie={selfie} onChoose={onLearnMorePress} />
      <Card>
        <ScoreSummary analysis={analysis} />
        <ConcernPolygonChart concerns={concerns} />
      </Card>
      <ConcernCards kind="STRENGTH" concerns={getFindOutStrengthData(concerns)} onChoose={onLearnMorePress} />
      <ConcernCards kind="FOCUS" concerns={getPrioritiesData(concerns)} onChoose={onLearnMorePress} />
      <Card>
        <View style={styles.strip}>
          {!!leaf && <AppImage source={{ uri: leaf }} style={styles.leaf} />}
          <CustomText variant="caption" color="textSecondary" style={styles.note}>
            {overallText('STRIP_DIAGNOSTIC')}
          </CustomText>
        </View>
        <Button
          kind="secondary"
          icon={Images.glowscan_btn_download()}
          label={messageOr('glowscan_download_button_label', I18n.translate('skinResult_record_save'))}
          onPress={openReport}
        />
      </Card>
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  page: { padding: Spacing.base, gap: Spacing.large },
  strip: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  leaf: { width: 36, height: 36 },
  note: { flex: 1 },
});
