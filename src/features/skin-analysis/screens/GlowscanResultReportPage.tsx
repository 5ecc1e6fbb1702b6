import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import { savePictureOf } from '@/platform/view-picture';
import { Button } from '@/ui/buttons/Button';
import { useBusy } from '@/ui/buttons/use-busy';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { BeautyImages } from '@/ui/pictures/beauty';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { ConcernPolygonChart } from '../chart/ConcernPolygonChart';
import { ScoreSummary } from '../chart/ScoreSummary';
import { useResult } from '../result/current-result';
import { FramedSelfie } from '../result/FramedSelfie';
import { openRoutine } from '../result/result-events';
import { TopGradient } from '../result/TopGradient';
import { messageOr } from '../result/words';

/** The result on one sheet, to save as a picture. The buttons are outside the sheet, and so not part of the picture. */
export default function GlowscanResultReportPage() {
  const { analysis, concerns, selfie, isStored } = useResult();
  const sheet = useRef<View>(null);

  const [save, isBusy] = useBusy(async () => {
    const isSaved = await savePictureOf(sheet, 'glowscan-report');
    if (!isSaved) Toast.show(I18n.translate('skinResult_report_failed'));
  });

  return (
    <Screen
      title={messageOr('glowscan_result_header_label', I18n.translate('glowscan_landing_header_label'))}
      back="close"
      ground="page"
      button={{
        label: I18n.translate('skinResult_report_save'),
        icon: Images.glowscan_btn_download(),
        isBusy,
        onPress: save,
      }}
    >
      <View ref={sheet} collapsable={false} style={styles.sheet}>
        <TopGradient />
        <View style={styles.logos}>
          <AppImage source={Images.glowscan_screenshot_header_logo_right()} />
          <AppImage source={BeautyImages.glowscan_beautyProfile_glowscanLab_icon()} style={styles.sign} />
        </View>
        <View>
          <CustomText role="heading" variant="headline">
            {messageOr('glowscan_report_title', I18n.translate('skinResult_report_title'))}
          </CustomText>
          <CustomText variant="body" color="textSecondary">
            {formatDate(new Date(), 'DD/MM/YYYY')}
          </CustomText>
        </View>
        <Card>
          <View style={styles.profile}>
            <FramedSelfie uri={selfie} style={styles.selfie} />
            <View style={styles.figures}>
              <ScoreSummary analysis={analysis} />
            </View>
          </View>
          <ConcernPolygonChart concerns={concerns} />
        </Card>
        {!isStored && (
          <Card title={messageOr('glowscan_report_bottom_title', I18n.translate('skinResult_report_routine_title'))}>
            <CustomText variant="body" color="textSecondary">
              {messageOr('glowscan_report_bottom_message', I18n.translate('skinResult_report_routine_text'))}
            </CustomText>
          </Card>
        )}
      </View>
      {!isStored && (
        <Button
          kind="secondary"
          label={messageOr('glowscan_report_bottom_button_label', I18n.translate('skinResult_report_routine_button'))}
          onPress={() => openRoutine('save report')}
          style={styles.routine}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: Spacing.base, gap: Spacing.small, backgroundColor: Palette.page },
  logos: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  sign: { width: 32, height: 32 },
  profile: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  selfie: { width: 100, height: 124, borderRadius: Spacing.rounded.base },
  figures: { flex: 1 },
  routine: { marginHorizontal: Spacing.base, marginBottom: Spacing.base },
});
