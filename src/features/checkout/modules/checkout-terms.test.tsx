import { recordingStore } from '@test/recording-store';
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { I18n } from '@/config/language/i18n';
import { markets } from '@/config/markets';
import { CheckoutTncModule } from './CheckoutTncModule';

test('only in Hong Kong do shoppers confirm their age with an order', async () => {
  await I18n.setI18nConfig('en_HK-HK');
  const confirming = Object.keys(markets).filter((market) => {
    const store = recordingStore({ store: { region: `tvy${market}` } });
    render(
      <Provider store={store}>
        <CheckoutTncModule />
      </Provider>,
    );
    expect(screen.getByText(/Terms/)).toBeOnTheScreen();
    return screen.queryByText(/you are 18 or older/);
  });
  expect(confirming).toEqual(['hk']);
});
