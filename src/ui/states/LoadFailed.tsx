import { I18n } from '@/config/language/i18n';
import { Images } from '../pictures/images';
import { EmptyState } from './EmptyState';
import { MessagePage } from './MessagePage';
import { failureText } from './page-load';
import { useRetryOnReconnect } from './use-retry-on-reconnect';

export interface LoadFailedProps {
  onRetry: () => void;
  /** What starts when a lost connection is back, in place of `onRetry`; null leaves it to a press. */
  onReconnect?: (() => void) | null;
  /** The app or the backend failed, and the connection is not to blame. */
  isFault?: boolean;
  /** For a whole page; a part of a page has no space for it. */
  hasPicture?: boolean;
}

/** Says that something could not be shown, and offers another try. */
export function LoadFailed({ onRetry, onReconnect = onRetry, isFault, hasPicture }: LoadFailedProps) {
  useRetryOnReconnect(isFault ? undefined : onReconnect);
  const message = {
    title: I18n.translate('shell_loadFailed_title'),
    text: I18n.translate(failureText(isFault)),
    button: { label: I18n.translate('shell_loadFailed_button_retry'), onPress: onRetry },
  };
  return hasPicture ? (
    <EmptyState picture={isFault ? Images.icon_splash_maintenance() : Images.icon_splash_no_network()} {...message} />
  ) : (
    <MessagePage {...message} />
  );
}
