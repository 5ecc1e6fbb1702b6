import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import type { EStampCampaign } from '@/records/estamp-campaign';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { withNonBreakingSpaces } from '../with-non-breaking-spaces';
import type { CampaignStatus } from './stamp-rules';

function statusText(status: CampaignStatus): string {
  if (status.kind !== 'lastDays') {
    return I18n.translate(status.kind === 'earnEnded' ? 'estamp_campaign_end' : 'estamp_campaign_redeem_end');
  }
  return `${status.days} ${I18n.translate('eStamp_pdp_label_daysLeft', { count: status.days })}`;
}

/** A campaign's title, its last day of collecting and its progress. */
export function CampaignFacts({ campaign, status }: { campaign: EStampCampaign; status: CampaignStatus }) {
  const lastDay = formatDate(campaign.EStampEarnCampaignEndDate);
  return (
    <View style={styles.facts}>
      <CustomText variant="heading" numberOfLines={2}>
        {campaign.title}
      </CustomText>
      {!!lastDay && (
        <View style={styles.period}>
          <AppImage source={Images.iconEstamp()} style={styles.icon} />
          <CustomText variant="caption" color="textSecondary" style={styles.text}>
            {`${I18n.translate('etstamp_issurance_period')} ${withNonBreakingSpaces(lastDay)}`}
          </CustomText>
        </View>
      )}
      {status.kind !== 'open' && (
        <CustomText variant="captionStrong" color={status.kind === 'redeemEnded' ? 'textMuted' : 'error'}>
          {statusText(status)}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { flexGrow: 1, flexShrink: 1, gap: Spacing.smallest },
  period: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 16, height: 16 },
  text: { flexShrink: 1 },
});
