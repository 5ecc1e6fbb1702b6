import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO } from '@/records/product';
import type { SkinConcern } from '@/records/skin-analysis';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/layout/Card';
import { PageScroll } from '@/ui/layout/PageScroll';
import { useBottomInset } from '@/ui/layout/use-insets';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { getCmsContent, getLabelByConcernCode, getStrengthTitleLabel } from '../helper/catalogue';
import { getAnalysisEventName } from '../helper/concern-kinds';
import { getStrengthTitleLabelColor } from '../helper/scores';
import { AcneReport } from './AcneReport';
import { CareProducts } from './CareProducts';
import { CareTips } from './CareTips';
import { ScoreBar } from './ScoreBar';
import { TopGradient } from './TopGradient';
import { concernText, iconOf, prescriptionText } from './words';

interface Props {
  concern: SkinConcern;
  products: ProductWsDTO[];
  hasPhoto: boolean;
}

/** The tab of one concern: its score, advice, products and tips. */
export function GlowscanResultStrengthPage({ concern, products, hasPhoto }: Props) {
  const paddingBottom = Spacing.base + useBottomInset();
  function openPhoto() {
    FaEventLog.sendFAEventLog(FaEventName.SL_VIEW, { eventLabel: getAnalysisEventName(concern.concernCode) });
    NavigationService.push('GlowscanResultPhotoPage', { concern });
  }
  return (
    <PageScroll contentContainerStyle={[styles.page, { paddingBottom }]}>
      <TopGradient />
      <CustomText variant="captionStrong" style={[styles.band, { color: getStrengthTitleLabelColor(concern) }]}>
        {getStrengthTitleLabel(concern)}
      </CustomText>
      <View style={styles.head}>
        <AppImage source={iconOf(concern)} style={styles.icon} />
        <View style={styles.names}>
          <CustomText variant="body" color="textSecondary">
            {getCmsContent('GLOWSCAN_CONCERN', 'TITLE_DISCOVER')}
          </CustomText>
          <CustomText role="heading" variant="headline">
            {getLabelByConcernCode(concern.concernCode)}
          </CustomText>
          {hasPhoto && <Button isSmall kind="secondary" label={prescriptionText('skin_issue')} onPress={openPhoto} />}
        </View>
      </View>
      <Card title={concernText('SCORE_TITLE', concern)}>
        {concern.concernCode === 'acne' ? (
          <AcneReport concern={concern} />
        ) : (
          <>
            <CustomText variant="caption" color="textSecondary">
              {concernText('SCORE_SUBTITLE', concern)}
            </CustomText>
            <ScoreBar concern={concern} />
            <CustomText variant="body">{concernText('SCORE_DESC', concern)}</CustomText>
          </>
        )}
      </Card>
      <Card title={concernText('ADVICE_TITLE', concern)}>
        <CustomText variant="body">{concernText('ADVICE_DESC', concern)}</CustomText>
      </Card>
      <CareProducts concern={concern} products={products} />
      <CareTips />
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  page: { padding: Spacing.base, gap: Spacing.base },
  band: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    paddingVertical: Spacing.smallest,
    paddingHorizontal: Spacing.small,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacing.base },
  icon: { width: 96, height: 96, borderWidth: 3, borderRadius: 48, borderColor: Palette.surface },
  names: { flex: 1, alignItems: 'flex-start', gap: Spacing.tiny },
});
