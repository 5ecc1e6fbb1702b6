import { Dialogs } from '@/alerts/dialogs';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { NavigationService } from '@/navigation/navigation-service';
import { LoginResultCode } from './login-result-code';

/** A sign-in fails with a code of the catalogue, or with one of these. */
interface Failure {
  /** A refused password: its code, and the minutes of a lock or the tries that are left. */
  err?: string;
  params?: string[];
  /** A `NetworkError`. */
  getMessage?(): string;
  /** The HTTP client's own error. */
  response?: { status: number; data?: { errors?: { msgCode?: string }[] } };
}

/** The backend has said no, as opposed to being broken or out of reach. */
export function isRefusal(failure: unknown): boolean {
  const status = (failure as Failure | undefined)?.response?.status ?? 0;
  return status >= 400 && status < 500;
}

/** Empty when there is nothing better to say than that it failed. */
function textOf(failure: unknown): string {
  if (typeof failure === 'string') return MessageCatalogue.getMessage(failure);
  const known: Failure = failure ?? {};
  if (known.getMessage) return known.getMessage();
  const code = known.err ?? known.response?.data?.errors?.[0]?.msgCode;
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
