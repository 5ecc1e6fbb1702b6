import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Toast } from '@/alerts/toast';
import type { Outcome } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { closeOverlay } from '@/navigation/close-overlay';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession } from '@/session/member-session';
import { change } from '@/store/ask';
import { currentStore } from '@/store/current-store';
import { MissionActions } from '@/store/mission/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { MissionPopup } from '../missions/MissionPopup';
import { RewardCoupon } from '../missions/RewardCoupon';

const CLOSES_AFTER = 2000;
/** From this number of missions on, the member is told how many are left. */
const FEW_LEFT = 3;

/** Congratulates the member on a mission and claims its rewards. It closes by itself after the claim. */
export default function ClaimRewardsPage({ route, navigation }: ScreenProps<'ClaimRewardsPage'>) {
  const { data, campaignId = '', comeFrom, isCloseClaimPopup } = route.params;
  const [mission] = data;
  const remaining = useAppSelector((state) => state.mission.missionsSize) - (mission?.sequence ?? 0);
  const [outcome, setOutcome] = useState<'waiting' | Outcome<unknown>['kind']>();
  const hasAsked = useRef(false);

  // However the page is closed: by its close button, by Back, or by itself.
  useEffect(() => navigation.addListener('beforeRemove', () => isCloseClaimPopup?.()), [navigation, isCloseClaimPopup]);

  const close = () => closeOverlay(navigation);
  useEffect(() => {
    if (!outcome || outcome === 'waiting' || outcome === 'unconfirmed') return;
    const timer = setTimeout(() => closeOverlay(navigation), CLOSES_AFTER);
    return () => clearTimeout(timer);
  }, [outcome, navigation]);

  async function claim(): Promise<void> {
    if (!mission || hasAsked.current) return;
    hasAsked.current = true;
    setOutcome('waiting');
    const wanted = { baseSiteId: currentStore.region(), campaignId, missionId: mission.id };
    const result = await change((done, failed) =>
      MissionActions.getClaimMissionReward(wanted, 'current', done, failed),
    );
    setOutcome(result.kind);
    if (result.kind === 'done') Toast.show(I18n.translate('rewards_toast_success'), { isDone: true });
    else if (result.kind === 'refused') Toast.show(I18n.translate('rewards_toast_fail'));
    else {
      // Another press checks first.
      hasAsked.current = false;
      Toast.show(I18n.translate('general_message_unconfirmed'));
    }
  }

  const title = I18n.translate('rewards_card_congart');
  const firstName = MemberSession.getUserProfile()?.defaultAddress?.firstName;
  const isLast = remaining === 0;
  return (
    <MissionPopup label={title} onClose={close}>
      <Card style={styles.card}>
        <AppImage
          source={isLast ? PageImages.rewards_giftbox_open() : PageImages.rewards_giftbox_close()}
          style={styles.box}
        />
        <CustomText role="heading" variant="headline" shouldUxcamBlur style={styles.centred}>
          {[title, firstName].filter(Boolean).join('\n')}
        </CustomText>
        <CustomText variant="body" color="textSecondary" style={styles.centred}>
          {I18n.translate('rewards_card_congarts_text')}
        </CustomText>
        {mission && <RewardCoupon mission={mission} isLast={isLast} />}
        {remaining >= 0 && remaining <= FEW_LEFT && (
          <CustomText variant="caption" color="textMuted" style={styles.centred}>
            {I18n.translate('rewards_card_reminder', { R1: remaining })}
          </CustomText>
        )}
        {comeFrom !== 'ThankYouPage' && (
          <Button
            label={I18n.translate('rewards_claim_text')}
            icon={outcome === 'done' ? PageImages.rewards_claimed_egg_open() : PageImages.rewards_egg()}
            isBusy={outcome === 'waiting'}
            disabled={outcome === 'done' || outcome === 'refused'}
            onPress={claim}
          />
        )}
      </Card>
    </MissionPopup>
  );
}

const styles = StyleSheet.create({
  card: { padding: Spacing.larger, borderRadius: Spacing.rounded.base },
  box: { alignSelf: 'center', width: Theme.zeplinSize(150), height: Theme.zeplinSize(120) },
  centred: { textAlign: 'center' },
});
