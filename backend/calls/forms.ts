/*
 * Serves the forms of the app, checks their steps and carries out what a finished form asks for. A
 * step is checked against the constraints of its form record, and submitting then looks up the
 * form's link in a table of handlers. Registration is the only handler here: it adds a member to
 * the shop and signs them in at once. Problems are reported by throwing, so a normal return means
 * that the input was accepted.
 */
import { randomUUID } from 'node:crypto';
import type { Call, Calls } from '../call';
import { notFound, Refusal } from '../refusal';
import { fieldOptions, formRecord } from '../shop/forms';
import { openSession } from './session';

/**
 * Follows a dotted path into the body: "address.town" reads body.address.town. A missing part on
 * the way gives undefined instead of an error.
 */
const valueAt = (body: unknown, path = ''): unknown =>
  path.split('.').reduce<unknown>((part, name) => (part as Record<string, unknown> | undefined)?.[name], body);

/** Checks a step as the app does, and names the next one. */
function validateStep(call: Call) {
  const { formId = '', formStepId } = call.path;
  const steps = formRecord(call, formId).steps ?? [];
  // An unknown step gives -1, for which the array has no entry, so the check below answers
  // notFound.
  const at = steps.findIndex(({ id }) => id === formStepId);
  const step = steps[at];
  if (!step) throw notFound('Step');
  // A request without a body only asks which step follows.
  const fields = Number(call.headers.get('content-length')) > 0 ? (step.fields ?? []) : [];
  for (const { dtoFields, constraints = [], name } of fields) {
    // Missing and null values become an empty string and fail "required", but false and 0 become
    // "false" and "0" and pass it.
    const value = String(valueAt(call.body, dtoFields?.[0]) ?? '');
    // An empty value breaks only "required", so optional fields may stay blank whatever their
    // pattern. A constraint without a regex accepts any value.
    const broken = constraints.find(({ type, parameters }) =>
      type === 'required' ? !value : value && !new RegExp(parameters?.regex ?? '').test(value),
    );
    if (broken) throw new Refusal('E150001', broken.message, 400, { subject: name });
  }
  // After the last step there is no next one and the id is undefined.
  return { nextFormStepId: steps[at + 1]?.id };
}

function refuseKnownAddress({ shop }: Call, email: string | undefined) {
  if (shop.members.some((member) => member.email === email)) {
    throw new Refusal('E150002', 'There is an account with this e-mail address already');
  }
}

/**
 * The address is checked before the member is added, so a refused registration leaves the list
 * unchanged.
 */
function register(call: Call) {
  const { email, password, firstName, lastName, mobileNumber } = call.body;
  refuseKnownAddress(call, email);
  const member = {
    uid: randomUUID(),
    email,
    password,
    firstName,
    lastName,
    mobile: mobileNumber,
    group: 'eshopper' as const,
    number: '',
    points: 0,
    addresses: [],
  };
  // refuseKnownAddress searches this same list, so a second registration with the address is
  // refused from now on.
  call.shop.members.push(member);
  return openSession(call, member);
}

/** Links that forms name and that are no calls of their own. */
const links: Partial<Record<string, (call: Call) => unknown>> = { 'users/registration': register };

/**
 * The link "users/registration" leads to register; a link without an entry in the table is refused
 * with notFound. A new kind of form needs only a new entry there.
 */
function submitForm(call: Call) {
  const link = call.path.submitLink ?? call.path.serverLink ?? '';
  const answer = links[link];
  if (!answer) throw notFound(`Form link ${link}`);
  return answer(call);
}

export const formCalls: Calls = {
  formsFormIdAPI: (call) => formRecord(call, call.path.formId ?? ''),
  formStepIdValidationAPI: validateStep,
  formStepIdValidateAndPrepareNextStepAPI: submitForm,
  formStepIdValidateAndPrepareNextStepPatchAPI: submitForm,
  formStepIdValidateAndPrepareNextStepPutAPI: submitForm,
  // Returns nothing when the address is free and throws when it is taken.
  pointroveAccountValidateAPI: (call) => refuseKnownAddress(call, call.body.uid),
  // Who upgrades has an account already.
  pointroveAccountValidateForceUpgradeAPI: () => ({}),
  getFieldOption: (call) => ({ fieldOptions: fieldOptions(call, call.path.Field ?? '') }),
  getFieldOptionByParentValue: ({ path, ...call }) => ({
    fieldOptions: fieldOptions({ path, ...call }, path.fieldName ?? '', path.parentValue),
  }),
  getFieldOptionEnquirySubject: (call) => ({ fieldOptions: fieldOptions(call, 'ENQUIRY_SUBJECT') }),
  getCaptcha: () => ({ token: randomUUID(), image: '/medias/icons/captcha.svg' }),
  // Only the message is required; the enquiry itself is not kept here.
  submitContactUsFormAPI(call) {
    if (!call.body.message) throw new Refusal('E150003', 'An enquiry needs a message');
    return {};
  },
};
