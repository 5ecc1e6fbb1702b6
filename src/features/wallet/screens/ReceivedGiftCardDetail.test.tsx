import { recordingStore } from '@test/recording-store';
import { screenProps } from '@test/screen-props';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Dialogs } from '@/alerts/dialogs';
import { MemberSession } from '@/session/member-session';
import { ActionTypes } from '@/store/e-gift-card/actions';
import { TestIds } from '@/ui/test-ids';
import ReceivedGiftCardDetail from './ReceivedGiftCardDetail';

test('an announced gift opens its card only after the backend has accepted its token', async () => {
  jest.spyOn(MemberSession, 'getUserEmail').mockResolvedValue('mei@example.com');
  const showError = jest.spyOn(Dialogs, 'showApiError').mockImplementation();
  const store = recordingStore();
  const props = screenProps('ReceivedGiftCardDetail', { inboxInfo: { id: 1, langingRefVal: '{"token":"t1"}' } });
  render(
    <Provider store={store}>
      <ReceivedGiftCardDetail {...props} />
    </Provider>,
  );
  async function collect() {
    await act(async () => void fireEvent.press(screen.getByTestId(TestIds.viewBottomBtn)));
    return store.last(ActionTypes.POST_VALIDATE_E_GIFT_CARD_BY_TOKEN);
  }

  const refused = await collect();
  expect(refused.requestWsDTO).toEqual({ email: 'mei@example.com', token: 't1' });
  await act(async () => refused.onFailure({ getMessage: () => 'Collected already' }));
  expect(showError).toHaveBeenCalledWith('Collected already');
  expect(props.navigation.push).not.toHaveBeenCalled();

  const accepted = await collect();
  await act(async () => accepted.onSuccess());
  expect(props.navigation.push).toHaveBeenCalledWith('EgiftRedeemAddCardPage', { isFromInbox: true });
});
