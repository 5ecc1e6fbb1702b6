import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession } from '@/session/member-session';
import { PageImages } from '@/ui/pictures/page-images';
import { useLoad } from '@/ui/states/page-load';
import { backToWallet } from '../cards/card-actions';
import { DonePage } from '../cards/ResultPage';

/** The prepaid card is active: a reminder of its password. */
export default function EWalletThankYouRemindPW({ route: { params } }: ScreenProps<'EWalletThankYouRemindPW'>) {
  const { data: email } = useLoad(MemberSession.getUserEmail);
  const reminder = params?.isHadTransactionPassword
    ? 'eWallet_TYremindPW_label_remindShort'
    : 'eWallet_TYremindPW_label_remind';
  return (
    <DonePage
      title={I18n.translate('eWallet_cards_label_prepaidCard')}
      testID="prepaid-activated"
      picture={PageImages.illustration_welcome_eshopper()}
      heading={I18n.translate('eWallet_TYremindPW_label_ThankYou')}
      lines={[I18n.translate(reminder), email]}
      button={{
        label: I18n.translate('eWallet_TYremindPW_button_backEWallet'),
        onPress: () => backToWallet(),
        secondary: { label: I18n.translate('eWallet_TYremindPW_button_backHome'), onPress: NavigationService.popToTop },
      }}
    />
  );
}
