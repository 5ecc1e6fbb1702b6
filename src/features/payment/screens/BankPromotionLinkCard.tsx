import { useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { firstReason, isRefusal } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { useOneRequest } from '@/flows/use-one-request';
import type { ScreenProps } from '@/navigation/routes';
import { PROGRAMME } from '@/rules/bag/bank-promotions';
import { ask } from '@/store/ask';
import { BankPromotionActions as Actions } from '@/store/bank-promotion/actions';
import { dispatch } from '@/store/current-store';
import { PaymentActions } from '@/store/payment/actions';
import { ProfileActions } from '@/store/profile/actions';
import { Screen } from '@/ui/layout/Screen';
import { PageImages } from '@/ui/pictures/page-images';
import { EmptyState } from '@/ui/states/EmptyState';
import { useLoad } from '@/ui/states/page-load';
import { BankPage } from '../bank-promotion/BankPage';
import type { LinkedCard } from '../bank-promotion/link-address';
import { asPaymentFailure } from '../payment-failure';

/** The bank may refuse a card for a reason that the catalogue does not list. */
function reasonOf(failure: unknown): string {
  const { msgCode, message } = firstReason(failure) ?? {};
  const isListed = !isRefusal(failure) || MessageCatalogue.getMessage(msgCode);
  return (!isListed && message) || asPaymentFailure(failure).getMessage();
}

/** The address of the bank's form, or why this member cannot use it. */
async function askForForm(): Promise<{ url?: string; refusal?: string }> {
  try {
    const { data } = await ask((done, failed) => Actions.getBankPromotionLinkCard(PROGRAMME, done, failed));
    if (!/^https?:\/\//i.test(data?.url ?? '')) throw new Error('The bank has named no page');
    return { url: data.url };
  } catch (failure) {
    if (isRefusal(failure)) return { refusal: reasonOf(failure) };
    throw failure;
  }
}

/** A member enters a card on the bank's page, and the shop is told which. */
export default function BankPromotionLinkCard({ navigation }: ScreenProps<'BankPromotionLinkCard'>) {
  const load = useLoad(askForForm);
  const [isLinked, setIsLinked] = useState(false);
  const run = useOneRequest();

  const bind = (card: LinkedCard) =>
    run(
      async () => {
        await ask((done, failed) => Actions.postUpdatePointroveBindCardInfo(card, done, failed));
        dispatch(ProfileActions.getUserCustomerGroups());
        dispatch(PaymentActions.getPaymentDetails({}));
        setIsLinked(true);
      },
      (failure) => {
        Dialogs.showApiError(reasonOf(failure));
        // The bank's page reports a success itself, and its form accepts one card only.
        load.reload();
      },
    );

  return (
    <Screen
      title={I18n.translate('bank_promotion_link_card')}
      load={load}
      scrolls={false}
      isEmpty={!load.data?.url}
      empty={{ picture: PageImages.checkout_error(), text: load.data?.refusal }}
      button={isLinked && { label: I18n.translate('bankPromotion_linked_button'), onPress: () => navigation.goBack() }}
    >
      {({ url = '' }) =>
        isLinked ? (
          <EmptyState
            picture={PageImages.share_success()}
            title={I18n.translate('bankPromotion_linked_title')}
            text={I18n.translate('bankPromotion_linked_text')}
          />
        ) : (
          <BankPage url={url} onCardTaken={bind} onRetry={load.reload} />
        )
      }
    </Screen>
  );
}
