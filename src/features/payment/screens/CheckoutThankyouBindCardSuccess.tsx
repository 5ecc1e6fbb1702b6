import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { Screen } from '@/ui/layout/Screen';
import { PageImages } from '@/ui/pictures/page-images';
import { EmptyState } from '@/ui/states/EmptyState';

const backToOrder = () => NavigationService.navigate('CheckoutThankyou');

/** The card that has paid an order is now bound to one-click pay. */
export default function CheckoutThankyouBindCardSuccess() {
  return (
    <Screen
      title={I18n.translate('checkout_thankyou_checkout_label_oneClickBindCard')}
      back="close"
      onBack={backToOrder}
      button={{ label: I18n.translate('checkout_thankyou_bindCard_button_backToOrder'), onPress: backToOrder }}
    >
      <EmptyState
        picture={PageImages.illustrationCreditcardSuccess()}
        title={I18n.translate('checkout_thankyou_bindCard_successHeader')}
        text={I18n.translate('checkout_thankyou_bindCard_successDesc')}
      />
    </Screen>
  );
}
