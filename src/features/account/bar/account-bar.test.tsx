import { recordingStore } from '@test/recording-store';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { NavigationService } from '@/navigation/navigation-service';
import { MemberType } from '@/session/member-session';
import { AccountBarModule } from './AccountBarModule';

const region = 'tvysg';
afterEach(() => jest.restoreAllMocks());

test.each([
  ['leads a guest to the registration', null, ['JoinNowPresent']],
  ['leads nowhere for a member, even before the profile has arrived', { access_token: 'token' }, []],
])('the greeting %s', (_, token, opened) => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  render(
    <Provider store={recordingStore({ store: { region }, user: { user: { [region]: token } } })}>
      <AccountBarModule memberType={MemberType.guest} />
    </Provider>,
  );
  fireEvent.press(screen.getByTestId('topSignUp'));
  expect(navigate.mock.calls.map(([route]) => route)).toEqual(opened);
});
