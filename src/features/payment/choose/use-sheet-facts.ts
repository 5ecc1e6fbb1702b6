import { marketFacts } from '@/config/market-facts';
import type { CartWsDTO } from '@/records/cart';
import { isOfProgramme } from '@/rules/bag/bank-promotions';
import { getZarnel2DeliveryProduct } from '@/rules/bag/delivery-groups';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { cardModeCodes } from './card-modes';
import type { SheetFacts } from './types';

export function useSheetFacts(cart: CartWsDTO): SheetFacts {
  const cards = useAppSelector(({ payment }) => payment.paymentDetailsListWsDTO?.payments) ?? [];
  return {
    modes: useAppSelector(({ payment }) => payment.paymentModeListWsDTO?.paymentModes) ?? [],
    cards,
    cardModeCodes: cardModeCodes(cards),
    hasCardProgramme: Boolean(marketFacts().hasCardProgramme),
    isStaff: MemberSession.isStaffDiscountUser(),
    linkCardToggle: useAppSelector(({ bankDay }) => Boolean(bankDay.enableHSBCVOPToggle)),
    hasProgrammeOffer: Boolean(cart.appliedBankDayPromotions?.some(isOfProgramme)),
    isPayAndPick: getZarnel2DeliveryProduct(cart.entries).length > 0,
  };
}
