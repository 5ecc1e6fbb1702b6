import type { ProductWsDTO } from '@/records/product';
import { ask } from '@/store/ask';
import { storeState } from '@/store/current-store';
import { MemberPointsActions } from '@/store/member-points/actions';
import { OpenRedemptions } from '@/store/member-points/open-redemptions';
import { loadBalance, pointsIn } from '../../points/requests';
import { loadRewards } from '../requests';
import { isInsufficient } from '../reward-rules';

/** Spends the member's points on one unit of the product. */
export async function redeem(product: ProductWsDTO): Promise<'redeemed' | 'insufficient'> {
  // The rewards that are known by now tell a new one, once the member sees it.
  const [balance] = await Promise.all([loadBalance(), loadRewards().catch(() => undefined)]);
  const reward = { productCode: product.code ?? '' };
  // An earlier press without an answer may have spent the points that are missing now.
  const isShort = isInsufficient(product, pointsIn(balance));
  if (isShort && !(await OpenRedemptions.find(storeState(), reward.productCode))) return 'insufficient';
  await ask((done, failed) => MemberPointsActions.redeemReward(reward, done, failed));
  return 'redeemed';
}
