import { recordingStore } from '@test/recording-store';
import { screenProps } from '@test/screen-props';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { I18n } from '@/config/language/i18n';
import { ActionTypes as FormActionTypes } from '@/store/form/actions';
import OrderHistoryEnquiryFormPage from './OrderHistoryEnquiryFormPage';
import OrderHistoryEnquiryPage from './OrderHistoryEnquiryPage';

const entries = ['A', 'B'].map((code) => ({ product: { code, name: `Soap ${code}` } }));

beforeAll(() => I18n.setI18nConfig('en-TH'));

test('an enquiry that was begun at one product starts with all of the order', async () => {
  const begun = { orderCode: '1', orderDetailsData: { code: '1', entries }, preselectedProductCode: 'B' };
  render(
    <Provider store={recordingStore({ store: { region: 'tvyth' } })}>
      <OrderHistoryEnquiryPage {...screenProps('OrderHistoryEnquiryPage', begun)} />
    </Provider>,
  );
  await screen.findByText('Soap B');
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
});

test("an enquiry's step and its form are sent by the method of the form", async () => {
  const store = recordingStore({ store: { region: 'tvyth' } });
  const props = screenProps('OrderHistoryEnquiryFormPage', {
    orderCode: '1',
    orderDetailsData: { code: '1', entries },
  });
  render(
    <Provider store={store}>
      <OrderHistoryEnquiryFormPage {...props} />
    </Provider>,
  );
  await act(async () => {});
  const fields = [{ name: 'message', type: 'TEXT', dtoFields: ['message'], defaultValue: 'Where is it?' }];
  const data = { steps: [{ id: 'only', submit: 'step', fields }], submit: 'form', requestMethod: 'PUT' };
  await act(async () => store.last(FormActionTypes.POST_FORM_FIELD_BY_FORM_ID).onSuccess({ status: 200, data }));
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Send enquiry' })));
  for (const formStepLink of ['step', 'form']) {
    const sent = store.last(FormActionTypes.POST_FORM_STEP_ID_VALIDATE_AND_PREPARE_NEXT_STEP);
    expect(sent).toMatchObject({ formStepLink, requestMethod: 'PUT' });
    await act(async () => sent.formValidateSuccess({ data: {} }));
  }
});
