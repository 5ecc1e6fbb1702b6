import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { Screen } from '@/ui/layout/Screen';
import { SideScroll } from '@/ui/layout/SideScroll';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Spacing } from '@/ui/tokens/design-tokens';
import { signInButton } from '../../sign-in-offer';
import { CampaignCard } from '../CampaignCard';
import { openCampaign } from '../campaign-links';
import { StampCardLink } from '../EStampCircleIcon';
import { CampaignsPlaceholder } from '../placeholders';
import { useCampaigns } from '../use-campaigns';

const openHistory = () => NavigationService.navigate('EStampHistoryPage');

/** The market's stamp campaigns, with what the member has collected in each. */
export default function EStampMainPage({ route }: ScreenProps<'EStampMainPage'>) {
  const isMember = useAppSelector(() => MemberSession.isLogin());
  const { campaigns, load, refresh } = useCampaigns();
  const { accountId, campaignID } = route.params ?? {};
  const wanted = campaigns.find(({ estampCampaignCode: code }) => code && (code === accountId || code === campaignID));

  // Once: a late list must not open the campaign again for a member who has returned from it.
  const opened = useRef<string>(undefined);
  useEffect(() => {
    if (!wanted || opened.current === wanted.estampCampaignCode) return;
    opened.current = wanted.estampCampaignCode;
    openCampaign(wanted);
  }, [wanted]);

  return (
    <Screen
      title={I18n.translate('orderHistory_detail_label_estamp')}
      testID="stamp-campaigns"
      right={
        BuConfigFlags.isEstampEnableHistory() && (
          <Button kind="plain" label={I18n.translate('estamp_history')} onPress={openHistory} />
        )
      }
      ground="page"
      isPadded
      load={load}
      onRefresh={refresh}
      placeholder={<CampaignsPlaceholder />}
      isEmpty={campaigns.length === 0}
      empty={{ picture: PageImages.illustrationEmptyEstamp(), text: I18n.translate('estamp_no_redemtion') }}
      button={!isMember && signInButton()}
    >
      <SectionHeading title={I18n.translate('estamp_earned')} />
      <SideScroll style={styles.strip} contentContainerStyle={styles.stamps}>
        {campaigns.map((campaign) => (
          <StampCardLink key={campaign.estampCampaignCode} item={campaign} style={styles.stamp}>
            <CustomText variant="caption" numberOfLines={3} style={styles.title}>
              {campaign.title}
            </CustomText>
          </StampCardLink>
        ))}
      </SideScroll>
      <SectionHeading title={`${I18n.translate('estamp_all_redemption')} (${campaigns.length})`} />
      {campaigns.map((campaign) => (
        <CampaignCard key={campaign.estampCampaignCode} campaign={campaign} />
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginTop: -Spacing.smaller, marginHorizontal: -Spacing.base },
  stamps: { gap: Spacing.smaller, paddingHorizontal: Spacing.base },
  stamp: { gap: Spacing.smallest },
  title: { textAlign: 'center' },
});
