import { fireEvent, render, screen } from '@testing-library/react-native';
import { NavigationService } from '@/navigation/navigation-service';
import { CategoryFourItemView } from './CategoryFourItemView';

jest.mock('@/config/language/i18n', () => ({ I18n: { translate: (key: string) => key } }));

const brands = (count: number) => Array.from({ length: count }, (_, at) => ({ name: `B${at + 1}`, url: 'https://x' }));
const shown = () => screen.getAllByRole('button', { name: /^B\d/ }).map((brand) => brand.props.accessibilityLabel);

test('"Change" shows the next four brands, and another category starts again', () => {
  const { rerender } = render(<CategoryFourItemView isRowMode brandArray={brands(10)} categoryCode="1" />);
  const pages = [shown()];
  for (const _ of [1, 2, 3]) {
    fireEvent.press(screen.getByText('Change'));
    pages.push(shown());
  }
  expect(pages.map((page) => page.join(' '))).toEqual(['B1 B2 B3 B4', 'B5 B6 B7 B8', 'B9 B10 B1 B2', 'B3 B4 B5 B6']);
  rerender(<CategoryFourItemView isRowMode brandArray={brands(10)} categoryCode="2" />);
  expect(shown()).toEqual(['B1', 'B2', 'B3', 'B4']);
});

test('a brand opens its page, by its name if it has no code', () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  render(<CategoryFourItemView brandArray={[{ name: 'Acme', url: 'https://x' }, { name: 'Without a logo' }]} />);
  fireEvent.press(screen.getByRole('button'));
  expect(navigate).toHaveBeenCalledWith('LandingPage', { code: 'Acme', name: 'Acme', landingPageType: 'Brand' });
});
