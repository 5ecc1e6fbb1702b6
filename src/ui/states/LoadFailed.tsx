import { I18n } from '@/config/language/i18n';
import { Images } from '../pictures/images';
import { EmptyState } from './EmptyState';
import { MessagePage } from './MessagePage';

interface Props {
  onRetry: () => void;
  /** For a whole page; a part of a page has no space for it. */
  hasPicture?: boolean;
}

/** Says that something could not be shown, and offers another try. */
export function LoadFailed({ onRetry, hasPicture }: Props) {
  const message = {
    title: I18n.translate('shell_loadFailed_title'),
    text: I18n.translate('shell_loadFailed_label_description'),
    button: { label: I18n.translate('shell_loadFailed_button_retry'), onPress: onRetry },
  };
  return hasPicture ? (
    <EmptyState picture={Images.icon_splash_no_network()} {...message} />
  ) : (
    <MessagePage {...message} />
  );
}
