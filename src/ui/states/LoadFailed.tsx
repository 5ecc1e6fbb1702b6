import { I18n } from '@/config/language/i18n';
import { MessagePage } from './MessagePage';

/** Says that something could not be shown, and offers another try. */
export const LoadFailed = ({ onRetry }: { onRetry: () => void }) => (
  <MessagePage
    title={I18n.translate('shell_loadFailed_title')}
    text={I18n.translate('shell_loadFailed_label_description')}
    button={{ label: I18n.translate('shell_loadFailed_button_retry'), onPress: onRetry }}
  />
);
