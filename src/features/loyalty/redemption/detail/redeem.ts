import type { ProductWsDTO } from '@/records/product';
import { ask } from '@/store/ask';
import { MemberPointsActions } from '@/store/member-points/actions';
import { loadBalance, pointsIn } from '../../points/requests';
import { loadRewards } from '../requests';
import { isInsufficient, pointsOf } from '../reward-rules';

/** Spends the member's points on one unit of the product. */
export async function redeem(product: ProductWsDTO): Promise<'redeemed' | 'insufficient'> {
  // What the member has now shows later whether a redemption without an answer was made.
  const [balance] = await Promise.all([loadBalance(), loadRewards().catch(() => undefined)]);
  if (isInsufficient(product, pointsIn(balance))) return 'insufficient';
  const reward = { productCode: product.code ?? '', points: pointsOf(product) };
  await ask((done, failed) => MemberPointsActions.redeemReward(reward, done, failed));
  return 'redeemed';
}
