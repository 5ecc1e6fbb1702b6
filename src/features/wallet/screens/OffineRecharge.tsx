import { I18n } from '@/config/language/i18n';
import { openHome } from '@/features/payment';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { formatMoney } from '@/rules/product/currency';
import { PageImages } from '@/ui/pictures/page-images';
import { useLoad } from '@/ui/states/page-load';
import { loadWalletCards } from '../cards/card-actions';
import { prepaidCardOf } from '../cards/card-rules';
import { DonePage, NotPaidPage } from '../cards/ResultPage';

/** The result of topping up the prepaid card. */
export default function OffineRecharge({ route: { params } }: ScreenProps<'OffineRecharge'>) {
  // Not the store's cards: until the answer they contain the old balance.
  const card = prepaidCardOf(useLoad(loadWalletCards).data);
  const title = I18n.translate('eWallet_cards_button_recharge');
  const home = { label: I18n.translate('eWallet_OffineRechagre_button_backHome'), onPress: openHome };
  if (params.checkoutOrderNumber == null) return <NotPaidPage title={title} result={params} secondary={home} />;

  const line = (key: string, R1: string | undefined) => R1 && I18n.translate(key, { R1 });
  return (
    <DonePage
      title={title}
      testID="recharge-paid"
      picture={PageImages.icon_illustrationPrepaycard()}
      heading={I18n.translate('eWallet_OffineRechagre_label_alreadyRechagre')}
      lines={[
        line('eWallet_OffineRechagre_label_PrepayCardNumber', card?.cardId),
        line('eWallet_OffineRechagre_label_beChargedBalance', formatMoney(Number(params.rechargeAmount))),
        line('eWallet_OffineRechagre_label_eWalletBalance', card?.balance?.formattedValue),
      ]}
      button={{
        label: I18n.translate('eWallet_OffineRechagre_button_backEWallet'),
        onPress() {
          openHome();
          NavigationService.navigate('EWalletCR');
        },
        secondary: params.isPayment ? home : undefined,
      }}
    />
  );
}
