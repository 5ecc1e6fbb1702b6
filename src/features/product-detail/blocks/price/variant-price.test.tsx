import { fakeStore } from '@test/fake-store';
import { render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Provider } from 'react-redux';
import type { ProductWsDTO } from '@/records/product';
import { VariantPrice } from './VariantPrice';

test('a phone says the price of another size, but no price that changes by itself', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const store = fakeStore() as never;
  const priced = (code: string, formattedValue: string) => (
    <Provider store={store}>
      <VariantPrice variant={{ code, price: { formattedValue } } as ProductWsDTO} />
    </Provider>
  );
  const { rerender } = render(priced('50ml', 'HK$137.90'));
  rerender(priced('50ml', 'HK$150.00'));
  rerender(priced('100ml', 'HK$213.90'));
  expect(announce.mock.calls).toEqual([['HK$213.90']]);
});
