import { useEffect, useRef } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { I18n } from '@/config/language/i18n';
import { blockBack } from '@/navigation/block-back';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import { underOverlay } from '@/store/under-overlay';
import { ConsultationPage } from '../consultation/ConsultationPage';
import { type Ending, finishConsultation } from '../consultation/finish-consultation';
import { signalOf } from '../consultation/signals';

const failed: Ending = { to: 'landing', text: 'general_default_error_message' };

/** The consultation itself. The app only observes the addresses that the partner's page opens. */
export default function Vaz2UzWebView({ route, navigation }: ScreenProps<'Vaz2UzWebView'>) {
  const ending = useRef<Ending>(undefined);
  const isFillingBag = useRef(false);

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

  function askToLeave(): void {
    if (isFillingBag.current) return;
    // Another alert may have replaced the one whose button opens the next page.
    if (ending.current) {
      end(ending.current);
      return;
    }
    Dialogs.showLocal('vaz2uz_webview_cancel_message', {
      leftBtnTxt: I18n.translate('common_no'),
      rightBtnTxt: I18n.translate('common_yes'),
      onRightBtnPress: () => end({ to: 'out' }),
    });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: `askToLeave` reads only refs and the navigator
  useEffect(() => blockBack(navigation, askToLeave), [navigation]);

  async function finish(url: string): Promise<void> {
    isFillingBag.current = true;
    ending.current = await underOverlay(() => finishConsultation(url)).catch(() => failed);
    isFillingBag.current = false;
    end(ending.current);
  }

  // The overlay of another request does not matter here: the page sends its prescription only once.
  function mayLoad(url: string): boolean {
    if (isFillingBag.current || ending.current) return false;
    const signal = signalOf(url);
    if (signal === 'finished') void finish(url);
    else if (signal === 'cancelled') askToLeave();
    else if (signal === 'started') {
      FaEventLog.sendFAEventLog('vaz2uz_proceed_chatroom', {
        eventCategory: 'Interaction',
        eventAction: 'consultation',
      });
    }
    return !signal;
  }

  return (
    <ConsultationPage
      title={I18n.translate('vaz2uz_title')}
      url={route.params?.url}
      onBack={askToLeave}
      mayLoad={mayLoad}
    />
  );
}
