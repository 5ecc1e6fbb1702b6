import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { NavigationService } from '@/navigation/navigation-service';
import { AlertEvents } from './alert-events';
import type { AlertOptions } from './alert-model';

type Options = Partial<AlertOptions>;

const defaultError = 'general_default_error_message';

/** The translation of a key, or the key itself when it has none. */
function textOf(key: string | null | undefined): string {
  if (!key) return '';
  const text = I18n.translate(key);
  return text.includes('[missing') ? key : text;
}

function popup(texts: { title?: string; message: string }, options: Options): void {
  AlertEvents.showAlert({
    alertType: AlertEvents.AlertType.POPUP,
    navigation: NavigationService,
    ...texts,
    oneBtnTxt: I18n.translate('general_ok'),
    ...options,
  });
}

/** The common alerts with one button. Every field may be replaced through the options. */
export const Dialogs = {
  /** The catalogue's text of a backend code; a text that is not a code is shown as it stands. */
  showApiError(code?: string | null, options: Options = {}): void {
    const message = code
      ? MessageCatalogue.getMessage(code, true)
      : MessageCatalogue.getMessage(defaultError) || I18n.translate(defaultError);
    popup({ message }, options);
  },
  showLocal(key: string, options: Options = {}): void {
    popup({ message: textOf(key) }, options);
  },
  showLocalWithTitle(titleKey?: string | null, messageKey?: string | null, options: Options = {}): void {
    popup({ title: textOf(titleKey), message: textOf(messageKey) }, options);
  },
};
