import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { skippedStep } from '../sign-up/details';
import { firstPageOf, pageAfterCode } from './next-page';
import { CARD_PAGE } from './pages';

const formOf = (id: string, ...steps: string[]) => ({ id, steps: steps.map((step) => ({ id: step })) });
const purchase = formOf('mobilePurchaseMemberCardForm', 'mobile', 'otp', 'holder', 'newcomer');
const activation = formOf('mobileExtendedActivateMemberCardForm', 'mobile', 'otp', 'card', 'details');

afterEach(() => jest.restoreAllMocks());

test.each([
  ['step13', 'SignUp'],
  ['step2', 'VerifyMobile'],
  ['mobileStep3', 'VerifyMobile'],
])('a form that starts with %s opens on %s', (step, page) => {
  expect(firstPageOf(formOf('form', step))).toBe(page);
});

test.each([
  [false, activation, { nextFormStepId: 'details' }, { page: 'SignUp', step: 2 }],
  [true, activation, { nextFormStepId: 'card' }, { page: CARD_PAGE, step: 2 }],
  [true, activation, { nextFormStepId: 'details' }, { page: 'SignUp', step: 3 }],
  [true, purchase, { nextFormStepId: 'holder' }, { page: 'SignUp', step: 2 }],
  [true, purchase, { nextFormStepId: 'unknown' }, undefined],
  [true, purchase, { register: {} }, undefined],
  [true, activation, {}, { page: 'SignUp', step: 2 }],
])('a correct code opens the next page (case %#)', (isCombined, form, reply, next) => {
  jest.spyOn(BuConfigFlags, 'isCombinSigninFlow').mockReturnValue(isCombined);
  expect(pageAfterCode(form, 1, reply)).toEqual(next);
});

test('of a combined form only the last visible step is sent', () => {
  expect([skippedStep(purchase, 2), skippedStep(purchase, 3), skippedStep(activation, 3)]).toEqual([3, 2, undefined]);
});
