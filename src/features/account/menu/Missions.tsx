import { useEffect, useRef, useState } from 'react';
import { serverNow } from '@/config/server-clock';
import { isRunning, MissionCard } from '@/features/loyalty';
import { NavigationService } from '@/navigation/navigation-service';
import type { MissionCampaign } from '@/records/mission';
import { ask } from '@/store/ask';
import { currentStore, dispatch } from '@/store/current-store';
import { MissionActions } from '@/store/mission/actions';
import { useIsInFront } from '@/ui/layout/use-is-in-front';

/** The campaign, as long as it runs and has missions. */
async function loadCampaign(): Promise<MissionCampaign | undefined> {
  const reply = await ask((done, failed) =>
    MissionActions.getMissionDetails(currentStore.region(), 'current', done, failed),
  );
  dispatch(MissionActions.setMissionSize(reply?.missions?.length ?? 0));
  return reply && isRunning(reply, serverNow()) ? reply : undefined;
}

/** Returns whether there was something to claim. */
function offerRewards(campaign: MissionCampaign): boolean {
  const data = (campaign.missions ?? []).filter(({ status }) => status === 'CAN_CLAIM');
  if (data.length > 0) NavigationService.navigate('ClaimRewardsPage', { data, campaignId: campaign.campaignId });
  return data.length > 0;
}

/** The member's missions. Unclaimed rewards are offered automatically once; after that the card leads to them. */
export function Missions() {
  const [campaign, setCampaign] = useState<MissionCampaign>();
  const hasOffered = useRef(false);
  const isInFront = useIsInFront();

  useEffect(() => {
    if (!isInFront) return;
    let isStale = false;
    const show = (running?: MissionCampaign) => {
      if (isStale) return;
      setCampaign(running);
      if (running && !hasOffered.current) hasOffered.current = offerRewards(running);
    };
    loadCampaign().then(show, () => undefined);
    return () => {
      isStale = true;
    };
  }, [isInFront]);

  return campaign ? <MissionCard missionDetails={campaign} /> : null;
}
