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
  [false, activation, 'details', { page: 'SignUp', step: 2 }],
  [true, activation, 'card', { page: CARD_PAGE, step: 2 }],
  [true, activation, 'details', { page: 'SignUp', step: 3 }],
  [true, purchase, 'holder', { page: 'SignUp', step: 2 }],
  [true, purchase, 'unknown', undefined],
  [true, purchase, undefined, undefined],
])('a correct code opens the next page (case %#)', (isCombined, form, named, next) => {
  jest.spyOn(BuConfigFlags, 'isCombinSigninFlow').mockReturnValue(isCombined);
  expect(pageAfterCode(form, 1, named)).toEqual(next);
});

test('of a combined form only the last visible step is sent', () => {
  expect([skippedStep(purchase, 2), skippedStep(purchase, 3), skippedStep(activation, 3)]).toEqual([3, 2, undefined]);
});
