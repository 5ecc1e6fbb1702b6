import { FormViewHelpers, sendEntry } from '@/features/dynamic-form';
import type { FormDefinition, FormStepReply } from '@/records/form';
import type { userWsDTO } from '@/records/member';
import { MemberSession } from '@/session/member-session';
import { dispatch } from '@/store/current-store';
import { ProfileActions } from '@/store/profile/actions';
import type { LinkedCard } from '../routes';

/** Never rejects: a failure resolves without a profile. */
const fetchProfile = () =>
  new Promise<unknown>((done) =>
    dispatch(ProfileActions.getUserProfile({ userId: 'current', fields: 'ASIA_DEFAULT' }, done)),
  ).then((reply) => (reply as { data?: userWsDTO } | undefined)?.data);

/** The card of a step. */
export function cardOf(form: FormDefinition, step: number): LinkedCard {
  const [{ params }] = FormViewHelpers.getStepData(form, step);
  const { memberNumber = '', initialPassword = '' } = (params?.loyaltyInformation ?? {}) as Partial<LinkedCard>;
  return { memberNumber, initialPassword };
}

/**
 * Has the member's details validated. Their fields are prefilled from the profile, whose member number is not the
 * card's.
 */
export function sendDetails(form: FormDefinition, step: number, card: LinkedCard): Promise<FormStepReply> {
  const [{ api, params = {} }] = FormViewHelpers.getStepData(form, step);
  const loyalty = params.loyaltyInformation as object | undefined;
  return sendEntry({ api, params: loyalty ? { ...params, loyaltyInformation: { ...loyalty, ...card } } : params });
}

/** Submits the whole form when the backend requires no one-time code. */
export async function linkWithoutCode(form: FormDefinition, detailsStep: number): Promise<void> {
  const [, whole] = FormViewHelpers.getStepData(form, detailsStep + 1);
  if (!whole) throw new Error('The form does not end with the step after the details');
  const { otpVerify: _code, otpTokenRequest: _request, ...params } = whole.params ?? {};
  await sendEntry({ ...whole, params });
  await fetchProfile();
}

/** A request whose answer was lost may have linked the card, and every further one is refused. The profile shows it. */
export async function rethrowUnlessLinked(failure: unknown, form: FormDefinition): Promise<void> {
  const { memberNumber } = cardOf(form, 0);
  if (!memberNumber || !MemberSession.isLogin()) throw failure;
  if ((await fetchProfile())?.loyaltyInformation?.cardNumber !== memberNumber) throw failure;
}

/** The e-mail address that the form names. */
export const emailOf = (form: FormDefinition) =>
  FormViewHelpers.getAllStepsRequestBody(form).email as string | undefined;
