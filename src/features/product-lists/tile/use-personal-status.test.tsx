/*
 * Mounts tiles against a recording store and checks when they dispatch the request for the
 * member's lists. The steps build on each other: a first load, a failed one, a successful one,
 * then another market.
 */
import { recordingStore } from '@test/recording-store';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { PdpActions } from '@/store/pdp/actions';
import { StoreActions } from '@/store/store/actions';
import { usePersonalStatus } from './use-personal-status';

function Tile() {
  usePersonalStatus({ code: 'BP_1' });
  return null;
}

test("the tiles of each market request the member's wish list there until it is loaded", () => {
  const user = { tvyhk: {}, tvysg: {} };
  const { last, ...store } = recordingStore({ store: { region: 'tvyhk' }, user: { user } });
  // Two tiles mount together, and are unmounted at once so that the next call runs their effects
  // anew.
  const showTiles = () =>
    render(
      <Provider store={store}>
        <Tile />
        <Tile />
      </Provider>,
    ).unmount();
  showTiles();
  const first = last('GET_PERSONALIZED_DATA');
  expect(first).toBeDefined();
  showTiles();
  // `toBe` compares identity: a repeated request would be another object, even with equal content.
  expect(last('GET_PERSONALIZED_DATA')).toBe(first);

  // Products that are added in the meantime are not yet the whole list.
  store.dispatch(PdpActions.setWishlistPersonalized(['1']));
  // The failure ends the first request. The heart set before it must not pass for a loaded list,
  // so the next tiles ask again.
  store.dispatch(PdpActions.getPersonalizedDataFailure());
  showTiles();
  const second = last('GET_PERSONALIZED_DATA');
  expect(second).not.toBe(first);
  store.dispatch(PdpActions.getPersonalizedDataSuccess({ wishlistProductCodeList: ['2'] }));
  showTiles();
  expect(last('GET_PERSONALIZED_DATA')).toBe(second);

  // The member has an entry for this region as well, and the lists loaded for the other one don't
  // count here.
  act(() => void store.dispatch(StoreActions.setRegion('tvysg')));
  showTiles();
  expect(last('GET_PERSONALIZED_DATA')).not.toBe(second);
});
