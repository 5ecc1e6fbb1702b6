import { inMarket } from '@test/in-market';
import { render, screen } from '@testing-library/react-native';
import { I18n } from '@/config/language/i18n';
import { LastUpdate } from './LastUpdate';

test('the day comes first in Taiwan too', async () => {
  inMarket('tvytw');
  await I18n.setI18nConfig('zh_TW-TW');
  render(<LastUpdate label="Last Update" date="12/25/2024" again="Again" onAgain={jest.fn()} />);
  expect(screen.getByText('Last Update 25/12/2024')).toBeTruthy();
});
