import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { type Loss, wasAccepted } from '@/flows/lost-form';
import type { FormDefinition } from '@/records/form';
import { FormViewConstants as C } from '@/rules/forms/form-view-constants';
import { wasRegistered } from './new-member';

/** A registration that has left the device. The backend has accepted it, unless its answer was lost. */
export interface SentForm {
  /** What the member signs in with. */
  username: string;
  /** Rejects for a membership that is not complete. */
  signIn(): Promise<unknown>;
  entered: string;
  loss?: Loss;
}

/** They are new for each attempt. */
const proofs: (string | undefined)[] = [
  C.FORM_VIEW_TYPE_HIDDEN,
  C.FORM_VIEW_TYPE_CAPTCHA,
  C.FORM_VIEW_NAME_PASSPHRASE,
  C.FORM_VIEW_NAME_OTP_VERIFY,
];

/** What the shopper has entered, to tell a corrected form from the same one. */
export const enteredIn = (form: FormDefinition | undefined): string =>
  JSON.stringify(
    form?.steps?.map(({ fields = [] }) =>
      fields
        .filter(({ type, name }) => !proofs.includes(type) && !proofs.includes(name))
        .map(({ inputValue, defaultValue }) => inputValue || defaultValue || ''),
    ),
  );

/**
 * Signs in with what was sent before, if that has opened the account. What was corrected since does not count then, and
 * the member is told so. Returning false means that the form may be sent.
 */
export async function signInAsSent({ username, signIn, entered, loss }: SentForm, form: FormDefinition | undefined) {
  const isCorrected = entered !== enteredIn(form);
  if (!loss) await signIn();
  else {
    const find = () => wasRegistered(signIn(), loss.failure);
    if (!(await (isCorrected ? wasAccepted(loss, find) : find()))) return false;
  }
  if (isCorrected) {
    Dialogs.showLocalWithTitle('', I18n.translate('registration_alert_firstAttempt', { R1: username }));
  }
  return true;
}
