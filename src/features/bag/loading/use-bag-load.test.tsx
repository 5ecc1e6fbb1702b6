import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { recordingStore } from '@test/recording-store';
import { act, render } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { Provider } from 'react-redux';
import type { ScreenProps } from '@/navigation/routes';
import { useBagLoad } from './use-bag-load';

const mockVisit = jest.fn();
jest.mock('./bag-loader', () => ({
  bagKey: () => '',
  BagLoader: class {
    visit = mockVisit;
  },
}));

const Tab = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const Empty = () => null;

function Bag({ navigation, route }: ScreenProps<'Cart'>) {
  useBagLoad(navigation, route.key);
  return null;
}

const Main = () => (
  <Tab.Navigator initialRouteName="Cart">
    <Tab.Screen name="Home" component={Empty} />
    <Tab.Screen name="Cart" component={Bag as never} />
  </Tab.Navigator>
);

test('every way back to the bag counts alike, and choosing its tab is another visit', async () => {
  const pressSystemBack = jest.spyOn(BackHandler, 'addEventListener');
  const shop = createNavigationContainerRef<Record<string, object | undefined>>();
  render(
    <Provider store={recordingStore()}>
      <NavigationContainer ref={shop}>
        <Stack.Navigator>
          <Stack.Screen name="Main" component={Main} />
          <Stack.Screen name="Product" component={Empty} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const go = (move: () => void) => act(async () => move());
  const target = shop.getRootState()?.key;
  const ways = [
    shop.goBack,
    () => pressSystemBack.mock.calls[0]?.[1]({ type: 'hardwareBackPress', timeStamp: 0 }),
    // What a swipe ends with.
    () => shop.dispatch({ ...StackActions.pop(), source: shop.getCurrentRoute()?.key, target }),
  ];
  for (const goBack of ways) {
    await go(() => shop.navigate('Product'));
    await go(goBack);
  }
  expect(mockVisit.mock.calls).toEqual([[false], [true], [true], [true]]);

  await go(() => shop.navigate('Product'));
  await go(() => shop.navigate('Main', { screen: 'Home' }));
  await go(() => shop.navigate('Main', { screen: 'Cart' }));
  expect(mockVisit.mock.calls.slice(4)).toEqual([[false]]);
});
