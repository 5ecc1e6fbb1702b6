import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import type { PointBalance } from '@/records/points';
import { MemberCardType, MemberSession, MemberType } from '@/session/member-session';
import { IconButton } from '@/ui/buttons/IconButton';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { PageImages } from '@/ui/pictures/page-images';
import { ProgressBar } from '@/ui/states/ProgressBar';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { Points } from './Points';
import { hasTierGoal, tierReminder } from './point-rules';
import { pointsIn } from './requests';

const cardFaces = {
  [MemberCardType.Tolvary]: Images.point_balance_card,
  [MemberCardType.TolvaryElite]: Images.new_elite_card,
  [MemberCardType.SMAC]: Images.smacCardIcon,
  [MemberCardType.SMACPrestige]: PageImages.smacPrestigeCard,
};

const showNotice = () =>
  Dialogs.showLocalWithTitle(
    'myAccount_pointBalanceTransaction_alertTitle_notice',
    'myAccount_pointBalanceTransaction_alertMessage_notice',
    { oneBtnTxt: I18n.translate('myAccount_pointBalanceTransaction_alertButton_ok') },
  );

/** The member's card and points, and the progress towards reaching or keeping the elite tier. */
export function TierHeader({ balance }: { balance: PointBalance }) {
  const tier = balance.vipProgrammeInformation ?? {};
  const isElite = MemberSession.getMemberType() === MemberType.elite;
  const situation = { isElite, hasOwnWords: Boolean(marketFacts().hasOwnTierWords), now: new Date() };
  const [before, amount, after] = tierReminder(tier, situation);
  const threshold = tier.tierThreshold?.value ?? 0;
  const color = isElite ? 'warning' : 'price';
  const face = cardFaces[MemberSession.getMemberCardType() ?? MemberCardType.Tolvary];
  return (
    <Card>
      <View style={styles.row}>
        <AppImage source={face()} resizeMode="contain" style={styles.face} />
        <View style={styles.grows}>
          <CustomText variant="caption" color="textSecondary">
            {I18n.translate('myAccount_pointBalanceTransaction_label_yourMemberPointBalance')}
          </CustomText>
          <Points points={pointsIn(balance)} variant="display" color={color} shouldUxcamBlur />
          <CustomText variant="caption" color={color}>
            {I18n.translate('myAccount_pointBalanceTransaction_label_accumulatingUpdateReminder')}
          </CustomText>
        </View>
      </View>
      {hasTierGoal(tier, situation) && (
        <ProgressBar
          // Without a threshold the bar stays empty.
          progress={threshold > 0 ? (tier.qualPeriodSpendingAmount?.value ?? 0) : 0}
          max={threshold || 1}
          accountType={tier.tierName}
          progressBarColor={Palette[color]}
        />
      )}
      <View style={styles.row}>
        <CustomText variant="body" color="textSecondary" style={styles.grows}>
          {before}
          <CustomText variant="bodyStrong" color="price">
            {amount}
          </CustomText>
          {after}
        </CustomText>
        {!marketFacts().hasOwnTierWords && (
          <IconButton
            icon={Images.icon_notice_yellow()}
            label={I18n.translate('myAccount_pointBalanceTransaction_alertTitle_notice')}
            onPress={showNotice}
          />
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  face: { width: Theme.zeplinSize(112), height: Theme.zeplinSize(70) },
  grows: { flex: 1 },
});
