import type { Mission, MissionCampaign } from '@/records/mission';
import type { Call, Calls } from '../../call';
import { appLink } from '../../layouts/layout';
import { signedIn } from '../../owner';
import { Refusal } from '../../refusal';
import { missionCampaign, missions } from '../../shop/campaigns';
import { isoTime } from '../../shop/prices';
import { createTicket, createVoucher, day, holdingsOf, serialNumber } from '../../state/holdings';
import { minimumSpend, money, say } from './tickets';

function statusOf(call: Call, { id, after }: (typeof missions)[number]): Mission['status'] {
  const done = holdingsOf(call).missions;
  if (done.get(id)?.isClaimed) return 'CLAIMED';
  if (after && !done.has(after)) return 'LOCKED';
  const hasReviewed = id === 'review' && call.shop.reviews.some(({ author }) => author === signedIn(call).uid);
  return done.has(id) || hasReviewed ? 'CAN_CLAIM' : 'OPEN';
}

/** Missions are for card holders. */
function missionRecords(call: Call): Mission[] {
  if (!signedIn(call).number) return [];
  return missions.map((mission, at) => ({
    id: mission.id,
    sequence: at + 1,
    name: say(call, mission.id),
    status: statusOf(call, mission),
    redirection: appLink(call, mission.link),
    rewards: [
      {
        detail: say(call, 'amountOff', money(call, mission.reward.off)),
        detail2: minimumSpend(call, mission.reward.from),
      },
    ],
  }));
}

const campaign = (call: Call, records: Mission[]): MissionCampaign => ({
  campaignId: missionCampaign,
  campaignEndDate: isoTime(call.shop.now().getTime() + 21 * day),
  missions: records,
});

/** The app opens a running campaign automatically, so card holders join it only with their first order or claim. */
function hasJoined(call: Call): boolean {
  const { missions: done } = holdingsOf(call);
  const hasClaimed = [...done.values()].some(({ isClaimed }) => isClaimed);
  return signedIn(call).isOnMissions || done.has('first-order') || hasClaimed;
}

export const missionCalls = {
  getMissionDetailsApi: (call) => campaign(call, hasJoined(call) ? missionRecords(call) : []),
  getMissionResultAPI(call) {
    const done = holdingsOf(call).missions;
    // Shoppers see an order's number after their market's letters.
    const orderCode = call.path.orderCode?.replace(/^\D+/, '');
    const byThisOrder = missionRecords(call).filter(({ id }) => orderCode && done.get(id)?.orderCode === orderCode);
    return campaign(call, byThisOrder);
  },
  claimMissionRewardAPI(call) {
    const { campaignId, missionId } = call.body;
    const mission = missions.find(({ id }) => id === missionId);
    const status = missionRecords(call).find(({ id }) => id === missionId)?.status;
    if (campaignId !== missionCampaign || !mission || status !== 'CAN_CLAIM') {
      throw new Refusal('E120009', 'This reward cannot be claimed');
    }
    const holdings = holdingsOf(call);
    const voucher = createVoucher(mission.reward, call.market, createTicket(serialNumber(), call.shop.now()));
    holdings.missions.set(mission.id, { ...holdings.missions.get(mission.id), isClaimed: true });
    holdings.vouchers.push(voucher);
    return { missionId, status: 'CLAIMED', voucherCode: voucher.code };
  },
} satisfies Calls;
