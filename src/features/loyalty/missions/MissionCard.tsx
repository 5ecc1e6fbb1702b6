import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { serverNow } from '@/config/server-clock';
import { DeepLink } from '@/navigation/deep-link';
import { NavigationService } from '@/navigation/navigation-service';
import type { Mission, MissionCampaign } from '@/records/mission';
import { Button } from '@/ui/buttons/Button';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { hasEnded, nextMission, rewardKind, rewardLine } from './mission-rules';

interface Props {
  missionDetails: MissionCampaign;
  /** The member opens the claim of a reward. The returned function is called when the claim page closes. */
  isPressClaimBtn?: () => (() => void) | undefined;
  /** Runs before the card leads to another page. */
  onLeave?: () => void;
}

const labels = {
  LOCKED: 'rewards_cards_locked_btn',
  CLAIMED: 'rewards_cards_claim_btn',
  REVIEWING: 'rewards_cards_review_btn',
};

const nameOf = ({ name, sequence }: Mission) => name || I18n.translate('rewards_card_mission', { R1: sequence });

function Control({ mission: { status }, onGo, onClaim }: { mission: Mission; onGo(): void; onClaim(): void }) {
  if (status === 'OPEN') return <Button isSmall label={I18n.translate('rewards_card_btn_go')} onPress={onGo} />;
  if (status === 'CAN_CLAIM') {
    return <Button isSmall label={I18n.translate('rewards_card_btn_go_claim')} onPress={onClaim} />;
  }
  return (
    <View style={styles.label}>
      {status === 'CLAIMED' && <AppImage source={PageImages.rewards_claimbtn_egg()} />}
      {status in labels && <Tag tone="outline" text={I18n.translate(labels[status])} />}
    </View>
  );
}

/** The missions of a campaign in a row, and below them the selected one's reward and its button. */
export function MissionCard({ missionDetails, isPressClaimBtn, onLeave }: Props) {
  const { missions = [], campaignId } = missionDetails;
  const [chosen, setChosen] = useState<number>();
  const selected = chosen ?? nextMission(missions);
  const mission = missions[selected];

  /** The card may have been mounted since before the campaign's end. */
  function leave(open: () => void): void {
    if (hasEnded(missionDetails, serverNow())) {
      Dialogs.showLocalWithTitle('rewards_alert_campaign_ended_title', 'rewards_alert_campaign_ended_msg');
      return;
    }
    onLeave?.();
    open();
  }
  const go = () => mission?.redirection && leave(() => DeepLink.follow(mission.redirection));
  const claim = () =>
    leave(() =>
      NavigationService.push('ClaimRewardsPage', {
        data: missions.filter(({ status }) => status === 'CAN_CLAIM'),
        campaignId,
        comeFrom: 'rewardCard',
        isCloseClaimPopup: isPressClaimBtn?.(),
      }),
    );

  function renderIcon(one: Mission, at: number) {
    const kind = one.status === 'LOCKED' ? 'lock' : rewardKind(one, at === missions.length - 1);
    const isSelected = at === selected;
    return (
      <CustomTouchableOpacity
        key={one.id}
        role="tab"
        aria-label={nameOf(one)}
        aria-selected={isSelected}
        onPress={() => setChosen(at)}
        style={styles.task}
      >
        {kind && <AppImage source={PageImages[`rewards_${kind}_icon${isSelected ? '_clicked' : ''}`]()} />}
        <View style={[styles.triangle, !isSelected && styles.unseen]} />
      </CustomTouchableOpacity>
    );
  }

  return (
    <Card title={I18n.translate('rewards_card_title')}>
      <View>
        <View role="tablist" style={styles.tasks}>
          {missions.map(renderIcon)}
        </View>
        {mission && (
          <View style={styles.mission}>
            <View style={styles.texts}>
              <CustomText variant="bodyStrong">{nameOf(mission)}</CustomText>
              <CustomText variant="caption" color="textSecondary" numberOfLines={2}>
                {rewardLine(mission)}
              </CustomText>
            </View>
            <Control mission={mission} onGo={go} onClaim={claim} />
          </View>
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  tasks: { flexDirection: 'row' },
  task: { flex: 1, minHeight: Spacing.touch, alignItems: 'center', justifyContent: 'flex-end' },
  triangle: { marginTop: -4, borderWidth: 8, borderColor: 'transparent', borderBottomColor: Palette.accentTint },
  unseen: { opacity: 0 },
  mission: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    padding: Spacing.small,
    borderRadius: Spacing.rounded.tiny,
    backgroundColor: Palette.accentTint,
  },
  texts: { flex: 1 },
  label: { alignItems: 'center' },
});
