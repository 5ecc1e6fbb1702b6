import { useRef } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { I18n } from '@/config/language/i18n';
import { underOverlay } from '@/flows/under-overlay';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import { type Ending, finishConsultation } from '../consultation/finish-consultation';
import { PartnerPage } from '../consultation/PartnerPage';
import { signalOf } from '../consultation/signals';

/** The consultation itself. The app only watches the addresses that the partner's page goes to. */
export default function Vaz2UzWebView({ route, navigation }: ScreenProps<'Vaz2UzWebView'>) {
  const isOver = useRef(false);

  function end({ to, text }: Ending): void {
    if (to !== 'landing') dispatch(CartActions.setIsExpressMode(to === 'bag'));
    dispatch(CartActions.setNeedReloadMyBag(true));
    const go = () => {
      if (to === 'bag') NavigationService.navigate('Main', { screen: 'Cart' });
      else if (navigation.isFocused()) NavigationService.pop(to === 'out' ? 2 : 1);
    };
    if (text) Dialogs.showLocal(text, { onOneBtnPress: go });
    else go();
  }

  const askToLeave = () =>
    Dialogs.showLocal('vaz2uz_webview_cancel_message', {
      leftBtnTxt: I18n.translate('common_no'),
      rightBtnTxt: I18n.translate('common_yes'),
      onRightBtnPress: () => end({ to: 'out' }),
    });

  // The overlay of some other request stops nothing here: the page names its prescription only once.
  function mayLoad(url: string): boolean {
    if (isOver.current) return false;
    const signal = signalOf(url);
    if (signal === 'finished') {
      isOver.current = true;
      void underOverlay(() => finishConsultation(url)).then(end);
    } else if (signal === 'cancelled') askToLeave();
    else if (signal === 'started') {
      FaEventLog.sendFAEventLog('vaz2uz_proceed_chatroom', {
        eventCategory: 'Interaction',
        eventAction: 'consultation',
      });
    }
    return !signal;
  }

  return (
    <PartnerPage title={I18n.translate('vaz2uz_title')} url={route.params?.url} onBack={askToLeave} mayLoad={mayLoad} />
  );
}
