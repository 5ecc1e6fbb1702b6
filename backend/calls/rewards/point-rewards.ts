import type { RewardVoucher } from '@/records/coupon';
import type { Call, Calls } from '../../call';
import { productRecord } from '../../shop/product-record';
import { holdingsOf, type Reward } from '../../state/holdings';
import { say, ticketRecord, usable } from './tickets';

const rewardRecord = (call: Call, reward: Reward): RewardVoucher => ({
  ...ticketRecord(call, reward),
  id: reward.code,
  name: call.text(reward.product.name),
  description: say(call, 'showAtTill'),
  rewardPoint: reward.product.traits.points,
  offlineUsage: true,
  memberRewardProduct: productRecord(call, reward.product.variants[0], true),
});

/** The rewards that members have redeemed, and collect in a store. */
export const pointRewardCalls = {
  postMemberRewardApi: (call) => ({ vouchers: holdingsOf(call).rewards.map((reward) => rewardRecord(call, reward)) }),
  postRedeemMemberRewardsCouponApi(call) {
    const held = holdingsOf(call).rewards.find(({ code }) => code === call.path.couponId);
    const reward = usable(call, held);
    reward.used = { at: call.shop.now().getTime() };
    return rewardRecord(call, reward);
  },
} satisfies Calls;
