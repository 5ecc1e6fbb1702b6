import { inMarket } from '@test/in-market';
import { screenProps } from '@test/screen-props';
import { renderAsync, screen } from '@testing-library/react-native';
import { I18n } from '@/config/language/i18n';
import BMRResult from './BMRResult';

const body = { height: 165, weight: 55, age: 26, isFemale: true };

test.each([
  ['en-HK', 'Light exercise', '(1–3 days a week)'],
  ['zh_HK-HK', '輕量運動', '（每星期1至3日）'],
])('the days of an activity have a line of their own in %s', async (language, name, days) => {
  inMarket('tvyhk', { language });
  await I18n.setI18nConfig(language);
  await renderAsync(<BMRResult {...screenProps('my_account_bmibmr_bmrresult', body)} />);
  screen.getByText(name);
  screen.getByText(days);
});
