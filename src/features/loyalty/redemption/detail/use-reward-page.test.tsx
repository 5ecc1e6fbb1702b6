import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { testShop } from '@test/shop';
import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import type { ScreenProps } from '@/navigation/routes';
import { useRewardPage } from './use-reward-page';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

const Stack = createNativeStackNavigator();
/** The open pages, in order. */
let pages: Record<string, ReturnType<typeof useRewardPage>>;
function Page(props: ScreenProps<'RedemptionCentreDetail'>) {
  pages[props.route.params.productCode] = useRewardPage(props);
  return null;
}

test('the reload after a redemption neither disturbs the next product nor complains about it', async () => {
  pages = {};
  const { store } = await testShop.enter({ member: true });
  const complain = jest.spyOn(Toast, 'show').mockImplementation();
  const dialog = jest.spyOn(Dialogs, 'showLocalWithTitle').mockImplementation();
  const shop = createNavigationContainerRef();
  const first = { productCode: 'BP_403100' };
  render(
    <Provider store={store}>
      <NavigationContainer ref={shop}>
        <Stack.Navigator>
          <Stack.Screen name="RedemptionCentreDetail" component={Page as never} initialParams={first} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const isReady = (code: string) => waitFor(() => expect(pages[code]?.shown).toBeTruthy(), { timeout: 5000 });
  await isReady('BP_403100');
  const before = pages.BP_403100?.shown;

  pages.BP_403100?.button.press();
  const letThrough = testShop.holdBack('/products/BP_403100');
  dialog.mock.lastCall?.[2]?.onRightBtnPress?.();
  await waitFor(() => expect(dialog).toHaveBeenCalledTimes(2), { timeout: 5000 });
  await testShop.whenHeld();
  await act(async () => shop.dispatch(StackActions.push('RedemptionCentreDetail', { productCode: 'BP_404120' })));
  letThrough();
  await isReady('BP_404120');
  expect(complain).not.toHaveBeenCalled();

  await act(async () => shop.goBack());
  await waitFor(() => expect(pages.BP_403100?.shown).not.toBe(before), { timeout: 5000 });
});
