import { recordingStore } from '@test/recording-store';
import { screenProps } from '@test/screen-props';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { BuildConfig } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import { SPLASH_FAIL_PAGE_TYPE_NO_NETWORK } from '@/navigation/fail-page-types';
import { fetchMemberCard, SplashFailPage } from './fail-page/SplashFailPage';
import { SplashPage } from './SplashPage';

jest.mock('./use-start-run', () => ({ useStartRun: () => ({ steps: [], start: jest.fn(), isLeaving: () => false }) }));

const tomorrow = Date.now() + 86_400_000;
const pages = {
  'the splash page': [<SplashPage key="" {...screenProps('SplashPage')} />, 'member card'],
  'the page without a connection': [<SplashFailPage key="" pageType={SPLASH_FAIL_PAGE_TYPE_NO_NETWORK} />, '#77'],
} as const;

describe.each(Object.entries(pages))('%s', (_, [page, card]) => {
  test.each([
    ['shows the card of a member who stays signed in', true, 1, 1],
    ['shows it during the visit in which they signed in', false, tomorrow, 1],
    ['shows nobody the card of a member who did not ask to stay', false, 1, 0],
  ])('%s', async (_case, rememberMe, signedInAt, count) => {
    jest.spyOn(BuildConfig, 'isTraced').mockReturnValue(false);
    await I18n.setI18nConfig('en_SG-SG');
    await fetchMemberCard();
    const loyaltyInformation = { memberNumber: '77', cardNumber: '123' };
    const store = recordingStore({
      store: { region: 'tvysg' },
      user: {
        user: { tvysg: { access_token: 'secret', rememberMe, signedInAt } },
        userProfile: { tvysg: { userGroups: [{ uid: 'member' }], loyaltyInformation } },
      } as never,
    });
    render(<Provider store={store}>{page}</Provider>);
    await act(async () => undefined);
    expect(screen.queryAllByText(card)).toHaveLength(count);
  });
});
