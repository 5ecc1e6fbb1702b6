import { StyleSheet, View } from 'react-native';
import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { FaTracker } from '@/analytics/fa-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { MemberType } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/layout/Card';
import { ProgressBar } from '@/ui/states/ProgressBar';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Palette, Spacing } from '@/ui/tokens/design-tokens';
import { AccountImages } from '../account-images';
import { CardFace } from '../member-card/CardFace';
import { arePointsLoading, pointBalance } from '../member-card/points';
import { tierBar } from './figures';
import { PointDetails } from './PointDetails';
import { PointsFigure } from './PointsFigure';

const BLANK = '\u00a0';

function showCard(): void {
  FaTracker.sendFaSeen(FAScreenNameNPageTypes.my_account_registermembercardpopup);
  NavigationService.navigate('OrvelleCardQRCodePage');
}

function TierProgress({ memberType }: { memberType: MemberType }) {
  const tier = useAppSelector(({ points }) => points.userWsDTO?.vipProgrammeInformation);
  const isComing = useAppSelector(arePointsLoading);
  const isElite = memberType === MemberType.elite;
  const bar = tierBar(tier, memberType, new Date().getFullYear());
  if (!bar) {
    if (!isComing || isElite) return null;
    // Reserves the bar's space. Elite members only have a goal in their last year; nearly all others have one.
    return (
      <View aria-hidden style={[styles.tier, styles.hidden]}>
        <ProgressBar progress={0} max={1} accountType={BLANK} />
        <CustomText variant="caption">{BLANK}</CustomText>
      </View>
    );
  }
  const amount = bar.progress < bar.max && tier?.tierThresholdLeft?.formattedValue;
  return (
    <View style={styles.tier}>
      <ProgressBar {...bar} progressBarColor={isElite ? Colors.muddyBrown : Colors.strongPink} />
      {!!amount && (
        <CustomText variant="caption" color="textSecondary" shouldUxcamBlur>
          {I18n.translate(isElite ? 'myAccount_info_label_keepTier' : 'myAccount_info_label_reachTier', { amount })}
        </CustomText>
      )}
    </View>
  );
}

/** A card member's card with the points on it, the way to the next tier and the points' expiry. */
export function MemberPointInfo({ memberType }: { memberType: MemberType }) {
  const showsPoints = useAppSelector(BuConfigFlags.isShowPointBalance);
  const isComing = useAppSelector(arePointsLoading);
  const batches = useAppSelector(pointBalance)?.entries ?? [];
  return (
    <Card isList>
      <View>
        <CardFace>
          <View style={styles.foot}>
            {showsPoints && <PointsFigure />}
            <Button
              isSmall
              icon={AccountImages.ic_qr_code()}
              label={I18n.translate('myAccount_button_showCard')}
              testId={TestIds.myAccountBtnShowCard}
              inkColor={Palette.text}
              onPress={showCard}
              style={styles.showCard}
            />
          </View>
        </CardFace>
        {showsPoints && <TierProgress memberType={memberType} />}
      </View>
      {showsPoints && (isComing || batches.length > 0) && <PointDetails batches={batches} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  foot: { minHeight: 56, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: Spacing.smaller },
  showCard: { paddingHorizontal: Spacing.small, backgroundColor: Palette.surface },
  hidden: { opacity: 0 },
  tier: { gap: Spacing.smallest, paddingVertical: Spacing.small, paddingHorizontal: Spacing.base },
});
