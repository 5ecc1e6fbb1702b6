import { AppsFlyerTracker } from '@/analytics/apps-flyer-tracker';
import { FormViewHelpers, sendEntry } from '@/features/dynamic-form';
import type { FormDefinition, FormStepReply } from '@/records/form';
import { dispatch } from '@/store/current-store';
import { ProfileActions } from '@/store/profile/actions';
import type { LinkedCard } from '../routes';

/** The card that a step names. */
export function cardOf(form: FormDefinition, step: number): LinkedCard {
  const [{ params }] = FormViewHelpers.getStepData(form, step);
  const { memberNumber = '', initialPassword = '' } = (params?.loyaltyInformation ?? {}) as Partial<LinkedCard>;
  return { memberNumber, initialPassword };
}

/** Has the member's details checked. Their fields are prefilled from the profile, whose member number is not the card's. */
export function sendDetails(form: FormDefinition, step: number, card: LinkedCard): Promise<FormStepReply> {
  const [{ api, params = {} }] = FormViewHelpers.getStepData(form, step);
  const loyalty = params.loyaltyInformation as object | undefined;
  return sendEntry({ api, params: loyalty ? { ...params, loyaltyInformation: { ...loyalty, ...card } } : params });
}

/** Sends the whole form when the backend wants no one-time code. Answers with the member's e-mail address. */
export async function linkWithoutCode(form: FormDefinition, detailsStep: number): Promise<string | undefined> {
  const [, whole] = FormViewHelpers.getStepData(form, detailsStep + 1);
  if (!whole) throw new Error('The form does not end with the step after the details');
  const { otpVerify: _code, otpTokenRequest: _request, ...params } = whole.params ?? {};
  await sendEntry({ ...whole, params });
  AppsFlyerTracker.sendSignUpEventLog();
  // The card is linked whether the profile comes or not.
  await new Promise((done) =>
    dispatch(ProfileActions.getUserProfile({ userId: 'current', fields: 'ASIA_DEFAULT' }, done)),
  );
  return params.email as string | undefined;
}
