import { marketFacts } from '@/config/market-facts';
import { accountNameOfNumber } from '@/config/mobile-number';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { AfterLoss } from '../engine/after-loss';
import { send } from '../engine/define-calls';
import type { Run } from '../engine/run';
import type { Steps } from '../engine/steps';
import { isPasswordAccepted } from '../member/login/tokens';
import { findNewAddress } from '../member/new-address';
import { findEnquiry, findReturn } from '../orders/order-results';

interface Submission {
  formStepLink: string;
  submitData?: object;
  requestMethod?: string;
}

/** The fields by which the results of forms can be found. */
interface Submitted {
  email?: string;
  uid?: string;
  mobileNumber?: string;
  mobileNumberCountryCode?: string;
  password?: string;
  defaultAddress?: { mobileNumber?: string };
  /** The address or number to which a one-time code was sent. */
  otpVerify?: { target?: string };
  orderCode?: string;
  message?: string;
  returnEntries?: object[];
}

/** Whose password a form sets. A link that authorises a new one does not tell. */
function usernameIn({ email, uid, mobileNumber = '', mobileNumberCountryCode = '', otpVerify }: Submitted): string {
  const byNumber = () => accountNameOfNumber(mobileNumber, mobileNumberCountryCode, marketFacts().callingCode);
  return email || uid || byNumber() || otpVerify?.target || '';
}

/** A step, or a form without values, such as the one that checks the token of a link. */
const onlyChecks = ({ formStepLink, submitData }: Submission) =>
  /\/steps\/[^/]+\/validate/.test(formStepLink) || Object.keys(submitData ?? {}).length === 0;

const isNewAddress = (link: string) => /\/addresses(\?|$)/.test(link) && !link.includes('ClickAndCollect');

/**
 * What happens after a form whose answer was lost. The backend defines the forms and one request submits them all, so
 * the link and the fields tell what was asked for.
 */
export function afterLossOfForm({ request }: Run<Submission>): AfterLoss<Submission> {
  const { formStepLink: link, requestMethod, submitData } = request;
  const { orderCode, message, returnEntries, ...values } = (submitData ?? {}) as Submitted;
  if (onlyChecks(request)) return { ignore: 'Another press checks it again, and at most sends another code.' };
  if (orderCode && returnEntries) {
    const wasDraft = link.includes('ConfirmReturnRequest');
    return { findResult: (run) => findReturn(run, orderCode, wasDraft), alsoAfterRefusal: true };
  }
  if (orderCode && message)
    return { findResult: (run) => findEnquiry(run, orderCode, message), text: 'enquiry_unconfirmed' };
  if (message) return { onlyText: 'enquiry_unconfirmed' };
  if (isNewAddress(link) && requestMethod === 'POST') return findNewAddress(values);
  return {
    sendAgain: 'The same values twice change nothing, but a code or a link is accepted only once.',
    isDone: (_refusal, run) => wasAccepted(run, values),
    text: values.password && !usernameIn(values) ? 'password_unconfirmed' : undefined,
  };
}

/** Whether the account has what the form was to change: the new password or the new number. */
function* wasAccepted(run: Run<Submission>, values: Submitted): Steps<boolean> {
  const { password, otpVerify, defaultAddress, mobileNumber = defaultAddress?.mobileNumber } = values;
  if (password) return yield* isPasswordAccepted(run, usernameIn(values), password);
  if (!mobileNumber || !otpVerify) return false;
  const { data } = yield* send(run, { record: ApiEndpoints.getUsersUserIdAPI, path: { userId: 'current' } });
  return [data?.mobileNumber, data?.defaultAddress?.mobileNumber].includes(mobileNumber);
}
