import type { ProductWsDTO } from '@/records/product';
import { change } from '@/store/ask';
import { MemberPointsActions } from '@/store/member-points/actions';
import { loadBalance, pointsIn } from '../../points/requests';
import { loadRewards } from '../requests';
import { isInsufficient } from '../reward-rules';

/** Products whose redemption was not confirmed: it may have spent the points that are missing at the next press. */
const unconfirmed = new Set<string>();

/** Spends the member's points on one unit of the product. */
export async function redeem(product: ProductWsDTO): Promise<'redeemed' | 'insufficient'> {
  // The rewards that are known by now tell a new one, once the member sees it.
  const [balance] = await Promise.all([loadBalance(), loadRewards().catch(() => undefined)]);
  const reward = { productCode: product.code ?? '' };
  if (isInsufficient(product, pointsIn(balance)) && !unconfirmed.has(reward.productCode)) return 'insufficient';
  const outcome = await change((done, failed) => MemberPointsActions.redeemReward(reward, done, failed));
  if (outcome.kind === 'unconfirmed') unconfirmed.add(reward.productCode);
  else unconfirmed.delete(reward.productCode);
  if (outcome.kind !== 'done') throw outcome.error;
  return 'redeemed';
}
