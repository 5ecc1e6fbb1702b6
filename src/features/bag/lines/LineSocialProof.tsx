import { useEffect, useState } from 'react';
import { getLang, type SocialProofReply } from '@/analytics/social-proof';
import { dispatch } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import { SocialProofMessageModule } from '@/ui/social-proof/SocialProofMessageModule';

/** How many other shoppers bought the product. Requested once; hidden without an answer. */
export function LineSocialProof({ productCode }: { productCode: string }) {
  const [reply, setReply] = useState<SocialProofReply>();
  useEffect(() => {
    const request = { pageType: 'MyBag', productCode, lang: getLang() || 'en', isCart: true };
    dispatch(PdpActions.getSocialProofMessaging(request, setReply));
  }, [productCode]);
  const message = reply?.socialMessages?.[0];
  return message ? <SocialProofMessageModule socialProofMessage={message} latencyTime={0} isCart /> : null;
}
