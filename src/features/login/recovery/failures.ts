import { Dialogs } from '@/alerts/dialogs';
import { isRefusal, messageOf, refusalsOf } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';

/** The loyalty programme requires an upgrade of this account before a new password. */
export const needsUpgrade = (failure: unknown): boolean =>
  refusalsOf(failure).some(({ msgCode }) => msgCode === 'E2D1045');

const notSent = () => ({ title: I18n.translate('leaveMessage_alertMessage_submitError') });

export const showSubmitError = (message: string): void => Dialogs.showApiError(message, notSent());

/** What the backend did not answer may have been sent all the same. */
export const showSubmitFailure = (failure: unknown): void =>
  Dialogs.showApiError(messageOf(failure), isRefusal(failure) ? notSent() : {});
