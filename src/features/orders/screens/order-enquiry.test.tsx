import { recordingStore } from '@test/recording-store';
import { screenProps } from '@test/screen-props';
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { I18n } from '@/config/language/i18n';
import OrderHistoryEnquiryPage from './OrderHistoryEnquiryPage';

const entries = ['A', 'B'].map((code) => ({ product: { code, name: `Soap ${code}` } }));

test('an enquiry that was begun at one product starts with all of the order', async () => {
  I18n.setI18nConfig('en-TH');
  const begun = { orderCode: '1', orderDetailsData: { code: '1', entries }, preselectedProductCode: 'B' };
  render(
    <Provider store={recordingStore({ store: { region: 'tvyth' } })}>
      <OrderHistoryEnquiryPage {...screenProps('OrderHistoryEnquiryPage', begun)} />
    </Provider>,
  );
  await screen.findByText('Soap B');
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
});
