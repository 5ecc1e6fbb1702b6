import { recordingStore } from '@test/recording-store';
import { screenProps } from '@test/screen-props';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { NavigationService } from '@/navigation/navigation-service';
import LiveChatRoomPage from '../screens/LiveChatRoomPage';
import { useChat } from './use-chat';

jest.mock('./use-chat');
jest.mock('@/config/language/i18n', () => ({ I18n: { translate: (key: string) => key } }));

const chatRoomConfig = { title: 'Orders' };
const onCurrentMessageChange = jest.fn();
const params = { chatRoomConfig, onCurrentMessageChange };
const page = () => <LiveChatRoomPage {...screenProps('live_chat_chatroom', params)} />;

function agentsAre(isAgentAway: boolean): void {
  jest.mocked(useChat).mockReturnValue({ log: {}, connection: 'CONNECTED', isAgentAway, reconnect: jest.fn() });
}

test.each(['', 'May I take both?'])('when the agents leave, the chat with "%s" in its field', (comment) => {
  recordingStore();
  const replace = jest.spyOn(NavigationService, 'replace').mockReset().mockImplementation();
  agentsAre(false);
  render(page());
  if (comment) fireEvent.changeText(screen.getByLabelText('liveChatRoom_text_placeholderWriteMessage'), comment);
  agentsAre(true);
  screen.rerender(page());
  expect(replace).toHaveBeenCalledTimes(comment ? 0 : 1);
  if (!comment) return;
  fireEvent.press(screen.getByText('leaveMessage_title'));
  const form = { chatRoomConfig, comment, onSent: expect.any(Function) };
  expect(replace).toHaveBeenCalledWith('live_chat_leaveamessage', form);
  // The shopper may still go back to the room.
  expect(onCurrentMessageChange).toHaveBeenLastCalledWith(comment);
});
