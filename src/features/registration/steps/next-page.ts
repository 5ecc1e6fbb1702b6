import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { FormDefinition, FormStepReply } from '@/records/form';
import { FormViewConstants as C } from '@/rules/forms/form-view-constants';
import { CARD_PAGE } from './pages';

/** In the combined flow's forms this step is for card holders, and the next one for everybody else. */
export const CARD_HOLDER_STEP = 2;
export const NEWCOMER_STEP = 3;

/** The forms that offer a member card to newcomers. */
export const isCombinedForm = ({ id = '' }: FormDefinition): boolean =>
  [BuConfigFlags.getCombinedRegistrationFormId(), BuConfigFlags.getPurchaseFormId()].includes(id);

/** A form that begins with its third step has no mobile number to verify. */
export function firstPageOf({ steps }: FormDefinition): 'SignUp' | 'VerifyMobile' {
  const id = steps?.[0]?.id ?? '';
  return id.includes('step') && id.includes('3') ? 'SignUp' : 'VerifyMobile';
}

/**
 * The step after a correct code. In the combined flow the backend's answer names it: there is none if it names none,
 * and an empty answer leaves the form's order.
 */
export function pageAfterCode(form: FormDefinition, codeStep: number, reply: FormStepReply) {
  const isInOrder = !BuConfigFlags.isCombinSigninFlow() || Object.keys(reply).length === 0;
  if (isInOrder) return { page: 'SignUp', step: codeStep + 1 } as const;
  const { nextFormStepId } = reply;
  const steps = form.steps ?? [];
  const step = nextFormStepId ? steps.findLastIndex(({ id }) => id === nextFormStepId) : -1;
  if (step < 0) return undefined;
  const asksForCard = !isCombinedForm(form) && step === CARD_HOLDER_STEP && step < steps.length - 1;
  return { page: asksForCard ? CARD_PAGE : 'SignUp', step } as const;
}

/** The mobile number follows the card, unless it was verified before. */
export function pageAfterCard({ steps }: FormDefinition, cardStep: number): 'SignUp' | 'VerifyMobile' {
  const next = cardStep + 1;
  const asksForMobile = steps?.[next]?.fields?.some(({ name }) => name === C.FORM_VIEW_NAME_MOBILENUMBER);
  return asksForMobile && steps?.[next + 1] ? 'VerifyMobile' : 'SignUp';
}
