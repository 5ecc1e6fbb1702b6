import { AppEvents } from '@/alerts/app-events';
import { NavigationService } from '@/navigation/navigation-service';

export const webviewOnNavigate = 'webviewOnNavigate';

/** The last call, when the page closes, has no address. */
interface PageNavigation {
  url?: string;
  status?: string;
}

/** Android's page for posting a form to a gateway. It needs no native code: it is a screen of the app. */
export const NativeBridge = {
  /**
   * `onClosed` gets the address at which the page ended: a result, another app's link, or the last page before Back.
   */
  paymentGateway(
    _imageHost: string,
    title: string,
    url: string,
    body: string,
    method: string,
    userAgent: string,
    modeCode: string,
    onClosed: (finalUrl: string) => void,
    orderNumber: string,
  ): void {
    const form = { title, url, body, method, userAgent, modeCode };
    NavigationService.push('CheckoutFormPost', { ...form, onClosed, orderNumber });
  },

  /** Returns what ends the subscription. */
  onWebviewNavigate(listener: (navigation: PageNavigation) => void): () => void {
    const id = AppEvents.addEventListener(webviewOnNavigate, listener);
    return () => AppEvents.removeEventListener(id);
  },
};
