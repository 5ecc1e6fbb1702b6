import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import { orderAllows } from '@/rules/kinds';
import { MemberSession, MemberType } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { SkeletonBanner } from '@/ui/states/Skeleton';
import { SteadyPlace } from '@/ui/states/SteadyPlace';
import { Theme } from '@/ui/tokens/design-tokens';
import type { BagBlock, BlockProps } from '../scene/types';
import { CartInformationModule } from '../summary/CartInformationModule';
import { REDEMPTIONTYPE_FROMMYBAG, RedemptionOffersModule } from './RedemptionOffersModule';
import { SmacModule } from './SmacModule';

function RedemptionOffers({ bag }: BlockProps) {
  const redemption = useAppSelector((state) => state.cart.redemption);
  const isAwaited = !redemption || (!bag.isComplete && redemption.products?.length);
  // The place is kept until they are there: the summary is below.
  if (isAwaited || !redemption.products?.length) {
    return (
      <SteadyPlace isStrict isEmpty={!isAwaited}>
        <SkeletonBanner height={Theme.zeplinSize(240)} />
      </SteadyPlace>
    );
  }
  return <RedemptionOffersModule from={REDEMPTIONTYPE_FROMMYBAG} redemptionData={redemption.products} />;
}

export const offerBlocks: BagBlock[] = [
  {
    id: 'redemption',
    Block: RedemptionOffers,
    when: (bag) => orderAllows(bag.cart, 'edit') && Boolean(BuConfigFlags.myBagShowProductRedemption()),
  },
  {
    id: 'partnerCard',
    Block: SmacModule,
    when: () => Boolean(marketFacts().hasPartnerCards) && MemberSession.getMemberType() === MemberType.eshopper,
  },
  { id: 'summary', Block: ({ bag }) => <CartInformationModule cart={bag.cart} /> },
];
