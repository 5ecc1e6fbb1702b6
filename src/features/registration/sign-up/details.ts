import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import { accountNameOfNumber } from '@/config/mobile-number';
import type { FormDefinition, FormField } from '@/records/form';
import { FormViewConstants as C } from '@/rules/forms/form-view-constants';
import { SignType } from '../sign-type';
import { CARD_HOLDER_STEP, isCombinedForm, NEWCOMER_STEP } from '../steps/next-page';

// Interprets the last step of a registration form.

const FREE_FORM = 'mobileFreeMemberRegistrationForm';
const VIETNAM_STEP = 'tvyvn_mobileRegistrationForm_step3';
const offerKinds: (string | undefined)[] = [C.FORM_VIEW_TYPE_PURCHASE_OPTION, C.FORM_VIEW_TYPE_MEMBER_UPGRADE_OPTION];

const fieldsAt = (form: FormDefinition | undefined, step: number) => form?.steps?.[step]?.fields ?? [];
const entryOf = (field: FormField | undefined) => field?.inputValue || field?.defaultValue || '';
const countryCodeField = ({ steps = [] }: FormDefinition) =>
  steps.flatMap(({ fields = [] }) => fields).find(({ name }) => name === C.FORM_VIEW_NAME_MOBILE_NUMBER_COUNTRY_CODE);

/** The fields with which the step offers a member card. The text of the last one is shown. */
export const offersOf = (form: FormDefinition | undefined, step: number): FormField[] =>
  fieldsAt(form, step).filter(({ type }) => offerKinds.includes(type));

export const wantsCard = (form: FormDefinition | undefined, step: number): boolean =>
  entryOf(offersOf(form, step).at(-1)) === 'true';

export const buysCard = (form: FormDefinition | undefined, step: number): boolean =>
  wantsCard(form, step) && form?.id !== FREE_FORM;

/** Values that the app adds to the step's fields, by their names. */
export function knownValues(form: FormDefinition, step: number, inviteCode?: string): Record<string, string> {
  const codes = countryCodeField(form);
  const country = codes?.optionList?.find(({ id }) => id === entryOf(codes))?.parentId;
  const known = (field: FormField) => {
    if (field.name === C.FORM_VIEW_NAME_ISO_CODE) return country || undefined;
    // Only the last offer is shown, and its choice applies to all.
    if (offerKinds.includes(field.type)) return String(wantsCard(form, step));
    if (field.inputValue) return undefined;
    // Vietnam's backend expects an empty address instead of a missing one.
    if (field.name === C.FORM_VIEW_NAME_EMAIL && form.steps?.[step]?.id === VIETNAM_STEP) return entryOf(field);
    const isInvitation = field.dtoFields?.some((path) => path.startsWith(C.FORM_VIEW_DTOFIELDS_INVITATIONCODES));
    return (isInvitation && inviteCode) || undefined;
  };
  return Object.fromEntries(
    fieldsAt(form, step).flatMap((field) => {
      const value = known(field);
      return value === undefined ? [] : [[field.name, value]];
    }),
  );
}

/** The name with which the new member signs in. Some have no e-mail address. */
export function accountNameIn(form: FormDefinition, { email, mobileNumber = '' }: Record<string, unknown>): string {
  const countryCode = entryOf(countryCodeField(form));
  return String(email || accountNameOfNumber(String(mobileNumber), countryCode, marketFacts().callingCode));
}

/** The combined forms end with one of two steps, and the other one is not sent. */
export function skippedStep(form: FormDefinition, step: number): number | undefined {
  if (step === NEWCOMER_STEP && offersOf(form, step).length > 0) return CARD_HOLDER_STEP;
  if (!isCombinedForm(form)) return undefined;
  return step === CARD_HOLDER_STEP ? NEWCOMER_STEP : CARD_HOLDER_STEP;
}

/** The membership after the form, without a paid card. */
export function membershipOf(form: FormDefinition, step: number, market: string, signType?: SignType) {
  const asksForCountry = fieldsAt(form, step).some(({ name }) => name === C.FORM_VIEW_NAME_ISO_CODE);
  const { givesCardToResidents, callingCode } = marketFacts(market);
  if (givesCardToResidents && asksForCountry && entryOf(countryCodeField(form)) === callingCode)
    return SignType.freeUpgrade;
  if (BuConfigFlags.getPurchaseFormId() === FREE_FORM && offersOf(form, step).length > 0) {
    return wantsCard(form, step) ? SignType.freeUpgrade : SignType.withoutCard;
  }
  const wasRecognised = BuConfigFlags.isCombinSigninFlow() && isCombinedForm(form) && step === CARD_HOLDER_STEP;
  return wasRecognised ? SignType.withCard : signType;
}
