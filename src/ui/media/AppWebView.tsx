import { memo } from 'react';
import { WebView } from '@/platform/web-view';

/** A web page inside the app; accepts all props of the platform's web view. */
export const AppWebView = memo(WebView);
