import { testShop } from '@test/shop';
import { Dialogs } from '@/alerts/dialogs';
import { AppConfigActions } from '@/store/app-config/actions';
import { captchaPhrase } from '../../../../backend/forms/captcha';
import { fieldsOf } from '../rules/fields';
import { FormModel } from './form-model';
import { shownError } from './form-state';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

const dialog = jest.spyOn(Dialogs, 'showApiError').mockImplementation(() => {});
beforeEach(() => dialog.mockClear());

const address = 'mobileAccountCreateDeliveryAddressForm';
const person = {
  firstName: 'Lin',
  lastName: 'Ho',
  email: 'lin@example.com',
  password: 'Shopping2',
  confirmPassword: 'Shopping2',
};

async function open(formId: string, defaultValues?: object, market = 'tvyph') {
  const app = await testShop.enter({ market, member: formId === address });
  app.store.dispatch(AppConfigActions.getAppMsgList());
  await app.settled();
  const form = new FormModel({ formId, defaultValues, isDynamicFieldOptions: true });
  await form.load();
  await form.store.lists.settled();
  const indexOf = (name: string) => fieldsOf(form.definition, form.nowStep).findIndex((field) => field.name === name);
  return {
    app,
    form,
    enter: (name: string, value: string) => form.enter(form.nowStep, indexOf(name), value),
    errorAt: (name: string) => shownError(form.store.state, form.nowStep, indexOf(name)),
    options: (name: string) => form.field(name)?.optionList?.map(({ label }) => label),
    reload: (name: string) => form.store.lists.reload(form.nowStep, indexOf(name)),
  };
}

test('a newer record replaces what the shopper has not changed', async () => {
  const { form, enter } = await open(address, { firstName: 'Mei', lastName: 'Lam', postalCode: '1000' });
  enter('firstName', 'May');
  form.options.loadLatest = async () => ({ firstName: 'Mia', lastName: 'Ho' });
  await form.catchUp();
  const names = ['firstName', 'lastName', 'postalCode', 'mobileNumberCountryCode'];
  // The last one is the form's own default.
  expect(names.map((name) => form.value(name))).toEqual(['May', 'Ho', '', '63']);
});

describe('cascading lists', () => {
  const saved = { province: 'Metro Manila', city: 'Makati', barangay: 'Poblacion' };
  const places = (form: FormModel) => Object.keys(saved).map((name) => form.value(name));

  test('a saved address keeps its selected places and loads their lists; another province clears all levels below it', async () => {
    const { form, enter, options } = await open(address, saved);
    expect(places(form)).toEqual(Object.values(saved));
    expect(options('barangay')).toContain('Bel-Air');
    enter('province', 'PH-CEBU');
    expect(form.value('barangay')).toBe('');
    await form.store.lists.settled();
    expect(places(form)).toEqual(['PH-CEBU', '', '']);
    expect([options('city'), options('barangay')]).toEqual([['Cebu City'], []]);
  });

  test('the late list of an earlier selection is ignored', async () => {
    const { app, form, enter, options } = await open(address);
    const letThrough = testShop.holdBack('PH-CEBU');
    enter('province', 'PH-CEBU');
    enter('province', 'PH-DAVAODELSUR');
    while (!options('city')?.length) await new Promise((resolve) => setTimeout(resolve));
    letThrough();
    await Promise.all([app.settled(), form.store.lists.settled()]);
    expect(options('city')).toEqual(['Davao City']);
  });

  test('a failed list keeps no city of the old province, and can be reloaded', async () => {
    const { form, enter, options, reload } = await open(address, saved);
    await testShop.failing({ match: 'GET *CITY/parents/*', status: 400, times: 1 });
    enter('province', 'PH-CEBU');
    expect(await form.submit()).toEqual({ status: 'stopped' });
    expect([form.value('city'), options('city')]).toEqual(['', []]);
    reload('city');
    await form.store.lists.settled();
    expect(options('city')).toEqual(['Cebu City']);
  });
});

