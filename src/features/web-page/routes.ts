import type { StyleProp, ViewStyle } from 'react-native';
import type { StorePickup } from './chosen-store';

export interface WebviewParams extends StorePickup {
  url?: string;
  /** A page's text, in place of an address. */
  html?: string;
  title?: string;
  /** Only false counts: the page gets no script of ours. */
  useJsCode?: boolean;
  /** The way back always leads over the page that was opened first. */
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
