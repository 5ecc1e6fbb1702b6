import { recordingStore } from '@test/recording-store';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { AppConfigActions } from '@/store/app-config/actions';
import type { AppAction } from '@/store/create-actions';
import { LoginActions } from '@/store/login/actions';
import { StoreActions } from '@/store/store/actions';
import { MemberSession } from './member-session';
import { useShopChanges } from './use-shop-changes';

const onRender = jest.fn();
function shop(): string {
  onRender();
  const { currency } = marketFacts();
  return [currency, I18n.translate('general_cancel'), BuConfigFlags.isEnableCLPE(), MemberSession.isLogin()].join(' ');
}

function Page() {
  useShopChanges();
  return <Text testID="page">{shop()}</Text>;
}

const token = { baseSiteId: 'tvyhk', access_token: 'first' };
const configured = { tvyhk: { CARTS: { IS_CLPE_ENABLED: true } }, baseSiteId: 'tvyhk' };

test('a component shows another market, language, configuration and sign-in at once', async () => {
  const store = recordingStore({ store: { region: 'tvysg', language: 'en-SG' } });
  await I18n.setI18nConfig();
  render(
    <Provider store={store}>
      <Page />
    </Provider>,
  );
  const after = (action: AppAction) => {
    act(() => void store.dispatch(action));
    return screen.getByTestId('page').props.children;
  };
  expect(screen.getByTestId('page')).toHaveTextContent('SGD Cancel false false');
  expect(after(StoreActions.setRegion('tvyhk'))).toBe('HKD Cancel false false');
  expect(after(AppConfigActions.getBuConfigSuccess(configured))).toBe('HKD Cancel true false');
  expect(after(LoginActions.postRefreshTokenSuccess(token))).toBe('HKD Cancel true true');

  // The texts arrive later than the name of their language.
  after(StoreActions.setLanguage('zh_HK-HK'));
  await act(() => I18n.setI18nConfig());
  expect(screen.getByTestId('page')).toHaveTextContent('HKD 取消 true true');

  onRender.mockClear();
  after(LoginActions.postRefreshTokenSuccess({ ...token, access_token: 'renewed' }));
  expect(onRender).not.toHaveBeenCalled();
});
