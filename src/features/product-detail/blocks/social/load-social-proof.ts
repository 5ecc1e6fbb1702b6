import { getLang, type SocialProofReply } from '@/analytics/social-proof';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { dispatch } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import type { PageListener } from '../../page/types';

declare module '../../page/types' {
  interface PageExtras {
    socialProofMessages?: SocialProofReply;
  }
}

/** Asks what other shoppers did with the product. Without an answer the page says nothing of it. */
export const loadSocialProof: PageListener = (event, { page, keep }) => {
  if (event.type !== 'started' || !BuConfigFlags.isShowPDPSocialProofMessaging()) return;
  const request = { pageType: 'PDP', productCode: page.productCode.replace('BP_', ''), lang: getLang() };
  const found = (reply?: SocialProofReply) =>
    Array.isArray(reply?.socialMessages) && keep({ socialProofMessages: reply });
  dispatch(PdpActions.getSocialProofMessaging(request, found));
};
