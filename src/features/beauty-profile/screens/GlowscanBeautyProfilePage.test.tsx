/*
 * Renders the profile page against a test shop in which chosen requests fail, and checks what is
 * still on screen. `open` is the shared way in: it enters as a member, sets the language, installs
 * the faults, renders the page and waits for its first sections. The shop is started once for all
 * tests, while each test enters an app of its own and waits for that app's requests at the end.
 */
import { screenProps } from '@test/screen-props';
import { testShop } from '@test/shop';
import { act, configure, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { LoginActions } from '@/store/login/actions';
import type { Fault } from '../../../../backend/bench';
import GlowscanBeautyProfilePage from './GlowscanBeautyProfilePage';

let stop: () => void;
/**
 * Assigned by `open` and called after each test, so a new test has to go through `open` as well.
 */
let settled: () => Promise<void>;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());
afterEach(async () => {
  // Puts back the spies on navigation and on the reduced-motion setting, which would otherwise
  // reach into the next test.
  jest.restoreAllMocks();
  // The cards' requests must not outlive the test.
  await settled();
});
jest.setTimeout(30_000);
// The page waits for several requests, which takes longer than the usual second on a busy machine.
configure({ asyncUtilTimeout: 10_000 });

/** A member with every result opens her profile while some requests fail. */
async function open(...faults: Fault[]) {
  const app = await testShop.enter({ member: true });
  settled = app.settled;
  // The tests look for some names in plain English, such as 'Best match', so the language must be
  // set before the render.
  await I18n.setI18nConfig('en_HK-HK');
  // The start of the app asks for it.
  app.store.dispatch(LoginActions.getUserHashedId({}));
  // The faults have to be in place before the render, since mounting the page sends the requests
  // that they should hit.
  await testShop.failing(...faults);
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(true);
  render(
    <Provider store={app.store}>
      <GlowscanBeautyProfilePage {...screenProps('GlowscanBeautyProfilePage')} />
    </Provider>,
  );
  // Once a section is there the placeholder is gone, so tests can query the summary at once with
  // `getBy`.
  await screen.findByTestId('beautyProfile-steps');
  return app.store;
}

test('a failed product search does not affect the profile, and is repeated by the foundation card', async () => {
  // With `times: 1` only the first matching request is dropped. The radio button can appear only
  // because a later one is answered.
  await open({ match: '*/baseProduct*', drop: true, times: 1 });
  expect(screen.getByRole('button', { name: /: 65$/ })).toBeEnabled();
  expect(await screen.findByRole('radio', { name: 'Best match' })).toBeOnTheScreen();
});

test('pulling to refresh loads the cards that had failed', async () => {
  await open({ match: '*/beautyProfile/tvyhk/products*', drop: true, times: 1 });
  // Waiting for the purchased card first gives the next check its meaning: products have been
  // shown by then, and the favourites are still absent.
  await screen.findByTestId('purchased-card');
  expect(screen.queryByTestId('favourites-card')).toBeNull();
  // Side-scrolling rows are scroll views too, so the page is picked out by its refresh control.
  // Its handler is called directly in place of a pull.
  const page = screen.UNSAFE_getAllByType(ScrollView).find(({ props }) => props.refreshControl);
  act(() => page?.props.refreshControl.props.onRefresh());
  expect(await screen.findByTestId('favourites-card')).toBeOnTheScreen();
});

test('without the summary its entries show no results', async () => {
  await open({ match: '*/page/tagging*', drop: true });
  // An entry without a result has a name that ends in ': - -'.
  const entries = screen.getAllByRole('button', { name: /: - -$/ });
  expect(entries).toHaveLength(4);
  for (const entry of entries) expect(entry).toBeDisabled();
});

test('the score opens the latest result even if the history did not load', async () => {
  // The mock keeps the result page from opening, so the test sees just the route and what was put
  // in the store for it.
  const push = jest.spyOn(NavigationService, 'push').mockImplementation();
  const store = await open({ match: '*/glowscan/history*', drop: true });
  fireEvent.press(screen.getByRole('button', { name: /: 65$/ }));
  expect(push).toHaveBeenCalledWith('GlowscanResultPage', { fromBeautyProfile: true });
  expect(store.getState().glowscan.skinAnalystData).toMatchObject({ overallScore: 65 });
});

test('another try that fails earlier keeps what had loaded', async () => {
  await open({ match: '*/glowscan/history*', status: 500 });
  // The first try had the summary but no history. The second loses the summary, yet the score of
  // 65 from the first must still be there.
  await testShop.failing({ match: '*/page/tagging*', drop: true });
  fireEvent.press(screen.getByRole('button', { name: I18n.translate('shell_loadFailed_button_retry') }));
  await screen.findByTestId('beautyProfile-steps');
  expect(screen.getByRole('button', { name: /: 65$/ })).toBeEnabled();
});
