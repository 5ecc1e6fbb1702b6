import { useEffect, useRef } from 'react';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { MemberSession, MemberType } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { MAX_REQUEST, useLayoutShiftDelay } from '@/ui/states/use-layout-shift-delay';
import { TestIds } from '@/ui/test-ids';
import { openSignIn } from '../bar/sign-up-entry';
import { pointBalance } from '../member-card/points';
import { hasMemberCard, isTopTier } from '../member-look';
import { AccountStampModule, StampRoom } from './AccountStampModule';
import { Counters } from './Counters';
import { LinkCardInfo } from './LinkCardInfo';
import { MemberPointInfo } from './MemberPointInfo';
import { PointroveCardInfo } from './PointroveCardInfo';
import { StatutoryStatus } from './StatutoryStatus';

/** The CRM service counts a page view whenever a balance arrives, and gets the points with it. */
function usePageViewEvent(): void {
  const balance = useAppSelector(pointBalance);
  const atMount = useRef(balance);
  useEffect(() => {
    if (!balance || balance === atMount.current || !MemberSession.isLogin()) return;
    const [next] = balance.entries ?? [];
    InsiderTracker.sendEvent(InsiderStringKey.myAccountPageView, {
      member_point: balance.overallPointsBalance ?? 0,
      expiring_point: next?.pointsBalance ?? 0,
      expiring_point_date: next?.expirationDate ?? null,
    });
  }, [balance]);
}

/** What the shopper has: counters, points and stamps. An online account is offered the card, a guest the sign-in. */
export function AccountInfoModule({ memberType }: { memberType: MemberType }) {
  const estamps = useAppSelector(({ ecouponvouchers }) => ecouponvouchers.estamps);
  const hasCard = hasMemberCard(memberType);
  const showsStamps = hasCard && Boolean(BuConfigFlags.isAccountEstampEnable());
  const keepsRoom = useLayoutShiftDelay(!estamps, showsStamps, MAX_REQUEST);
  usePageViewEvent();
  if (memberType === MemberType.guest) {
    return <Button label={I18n.translate('login')} testId={TestIds.buttonLogin} onPress={openSignIn} />;
  }
  const { hasPointrove } = marketFacts();
  return (
    <>
      <Counters />
      {BuConfigFlags.isEnableSCANDPWD() && <StatutoryStatus isGold={isTopTier(memberType)} />}
      {!hasCard && !hasPointrove && <LinkCardInfo />}
      {hasCard && hasPointrove && <PointroveCardInfo isVip={isTopTier(memberType)} />}
      {hasCard && !hasPointrove && <MemberPointInfo memberType={memberType} />}
      {showsStamps && !!estamps?.length && <AccountStampModule data={estamps} />}
      {keepsRoom && <StampRoom />}
    </>
  );
}
