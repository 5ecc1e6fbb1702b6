import { marketFacts } from '@/config/market-facts';
import type { LinkTarget } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';
import { currentStore, dispatch } from '@/store/current-store';
import { StoreActions } from '@/store/store/actions';
import { CASE_FOUR_RESET_PASSWORD_DEEP_LINK as actionCase, resetFormId as formId } from './cases';

/**
 * The link of a reset mail: `RESETPASSWORD?token=…`. Its token and the new password are valid in the market that it
 * names, whichever is chosen here.
 */
export const resetLink: LinkTarget = {
  token: 'RESETPASSWORD',
  open(_id, { token }, { market = currentStore.region() }) {
    // Below the form, so that a shopper whose link has expired goes back to ask for a new one.
    NavigationService.navigate('ForgetPasswordPage');
    if (!token) return;
    const otherMarket = market === currentStore.region() ? undefined : market;
    // The last message names it.
    if (otherMarket) dispatch(StoreActions.fetchBaseSites());
    if (marketFacts(market).hasPointrove) {
      NavigationService.push('ForgetPasswordStepFormPageHK', {
        actionCase,
        formId,
        fillInData: { token },
        otherMarket,
      });
    } else {
      NavigationService.push('ForgetPasswordStepFormPage', { actionCase, formId, token, otherMarket });
    }
  },
};
