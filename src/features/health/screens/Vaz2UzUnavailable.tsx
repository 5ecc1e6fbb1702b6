import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import { Screen } from '@/ui/layout/Screen';
import { PageImages } from '@/ui/pictures/page-images';
import { EmptyState } from '@/ui/states/EmptyState';

function close(): void {
  dispatch(CartActions.setIsExpressMode(false));
  NavigationService.navigate('Home');
}

/** The partner cannot be reached. */
export default function Vaz2UzUnavailable() {
  return (
    <Screen title={I18n.translate('vaz2uz_title')} back="close" onBack={close}>
      <EmptyState
        picture={PageImages.vaz2uz_unavailable_icon()}
        title={I18n.translate('vaz2uz_unavailable_msg_1')}
        text={I18n.translate('vaz2uz_unavailable_msg_2')}
      />
    </Screen>
  );
}
