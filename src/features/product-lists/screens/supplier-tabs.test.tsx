import { fireEvent, render, screen } from '@testing-library/react-native';
import { SupplierTabs } from './SupplierTabs';

jest.mock('../list/ProductList', () => {
  const { Text } = require('react-native');
  return { ProductList: ({ fullQuery }: { fullQuery?: string }) => <Text>list of {fullQuery}</Text> };
});

test("a tab's list is mounted when it is first shown, and stays mounted behind the next one", () => {
  const shop = { url: '/shop?q=:new:supplier:S', childList: [{ linkName: 'Tools', url: '/shop?q=::category:tools' }] };
  render(<SupplierTabs shop={shop} list={{}} />);
  const lists = (includeHiddenElements: boolean) => screen.getAllByText(/^list of/, { includeHiddenElements });
  expect(lists(true)).toHaveLength(1);
  expect(screen.getByText('list of :new:supplier:S')).toBeTruthy();

  fireEvent.press(screen.getByRole('tab', { name: 'Tools' }));
  expect(screen.getByText('list of ::category:tools')).toBeTruthy();
  expect([lists(false).length, lists(true).length]).toEqual([1, 2]);
});
