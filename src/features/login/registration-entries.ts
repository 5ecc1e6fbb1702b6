import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import { NavigationService } from '@/navigation/navigation-service';
import type { FormDefinition } from '@/records/form';
import { ask } from '@/store/ask';
import { FormActions } from '@/store/form/actions';
import type { SignInParams } from './routes';

/** Opens the first page of the market's registration. */
export function openSignUp({ screenName, inviteCode }: SignInParams): void {
  FaEventLog.sendFAEventLog(FaEventName.SIGN_UP);
  InsiderTracker.sendEvent(InsiderStringKey.registerStart);
  const { hasPointrove, offersCardFirst, joinsByMobile } = marketFacts();
  const isCombined = BuConfigFlags.isCombinSigninFlow();
  if (isCombined && offersCardFirst) {
    NavigationService.push('SignUpLanding_SG', { inviteCode });
  } else if (isCombined || joinsByMobile) {
    NavigationService.push('VerifyMobile', { signType: 1, formStep: 0, screenName, inviteCode });
  } else if (hasPointrove) {
    NavigationService.navigate('SignUp_HK', { screenName, inviteCode });
  } else {
    NavigationService.navigate('JoinNow', { screenName, inviteCode });
  }
}

/** The same for a shopper with a member card from a store. Rejects when its form cannot be loaded. */
export async function openMemberCardSignUp({ screenName, inviteCode }: SignInParams): Promise<void> {
  FaEventLog.sendFAEventLog(FaEventName.SIGN_UP_HAVE_MEMBERCARD);
  const onward = { inviteCode, screenName };
  if (!BuConfigFlags.isCombinSigninFlow()) {
    const formId = BuConfigFlags.getMemberCardRegistrationFormId();
    const { data } = await ask<{ data: FormDefinition }>((done, failed) =>
      FormActions.postFormsFormId(formId, done, failed),
    );
    const page = 'join_now_register_with_card_register_member_card';
    NavigationService.navigate(page, { signType: 2, formStep: 0, formdata: data, ...onward });
  } else if (marketFacts().offersCardFirst) {
    NavigationService.push('SignUpMobile_SG', { signType: 2, isBuyCardSelected: false, formIndex: 0, ...onward });
  } else {
    NavigationService.push('VerifyMobile', { signType: 1, formStep: 0, isHaveMemberCard: true, ...onward });
  }
}
