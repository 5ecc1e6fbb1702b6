import { isRefusal } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';

/** What to say when a change has not succeeded: the page's own words only if the backend refused it. */
export const failedChangeText = (failure: unknown, refused: string): string =>
  isRefusal(failure) ? refused : I18n.translate('general_message_unconfirmed');
