import type { LinkTarget } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';
import { NavigationService } from '@/navigation/navigation-service';
import { codeIn } from '@/navigation/parse-link';
import { MemberSession, MemberType } from '@/session/member-session';

/** Points require a card: an online account is offered to link one. */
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
      (id, { variantCode }) => codeIn(id) !== '' && { productCode: codeIn(id), variantCode },
    ),
  ),
  { ...linkTo('REDEMPTIONREWARDS', 'MyRewards'), isForMembers: true },
];

/** The link of Hong Kong's upgrade e-mail. A signed-in member gets their account: the upgrade ends in a sign-in. */
export const upgradeLink: LinkTarget = {
  token: 'QX1_FORCE_UPGRADE',
  open(_id, { upgradeToken }) {
    if (MemberSession.isLogin()) return NavigationService.navigate('Account');
    return upgradeToken ? NavigationService.navigate('QX1_FORCE_UPGRADE', { upgradeToken }) : false;
  },
};
