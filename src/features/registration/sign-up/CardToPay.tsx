import { useEffect } from 'react';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { useCardPayment } from '@/features/payment';
import { NavigationService } from '@/navigation/navigation-service';
import { underOverlay } from '@/store/under-overlay';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { Screen } from '@/ui/layout/Screen';
import { PageImages } from '@/ui/pictures/page-images';
import type { WelcomeParams } from '../routes';
import { SignType } from '../sign-type';
import { showRegistrationFailure } from '../steps/failures';
import { openCardCart } from '../steps/member-card';
import { loadNewMember } from '../steps/new-member';
import { Outcome } from '../steps/Outcome';
import { WELCOME_PAGE } from '../steps/pages';

const BILLING_FORM = 'mobileAccountCreateBillingAddressForm';

async function prepareCart(): Promise<string | undefined> {
  await loadNewMember();
  InsiderTracker.setMemberProfileCustomAttribute();
  return openCardCart();
}

/** The account exists but its card is not paid yet. The payment starts automatically, and again with the button. */
export function CardToPay({ email, screenName }: Pick<WelcomeParams, 'email' | 'screenName'>) {
  const { open, sheet } = useCardPayment({ email, screenName });

  const pay = useOneAtATime(async () => {
    const needsAddress =
      marketFacts().billsCardAtSignUp && BuConfigFlags.getBillingAddressCreateFormId() === BILLING_FORM;
    if (!needsAddress) return open(prepareCart);
    return underOverlay(prepareCart).then(
      (memberCartId) =>
        NavigationService.push('AddressDetailPage', { formId: BILLING_FORM, memberCartId, email, screenName }),
      showRegistrationFailure,
    );
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the account has been opened
  useEffect(() => void pay(), []);

  function payAgain(): void {
    FaEventLog.sendFAEventLog(FaEventName.SIGN_UP_BUY_MEMBER_CARD, {});
    void pay();
  }
  const doWithout = () =>
    NavigationService.replace(WELCOME_PAGE, { signType: SignType.withoutCard, email, screenName });
  return (
    <Screen
      testID="CardToPay"
      title={I18n.translate('purchase_page_title')}
      back="none"
      button={{
        label: I18n.translate('sign_up_pay_now_button'),
        onPress: payAgain,
        secondary: { label: I18n.translate('purchase_page_continue_as_eshopper'), onPress: doWithout },
      }}
      overlay={sheet}
    >
      <Outcome
        picture={PageImages.welcomeMembershipnew()}
        heading={I18n.translate('sign_up_heading_account_open')}
        lines={[I18n.translate('sign_up_label_pay_for_card')]}
      />
    </Screen>
  );
}