test.each([
  ['tvyhk', '61234567', ''],
  ['tvytw', '912345678', ''],
  ['tvysg', '81234567', '238801'],
  ['tvymy', '123456789', '55100'],
  ['tvyth', '812345678', '10330'],
  ['tvyph', '9171234567', ''],
  ['tvyid', '8123456789', ''],
  ['tvyvn', '912345678', ''],
])(
  'an address in %s is selected level by level and saved in the address book',
  async (market, mobileNumber, postalCode) => {
    const { form, enter } = await open(
      address,
      { ...person, mobileNumber, postalCode, addressLine1: '1 High Street' },
      market,
    );
    for (const { name = '', type } of fieldsOf(form.definition, 0)) {
      if (type === 'SELECT') enter(name, form.field(name)?.optionList?.[0]?.id ?? '');
      await form.store.lists.settled();
    }
    // Taiwan writes the city first and the street last.
    const streetLine = market === 'tvytw' ? 'displayAddress4' : 'displayAddress1';
    expect(await form.submit()).toMatchObject({ status: 'done', reply: { [streetLine]: '1 High Street' } });
  },
);

test('a cleared field does not return to its prefilled value', async () => {
  const { form, enter, errorAt } = await open('sampleForm', person);
  enter('firstName', '');
  expect(await form.submit()).toEqual({ status: 'stopped' });
  expect(errorAt('firstName')).toBe('Please enter your first name.');
});

test('an error stays at its field until the value changes, and two presses submit once', async () => {
  const { app, form, enter, errorAt } = await open('sampleForm', { ...person, email: 'mei@example.com' });
  const results = await Promise.all([form.submit(), form.submit()]);
  expect(results.map(({ status }) => status)).toEqual(['refused', 'stopped']);
  expect(await testShop.seen('/validate')).toHaveLength(1);
  expect(errorAt('email')).toMatch(/already/);
  expect([dialog.mock.calls, app.store.getState().appUi.loading]).toEqual([[], false]);
  enter('email', person.email);
  expect(errorAt('email')).toBeUndefined();
});

test('an error without a field is shown in a dialog, and a retry works', async () => {
  const { form } = await open('sampleForm', person);
  await testShop.failing({ match: 'POST */validate', status: 400, times: 1 });
  expect((await form.submit()).status).toBe('refused');
  expect(dialog).toHaveBeenCalledTimes(1);
  expect((await form.submit()).status).toBe('next');
});

test('a form of several steps, with a captcha and a one-time code', async () => {
  const address = { province: 'Cebu', city: 'Cebu City', barangay: 'Lahug', addressLine1: '1 High Street' };
  const { form, enter, errorAt } = await open('sampleForm', { ...person, ...address, promotions: ['SMS'] });
  await form.submit();
  const { token } = await testShop.look('/tvyph/captcha');
  enter('captcha', `${token}|wrong`);
  expect((await form.submit()).status).toBe('stopped');
  enter('terms', 'true');
  expect((await form.submit()).status).toBe('refused');
  expect(errorAt('captcha')).toMatch(/picture/);
  enter('captcha', `${token}|${captchaPhrase(token)}`);
  await form.submit();
  enter('mobileNumber', '9171234567');
  await form.submit();
  expect(form.value('target')).toBe('9171234567');

  const [letter] = await testShop.look('/../../__control/outbox');
  enter('passphrase', letter.code);
  // The whole form is refused because of a field in its first step: the shopper is taken back to it.
  await testShop.failing({ match: 'PUT */submit', status: 400, body: { errors: [{ subject: 'email' }] }, times: 1 });
  await form.submit();
  expect([form.nowStep, Boolean(errorAt('email'))]).toEqual([0, true]);

  form.goToStep(3);
  expect(await form.submit()).toMatchObject({
    status: 'done',
    reply: {
      received: { source: 'APP', barangay: 'PH-CEBU-CEBUCITY-LAHUG', subject: 'DELIVERY', promotions: ['SMS'] },
    },
  });
});

test('a definition without steps is treated as a failure', async () => {
  await testShop.enter();
  await testShop.failing({ match: 'GET */forms/*', body: { steps: [] } });
  const [onFormInitSuccess, onFormInitFailure] = [jest.fn(), jest.fn()];
  const form = new FormModel({ formId: 'sampleForm', onFormInitSuccess, onFormInitFailure });
  await form.load();
  expect([form.store.state.status, onFormInitSuccess.mock.calls.length, onFormInitFailure.mock.calls.length]).toEqual([
    'failed',
    0,
    1,
  ]);
});
