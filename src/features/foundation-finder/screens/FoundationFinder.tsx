import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { AppImage } from '@/ui/media/AppImage';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { useLoad } from '@/ui/states/page-load';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing, Typography } from '@/ui/tokens/design-tokens';
import { contentOf, loadCampaign } from '../landing/campaign';
import { MemberOffer } from '../landing/MemberOffer';
import { FinderColors } from '../look/colors';
import { FinderScreen } from '../look/FinderScreen';
import { FinderImages } from '../look/pictures';

function quit(): void {
  FaEventLog.sendFAEventLog(FaEventName.FOUNDATION_QUIT);
  NavigationService.goBack();
}

/** The finder's start page. It opens only while a campaign runs. */
export default function FoundationFinder({ route: { params } }: ScreenProps<'FoundationFinder'>) {
  const { status, data: campaignData, reload } = useLoad(loadCampaign);
  const staticContent = contentOf(campaignData);

  function start(): void {
    const flow = { campaignData, staticContent, fromBeautyProfile: params?.fromBeautyProfile };
    // The pages of an earlier run may still be open below.
    if (campaignData) NavigationService.push('FoundationFinderSelfieReminderPage', flow);
    else Dialogs.showLocal('foundation_landingPage_comingSoon');
  }

  const button = {
    label: I18n.translate('foundation_landingPage_start'),
    testId: TestIds.foundationButtonStart,
    isBusy: status === 'loading',
    onPress: start,
  };
  return (
    <FinderScreen color={FinderColors.landing} onBack={quit} isPadded button={status !== 'failed' && button}>
      <MemberOffer content={staticContent} />
      <AppImage source={FinderImages.landing()} resizeMode="contain" style={styles.picture} />
      <View style={styles.titles}>
        <CustomText role="heading" variant="display">
          {I18n.translate('foundation_landingPage_text_2')}
        </CustomText>
        <CustomText variant="display" style={styles.light}>
          {I18n.translate('foundation_landingPage_text_3')}
        </CustomText>
        <CustomText variant="body" style={styles.slogan}>
          {I18n.translate('foundation_landingPage_text_1')}
        </CustomText>
      </View>
      {status === 'failed' && <LoadFailed onRetry={reload} />}
    </FinderScreen>
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1, minHeight: 160 },
  titles: { paddingHorizontal: Spacing.smaller, paddingBottom: Spacing.smaller },
  light: { fontFamily: Typography.fontFamily.regular },
  slogan: { marginTop: Spacing.smaller },
});
