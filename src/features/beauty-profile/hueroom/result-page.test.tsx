import { screenProps } from '@test/screen-props';
import { testShop } from '@test/shop';
import { act, renderAsync } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import GlowscanBeautyProfileHueroomPage from '../screens/GlowscanBeautyProfileHueroomPage';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

test('the result of a guest who signs in is reloaded as the member’s', async () => {
  const { store, settled } = await testShop.enter();
  await testShop.failing({ match: '*/seasonalColor*', body: { status: { code: 1000 }, data: null } });
  await renderAsync(
    <Provider store={store}>
      <GlowscanBeautyProfileHueroomPage
        {...screenProps('GlowscanBeautyProfileHueroomPage', { analysisId: 'analysis-1' })}
      />
    </Provider>,
  );
  await act(settled);
  expect(await testShop.seen('/seasonalColor')).toHaveLength(1);
  await act(() => testShop.signIn());
  await act(settled);
  expect(await testShop.seen('/seasonalColor')).toHaveLength(2);
}, 30_000);
