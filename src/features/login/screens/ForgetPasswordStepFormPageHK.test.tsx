import { screenProps } from '@test/screen-props';
import { testShop } from '@test/shop';
import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { I18n } from '@/config/language/i18n';
import { CASE_FOUR_RESET_PASSWORD_BY_PHONE_NUMBER } from '../recovery/cases';
import ForgetPasswordStepFormPageHK from './ForgetPasswordStepFormPageHK';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());
// The page waits for several requests, which takes longer than the usual second on a busy machine.
configure({ asyncUtilTimeout: 10_000 });

test('a second code reaches a number from outside Hong Kong too', async () => {
  const { store, settled } = await testShop.enter();
  await I18n.setI18nConfig('en_HK-HK');
  const page = screenProps('ForgetPasswordStepFormPageHK', {
    actionCase: CASE_FOUR_RESET_PASSWORD_BY_PHONE_NUMBER,
    formId: 'forgetPwdBySMSForm_m',
    fillInData: { mobile: '922345678', mobileNumberCountryCode: '886' },
  });
  render(
    <Provider store={store}>
      <ForgetPasswordStepFormPageHK {...page} />
    </Provider>,
  );
  await waitFor(() => expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled());
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await screen.findByRole('timer');
  const now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now + 62_000);
  fireEvent.press(await screen.findByRole('button', { name: 'Resend code' }));
  await screen.findByRole('timer');
  await act(settled);
  expect((await testShop.outbox()).map(({ to }) => to)).toEqual(['922345678', '922345678']);
});
