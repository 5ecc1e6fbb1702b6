import { useEffect } from 'react';
import { O2aiTracker } from '@/analytics/o2ai-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { dispatch } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import type { ProductProps } from '../types';
import { useItemState } from './use-item-state';

/**
 * How many others bought the product, as a text; empty until it is known, and undefined where tiles don't say it.
 * Requested once for each product while the tile shows it.
 */
export function useSocialProof({ productData, isShowSocialProofMessaging }: ProductProps): string | undefined {
  const isOn = isShowSocialProofMessaging && BuConfigFlags.isShowPLPSocialProofMessaging() === true;
  const code = productData?.code?.replace('BP_', '');
  const [text, setText] = useItemState(code, '');
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    if (!isOn || !code) return;
    let isWanted = true;
    const found = (answer?: Parameters<typeof O2aiTracker.getSocialProofMessaging>[0]) =>
      isWanted && setText(O2aiTracker.getSocialProofMessaging(answer));
    dispatch(
      PdpActions.getSocialProofMessaging({ pageType: 'PLP', productCode: code, lang: O2aiTracker.getLang() }, found),
    );
    return () => {
      isWanted = false;
    };
  }, [code, isOn]);
  return isOn ? text : undefined;
}
