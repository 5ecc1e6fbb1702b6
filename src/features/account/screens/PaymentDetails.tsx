import { Fragment, useEffect } from 'react';
import { View } from 'react-native';
import { confirm } from '@/alerts/confirm';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import { useOneRequest } from '@/flows/use-one-request';
import type { SavedPaymentCard } from '@/records/payment';
import { ask } from '@/store/ask';
import { dispatch } from '@/store/current-store';
import { PaymentActions } from '@/store/payment/actions';
import { Divider } from '@/ui/layout/Divider';
import { Screen } from '@/ui/layout/Screen';
import { scene } from '@/ui/pictures/compose';
import * as icons from '@/ui/pictures/page-icons';
import { useLoad } from '@/ui/states/page-load';
import { TestIds } from '@/ui/test-ids';
import { SavedCardRow } from '../saved-cards/SavedCardRow';

const noCards = scene(icons.creditCard, 'sky');

async function loadCards(): Promise<SavedPaymentCard[]> {
  const { payments = [] } = await ask((done, failed) => PaymentActions.getPaymentDetails(undefined, done, failed));
  return payments;
}

/** The payment cards that the member has saved. */
export default function PaymentDetails() {
  const load = useLoad(loadCards);
  const request = useOneRequest();
  const cards = load.data ?? [];
  useEffect(() => void dispatch(PaymentActions.getPaymentImageList({})), []);

  async function deleteCard({ id = '' }: SavedPaymentCard): Promise<void> {
    await ask((onSuccess, onFailure) =>
      PaymentActions.deleteCreditCard({ paymentDetailsId: id, onSuccess, onFailure }),
    );
    load.replace(cards.filter((card) => card.id !== id));
    // The list in the store must follow, and another card may have become the default.
    void load.refresh();
  }

  async function askToDelete(card: SavedPaymentCard): Promise<void> {
    const isWanted = await confirm({
      message: I18n.translate('payment_details_delete_question', { R1: card.cardNumber?.slice(-4) ?? '' }),
      no: I18n.translate('general_cancel'),
      yes: I18n.translate('payment_details_button_delete'),
    });
    if (isWanted) await request(() => deleteCard(card), showFailure);
  }

  return (
    <Screen
      testID="PaymentDetails"
      title={I18n.translate('myAccount_setting_payment')}
      load={load}
      isEmpty={cards.length === 0}
      empty={{ picture: noCards, text: I18n.translate('payment_details_no_cards') }}
    >
      <View {...TestIds.testID(TestIds.paymentDetailsViewCard)}>
        {cards.map((card, at) => (
          <Fragment key={card.id}>
            <SavedCardRow card={card} showsPreview={at === 0} onDelete={() => askToDelete(card)} />
            <Divider kind="inset" />
          </Fragment>
        ))}
      </View>
    </Screen>
  );
}
