import { memo } from 'react';
import { WebView } from '@/platform/web-view';

/** A web page inside the app; takes everything that the platform's web view takes. */
export const AppWebView = memo(WebView);
