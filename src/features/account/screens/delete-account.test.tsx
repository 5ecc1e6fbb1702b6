import { NavigationContext } from '@react-navigation/native';
import { recordingStore } from '@test/recording-store';
import { screenProps } from '@test/screen-props';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { AppConfigActions } from '@/store/app-config/actions';
import DeleteAccountStepTwoPage from './DeleteAccountStepTwoPage';

const texts = {
  CB_DESC: 'I give up my points.||',
  TITLE_PAGE_TWO_SUBMIT: 'Delete it',
  TITLE_PAGE_TWO_CANCEL: 'Keep it',
};
const catalogue = (messages: object) =>
  Object.entries(messages).map(([code, message]) => ({ messageCode: `ACCOUNT_DELETE_${code}`, message }));

test.each([
  ['no catalogue', {}],
  ['no text for a checkbox', { ...texts, CB_DESC: '' }],
  ['no text for the button', { ...texts, TITLE_PAGE_TWO_SUBMIT: '' }],
])('with %s no account is deleted until the texts are there', async (_, messages) => {
  const store = recordingStore({
    app: { appMsgList: catalogue(messages) },
    store: { region: 'tvyhk' },
    user: { userProfile: { tvyhk: { name: 'Mei Lam' } } },
  });
  const props = screenProps('DeleteAccountStepTwoPage', undefined);
  render(
    <Provider store={store}>
      <NavigationContext value={props.navigation as never}>
        <DeleteAccountStepTwoPage {...props} />
      </NavigationContext>
    </Provider>,
  );
  const controls = () => [...screen.queryAllByRole('checkbox'), ...screen.queryAllByText('Delete it')];
  expect(controls()).toEqual([]);

  // The static terms are still missing, which prevents nothing.
  fireEvent.press(screen.getByText(/retry/));
  expect(store.last('GET_APP_MSG_LIST')).toBeDefined();
  await act(async () => void store.dispatch(AppConfigActions.getAppMsgListSuccess({ data: catalogue(texts) })));
  await act(async () => store.last('GET_APP_MSG_LIST').payload.onSuccess());
  expect(controls()).toHaveLength(2);
  screen.getByText('Mei Lam');
  fireEvent.press(screen.getByRole('checkbox'));
  await act(async () => void fireEvent.press(screen.getByText('Delete it')));
  // Only this page can say that the account is gone.
  expect(props.navigation.setOptions).toHaveBeenLastCalledWith({ gestureEnabled: false });
  await act(async () => store.last('DELETE_USERS_USER_ID').onFail());
  expect(props.navigation.setOptions).toHaveBeenLastCalledWith({ gestureEnabled: true });
});
