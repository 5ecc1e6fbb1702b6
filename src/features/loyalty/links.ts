import type { LinkTarget } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';
import { MemberSession, MemberType } from '@/session/member-session';

/** Points come with the card: an online account is offered to link one. */
const forCardHolders = (target: LinkTarget): LinkTarget => ({
  ...target,
  isForMembers: true,
  open: (...link) =>
    MemberSession.getMemberType() === MemberType.eshopper
      ? import('@/features/account').then(({ MemberCardPopUps }) => MemberCardPopUps.showLinkCardPopUp())
      : target.open(...link),
});

export const redemptionLinks: LinkTarget[] = [
  forCardHolders(linkTo('REDEMPTIONMAIN', 'RedemptionCentreHome')),
  forCardHolders(
    linkTo(
      'REDEMPTIONPD',
      'RedemptionCentreDetail',
      (productCode, { variantCode }) => productCode !== '' && { productCode, variantCode },
    ),
  ),
  { ...linkTo('REDEMPTIONREWARDS', 'MyRewards'), isForMembers: true },
];
