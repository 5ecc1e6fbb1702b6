import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { EStampCampaign } from '@/records/estamp-campaign';
import { ask } from '@/store/ask';
import { LoginActions } from '@/store/login/actions';
import { HtmlContentView } from '@/ui/html/HtmlContentView';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { CampaignFacts } from '../CampaignFacts';
import { pictureOf } from '../campaign-links';
import { StampCardLink } from '../EStampCircleIcon';
import { CampaignPlaceholder } from '../placeholders';
import { campaignStatus } from '../stamp-rules';

async function fetchCampaign(estampCampaignCode: string): Promise<EStampCampaign> {
  const campaign = await ask<EStampCampaign | undefined>((isSuccessCallBack, isFailCallBack) =>
    LoginActions.getEstampCampaignsDetail({ estampCampaignCode, isSuccessCallBack, isFailCallBack }),
  );
  if (!campaign?.estampCampaignCode) throw new Error('The answer names no campaign');
  return campaign;
}

function productsButton({ title, productCodes }: EStampCampaign) {
  if (!productCodes?.length) return undefined;
  const fullQuery = `::code:${productCodes.join(':code:')}`;
  return {
    label: I18n.translate('estamp_detail_products'),
    onPress: () => NavigationService.push('GeneralProductListPage', { title, fullQuery }),
  };
}

/** One stamp campaign: its dates, its rules and the way to its products. */
export default function EStampDetailPage({ route }: ScreenProps<'EStampDetailPage'>) {
  const { estampCampaignCode } = route.params;
  const load = useLoad(() => fetchCampaign(estampCampaignCode), estampCampaignCode);
  return (
    <Screen
      title={I18n.translate('orderHistory_detail_label_estamp')}
      testID="stamp-detail"
      showBag
      ground="page"
      isPadded
      load={load}
      placeholder={<CampaignPlaceholder />}
      button={load.data && productsButton(load.data)}
    >
      {(campaign) => (
        <>
          <AppImage source={pictureOf(campaign.banner)} resizeMode="cover" style={styles.banner} />
          <Card>
            <View style={styles.head}>
              <CampaignFacts campaign={campaign} status={campaignStatus(campaign, Date.now())} />
              <StampCardLink item={campaign} />
            </View>
          </Card>
          <Card title={I18n.translate('estamp_detail_label')}>
            <HtmlContentView source={campaign.description} />
            {!!campaign.EStampRedeemCampaignEndDate && (
              <CustomText variant="bodyStrong">
                {I18n.translate('estamp_redeem_period', { R1: formatDate(campaign.EStampRedeemCampaignEndDate) })}
              </CustomText>
            )}
          </Card>
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', aspectRatio: 2, borderRadius: Spacing.rounded.small },
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
});
