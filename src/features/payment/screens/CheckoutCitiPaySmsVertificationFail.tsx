import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { ScreenProps } from '@/navigation/routes';
import { PageImages } from '@/ui/pictures/page-images';
import { EmptyState } from '@/ui/states/EmptyState';
import { CardPointsScreen } from '../card-points/CardPointsScreen';
import { openHome } from '../show-result/go-home';

/** Explains why the bank accepts no points. The order itself is paid and stays so. */
export default function CheckoutCitiPaySmsVertificationFail({
  route,
}: ScreenProps<'CheckoutCitiPaySmsVertificationFail'>) {
  const { error, errorCode } = route.params;
  const message = MessageCatalogue.getMessage(`RC_${errorCode}`);
  const header = MessageCatalogue.getHeader(`RC_${errorCode}`) || (message ? undefined : error.getMessage());
  return (
    <CardPointsScreen
      isPadded={false}
      button={{ label: I18n.translate('check_out_continue_shopping'), onPress: openHome }}
    >
      <EmptyState picture={PageImages.checkout_error()} title={header} text={message} />
    </CardPointsScreen>
  );
}
