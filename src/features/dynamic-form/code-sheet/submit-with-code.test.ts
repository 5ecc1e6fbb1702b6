import { testShop } from '@test/shop';
import { Dialogs } from '@/alerts/dialogs';
import { FormModel } from '../model/form-model';
import { submitWithCode } from './submit-with-code';

jest.mock('@/basics/retry-delays', () => ({ retryDelays: [0, 1, 1, 1, 1] }));

const dialog = jest.spyOn(Dialogs, 'showApiError').mockImplementation(() => {});
beforeEach(() => dialog.mockClear());

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

test.each([
  ['refused code stays in its sheet', { match: 'POST *validate*', status: 400 }, 1],
  ['refused form returns to its fields', { match: '*/submit', status: 400 }, 0],
  ['lost answer leaves the sheet open', { match: '*/submit', drop: true }, 1],
])('a %s', async (_, fault, step) => {
  await testShop.enter({ market: 'tvysg', member: true });
  const form = new FormModel({ formId: 'mobileUpdateMobileNumberForm' });
  await form.load();
  form.setValues({ mobileNumber: '81234567' });
  expect((await submitWithCode(form)).status).toBe('next');

  const [letter] = await testShop.look('/../../__control/outbox');
  form.setValues({ passphrase: letter.code });
  await testShop.failing(fault);
  expect((await submitWithCode(form)).status).toBe('refused');
  expect([form.nowStep, dialog.mock.calls.length]).toEqual([step, 1]);
});

test('a next step that the form does not hold changes nothing, and the form is not sent without its code', async () => {
  await testShop.enter({ market: 'tvysg', member: true });
  const form = new FormModel({ formId: 'mobileUpdateMobileNumberForm' });
  await form.load();
  form.setValues({ mobileNumber: '81234567' });
  const body = { nextFormStepId: 'elsewhere', otpTokenResponse: { token: 'T', target: '81234567' } };
  await testShop.failing({ match: 'POST *validate*', status: 200, body, times: 1 });
  expect((await submitWithCode(form)).status).toBe('stopped');
  expect(await testShop.seen('/submit')).toEqual([]);
  expect([form.nowStep, form.store.state.otp, dialog.mock.calls]).toEqual([0, undefined, []]);
  expect((await submitWithCode(form)).status).toBe('next');
});
