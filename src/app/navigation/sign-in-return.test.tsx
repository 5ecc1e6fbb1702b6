import { recordingStore } from '@test/recording-store';
import { act, render, waitFor } from '@testing-library/react-native';
import { UIManager } from 'react-native';
import { features } from '@/features';
import { finishLoginRegisterFlowHandle } from '@/features/login/chain/finish-step';
import { registerFeatures } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';
import type { RouteName } from '@/navigation/routes';
import { askToSignIn } from '@/navigation/sign-in';
import { RootStack } from './RootStack';

jest.mock('../main/Main', () => ({ Main: () => null }));
jest.mock('../start-up/SplashPage', () => ({ SplashPage: () => null }));
jest.mock('../start-up/fail-page/SplashFailPage', () => ({ SplashFailPage: () => null }));
jest.mock('./incoming-links', () => ({ followIncomingLinks: () => () => undefined }));

const page = async () => ({ default: () => null });
const openPages = () => NavigationService.navigationRef.current?.getRootState()?.routes ?? [];
const names = () => openPages().map(({ name }) => name);
const step = (take: () => void) =>
  act(async () => {
    take();
    await new Promise((resolve) => setTimeout(resolve, 20));
  });

/** With empty pages. */
const allFeatures = features.map(({ links: _links, routes = {}, ...feature }) => ({
  ...feature,
  routes: Object.fromEntries(Object.keys(routes).map((name) => [name, page])),
}));

test.each<[string, RouteName[]]>([
  ['a sign-in', ['Registers', 'Login']],
  ['the form that somebody else has to complete first', ['Login_HK', 'QX2_ESHOPPER_FLAG_N']],
  ["somebody else's new password", ['ForgetPasswordPage', 'ForgetPasswordStepFormPageHK']],
])('a guest who signs in on a page that a message has led to over %s returns to that page', async (_, left) => {
  jest.spyOn(UIManager, 'getViewManagerConfig').mockReturnValue({ Commands: {} });
  recordingStore({ store: { region: 'tvyhk' } });
  registerFeatures(allFeatures);
  render(<RootStack />);
  await step(() => NavigationService.reset({ index: 0, routes: [{ name: 'Main' }] }));
  for (const name of left) await step(() => NavigationService.pushNamed(name));
  await step(() => NavigationService.navigate('GeneralProductListPage', { fullQuery: 'cream' }));
  await step(() => NavigationService.navigate('ProductDetailPage', { productCode: 'BP_7', variantCode: '7' }));
  const product = openPages().at(-1);

  const pressAgain = jest.fn();
  await step(() => askToSignIn(pressAgain, { screenName: 'ProductDetailPage' }));
  expect(names()).toEqual(['Main', 'GeneralProductListPage', 'ProductDetailPage', 'Registers']);
  await step(() => NavigationService.navigate('Login'));
  await step(() => finishLoginRegisterFlowHandle('ProductDetailPage'));
  expect(names()).toEqual(['Main', 'GeneralProductListPage', 'ProductDetailPage']);
  expect(openPages().at(-1)).toEqual(product);
  await waitFor(() => expect(pressAgain).toHaveBeenCalledTimes(1));
});
