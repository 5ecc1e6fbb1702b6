import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { PageImages } from '@/ui/pictures/page-images';
import { backToWallet } from '../cards/card-actions';
import { DonePage, NotPaidPage } from '../cards/ResultPage';

/** The result of paying an e-gift. */
export default function EgiftSendThankyou({ route: { params } }: ScreenProps<'EgiftSendThankyou'>) {
  const title = I18n.translate('eWallet_sendGift_title');
  const toWallet = {
    label: I18n.translate('eWallet_TYremindPW_button_backEWallet'),
    onPress: () => backToWallet(params.isBacktoMyAccount ? { isBacktoMyAccount: true } : undefined),
  };
  if (params.checkoutOrderNumber == null) return <NotPaidPage title={title} result={params} secondary={toWallet} />;
  return (
    <DonePage
      title={title}
      testID="gift-sent"
      picture={PageImages.icon_illustrationGiftcardSuccess()}
      heading={I18n.translate('eWallet_EgiftSendTY_label_EgiftSend')}
      lines={[
        I18n.translate('eWallet_EgiftSendTY_label_ThankYou'),
        params.receiverEmail && I18n.translate('eWallet_EgiftSendTY_label_willSendTo') + params.receiverEmail,
      ]}
      button={toWallet}
    />
  );
}
