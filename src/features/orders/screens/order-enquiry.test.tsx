import { recordingStore } from '@test/recording-store';
import { screenProps } from '@test/screen-props';
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { I18n } from '@/config/language/i18n';
import OrderHistoryEnquiryPage from './OrderHistoryEnquiryPage';

const entries = ['A', 'B'].map((code) => ({ product: { code, name: `Soap ${code}` } }));

test.each([
  ['an order is about all of its products', undefined, 2],
  ['a product is about that one', 'B', 1],
])('an enquiry that was begun at %s', async (_, preselectedProductCode, expected) => {
  I18n.setI18nConfig('en-TH');
  const order = { orderCode: '1', orderDetailsData: { code: '1', entries } };
  render(
    <Provider store={recordingStore({ store: { region: 'tvyth' } })}>
      <OrderHistoryEnquiryPage {...screenProps('OrderHistoryEnquiryPage', { ...order, preselectedProductCode })} />
    </Provider>,
  );
  await screen.findByText('Soap B');
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(expected);
});
