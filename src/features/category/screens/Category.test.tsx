import { recordingStore } from '@test/recording-store';
import { screenProps } from '@test/screen-props';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { LoginActions } from '@/store/login/actions';
import Category from './Category';

const mockOnFocus = jest.fn();
jest.mock('@/ui/layout/use-on-focus', () => ({ useOnFocus: (run: () => void) => mockOnFocus(run) }));
jest.mock('../tab/CategoryPage', () => ({ CategoryPage: () => null }));
jest.mock('../LightStatusBar', () => ({ LightStatusBar: () => null }));

test('the brands that a shopper buys most are loaded again for whoever has signed in meanwhile', () => {
  const store = recordingStore({ store: { region: 'tvyhk' } });
  render(
    <Provider store={store}>
      <Category {...screenProps('Category')} />
    </Provider>,
  );
  const baseSiteId = 'tvyhk';
  const askedFor = () => {
    act(() => {
      for (const [run] of mockOnFocus.mock.calls) run();
    });
    return store.requests('GET_CATEGORY_MOST_PURCHASED_BRAND').map(({ param }) => param.memberNumber);
  };
  expect(askedFor()).toEqual([undefined]);
  act(() => {
    store.dispatch(LoginActions.postRefreshTokenSuccess({ baseSiteId, access_token: 'x' }));
    store.dispatch(LoginActions.setUserProfile({ baseSiteId, loyaltyInformation: { memberNumber: '7' } }));
  });
  expect(askedFor()).toEqual([undefined, '7']);
  expect(askedFor()).toEqual([undefined, '7']);
});
