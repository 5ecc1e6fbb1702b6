import type { StyleProp, ViewStyle } from 'react-native';
import type { StorePickup } from './chosen-store';

export interface WebviewParams extends StorePickup {
  url?: string;
  /** A page's HTML, instead of an address. */
  html?: string;
  title?: string;
  /** Only false has an effect: the page gets no script of ours. */
  useJsCode?: boolean;
  /** Going back always returns to the initial page first. */
  forceBackToFirstPage?: boolean;
  onBackCallback?: () => void;
  fromBeautyProfileModule?: boolean;
  pushFromCapsule?: boolean;
  appBarbgColor?: string;
  webViewStyle?: StyleProp<ViewStyle>;
}

declare module '@/navigation/routes' {
  interface Routes {
    Webview: WebviewParams & ({ url: string } | { html: string });
  }
}
