import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import { orderAllows } from '@/rules/kinds';
import { MemberSession, MemberType } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import type { BagBlock } from '../scene/types';
import { CartInformationModule } from '../summary/CartInformationModule';
import { REDEMPTIONTYPE_FROMMYBAG, RedemptionOffersModule } from './RedemptionOffersModule';
import { SmacModule } from './SmacModule';

function RedemptionOffers() {
  const products = useAppSelector((state) => state.cart.redemption?.products);
  return <RedemptionOffersModule from={REDEMPTIONTYPE_FROMMYBAG} redemptionData={products} />;
}

export const offerBlocks: BagBlock[] = [
  {
    id: 'redemption',
    Block: RedemptionOffers,
    when: (bag) =>
      bag.isComplete && orderAllows(bag.cart, 'edit') && Boolean(BuConfigFlags.myBagShowProductRedemption()),
  },
  {
    id: 'partnerCard',
    Block: SmacModule,
    when: () => Boolean(marketFacts().hasPartnerCards) && MemberSession.getMemberType() === MemberType.eshopper,
  },
  { id: 'summary', Block: ({ bag }) => <CartInformationModule cart={bag.cart} /> },
];
