import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { ShareHelper } from '@/flows/share-helper';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { PageImages } from '@/ui/pictures/page-images';
import { EmptyState } from '@/ui/states/EmptyState';

const success = {
  picture: PageImages.share_success,
  title: 'eWallet_EWalletCR_label_transfer_coupon_success',
  text: 'eWallet_EWalletCR_label_transfer_coupon_success_desc',
  link: 'eWallet_EWalletCR_label_transfer_coupon_remind',
  toShare: 'EWALLET_SHARE_SUCCESS_REMINDER',
};
const failure = {
  picture: PageImages.share_fail,
  title: 'eWallet_EWalletCR_label_transfer_coupon_fail',
  text: 'eWallet_EWalletCR_label_transfer_coupon_fail_desc',
  link: 'eWallet_EWalletCR_label_transfer_coupon_invite',
  toShare: 'EWALLET_SHARE_FAIL_REMINDER',
};

const close = () => NavigationService.navigate('EWalletCR');

/** The result of a transfer. After a failure its form is below, still filled in. */
export default function EWalletCouponShareSendPage({ route: { params } }: ScreenProps<'EWalletCouponShareSendPage'>) {
  const { isSuccess, errorMsg } = params;
  const { picture, title, text, link, toShare } = isSuccess ? success : failure;
  const shareWithFriend = () => ShareHelper.openShare(MessageCatalogue.getMessage(toShare));
  const done = { label: I18n.translate('ui_button_close'), onPress: close };
  const retry = { label: I18n.translate('checkout_thankyou_button_tryAgain'), onPress: NavigationService.goBack };
  return (
    <Screen
      testID="transfer-result"
      title={I18n.translate('eWallet_EWalletCR_label_transfer_coupon')}
      back="close"
      onBack={close}
      button={isSuccess ? done : retry}
    >
      {errorMsg ? (
        <EmptyState picture={picture()} title={errorMsg} text="" />
      ) : (
        <EmptyState
          picture={picture()}
          title={I18n.translate(title)}
          text={I18n.translate(text)}
          button={{ label: I18n.translate(link), onPress: shareWithFriend }}
        />
      )}
    </Screen>
  );
}
