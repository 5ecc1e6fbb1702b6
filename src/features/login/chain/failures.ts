import { Dialogs } from '@/alerts/dialogs';
import { firstReason } from '@/basics/outcome';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { NavigationService } from '@/navigation/navigation-service';
import { LoginResultCode } from './login-result-code';

/** A sign-in fails with a code of the catalogue, with the HTTP client's error, or with one of these. */
interface Failure {
  /** A refused password: its code, and the minutes of a lock or the remaining tries. */
  err?: string;
  params?: string[];
  /** A `NetworkError`. */
  getMessage?(): string;
}

/** Empty when there is no better message than that it failed. */
function textOf(failure: unknown): string {
  if (typeof failure === 'string') return MessageCatalogue.getMessage(failure);
  const known: Failure = failure ?? {};
  if (known.getMessage) return known.getMessage();
  const code = known.err ?? firstReason(failure)?.msgCode;
  const value = () => known.params?.[0] ?? '';
  return code ? MessageCatalogue.getMessage(code).replace('{}', value).replace('{time}', value) : '';
}

/** Tells the shopper why they are not signed in. */
export function showSignInFailure(failure: unknown): void {
  if ((failure as Failure | undefined)?.err === LoginResultCode.ERR_CODE_QX_LINK_CARD) {
    NavigationService.navigate(LoginResultCode.QX_LINK_CARD_ERROR);
  } else {
    Dialogs.showApiError(textOf(failure));
  }
}
