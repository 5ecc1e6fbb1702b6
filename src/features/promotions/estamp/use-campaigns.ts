import type { EStampCampaign, EStampCampaignList } from '@/records/estamp-campaign';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { dispatch } from '@/store/current-store';
import { ECouponVoucherActions } from '@/store/e-coupon-voucher/actions';
import { LoginActions } from '@/store/login/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { useOnReturnToApp } from '@/ui/layout/use-on-return-to-app';
import { type Load, useLoad } from '@/ui/states/page-load';
import { balanceOf } from './stamp-rules';

async function fetchCampaigns(): Promise<void> {
  if (MemberSession.isLogin()) dispatch(ECouponVoucherActions.getAllEstampForCurrentCustomer());
  const list = await ask<EStampCampaignList | null>((onSuccessCallback) =>
    LoginActions.getEstampCampaigns({ onSuccessCallback }),
  );
  if (!list) throw new Error('The stamp campaigns did not load');
}

/** The market's campaigns, reloaded with the member's stamps. In the meantime those of an earlier visit are shown. */
export function useCampaigns() {
  const shopper = useAppSelector(() => MemberSession.getUserIdLiteral());
  const { status, reload, refresh } = useLoad(fetchCampaigns, shopper);
  useOnReturnToApp(refresh);
  const campaigns = useAppSelector((state) => state.ecouponvouchers.estampCampainList?.entries) ?? [];
  const load: Load = { status: campaigns.length > 0 ? 'ready' : status, reload };
  return { campaigns, load, refresh };
}

export const useBalance = (campaign: EStampCampaign): number =>
  useAppSelector((state) => balanceOf(campaign, state.ecouponvouchers.estamps));
