import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { withCamera } from '@/flows/with-camera';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { Spacing } from '@/ui/tokens/design-tokens';
import { ChatBubble } from '../chat/ChatBubble';
import { Composer } from '../chat/Composer';
import { ConnectionBar } from '../chat/ConnectionBar';
import { bubblesOf } from '../chat/chat-log';
import { useChat } from '../chat/use-chat';
import { warnIfLost } from '../chat/warn-if-lost';
import { ZendeskChat } from '../chat/zendesk-chat';

const takePhoto = () =>
  withCamera(() =>
    NavigationService.navigate('my_account_setting_profilepicture', {
      callback: ({ filePath }) => warnIfLost(ZendeskChat.uploadImageByPath(filePath)),
    }),
  );

/**
 * A chat with one department. When its agents are away, it is replaced by the form for a message; a shopper who has
 * already written something decides when.
 */
export default function LiveChatRoomPage({ route: { params } }: ScreenProps<'live_chat_chatroom'>) {
  const { chatRoomConfig, currentMessage = '', onCurrentMessageChange } = params;
  const { log, connection, isAgentAway, reconnect } = useChat(chatRoomConfig.departmentKey);
  const [text, setText] = useState(currentMessage);
  const latestText = useRef(text);
  const list = useRef<ScrollView>(null);
  const isInFront = useIsInFront();

  const hasBegun = useRef(false);
  hasBegun.current ||= text !== '' || bubblesOf(log).some(({ isOwn }) => isOwn);

  useEffect(() => {
    if (!isAgentAway || !isInFront || hasBegun.current) return;
    NavigationService.replace('live_chat_leaveamessage', { chatRoomConfig });
  }, [isAgentAway, isInFront, chatRoomConfig]);

  function leaveMessage(): void {
    // Until the message has arrived, the room keeps the text for a shopper who goes back.
    const onSent = () => onCurrentMessageChange?.('');
    NavigationService.replace('live_chat_leaveamessage', { chatRoomConfig, comment: text, onSent });
  }

  function write(next: string): void {
    latestText.current = next;
    setText(next);
    onCurrentMessageChange?.(next);
  }

  async function send(): Promise<void> {
    const message = latestText.current;
    write('');
    // A text that did not arrive is put back into the field, before whatever was typed since.
    if (!(await warnIfLost(ZendeskChat.sendChat(message)))) write(`${message} ${latestText.current}`.trim());
  }

  const showNewest = () => list.current?.scrollToEnd({ animated: false });
  return (
    <Screen
      title={chatRoomConfig.title ?? ''}
      scrolls={false}
      footer={
        <Composer
          text={text}
          onChange={write}
          onSend={send}
          onCamera={takePhoto}
          onAlbum={() => ZendeskChat.selectImage(warnIfLost)}
        />
      }
    >
      <ScrollView
        ref={list}
        keyboardShouldPersistTaps="handled"
        onLayout={showNewest}
        onContentSizeChange={showNewest}
        contentContainerStyle={styles.log}
      >
        {bubblesOf(log).map((bubble) => (
          <ChatBubble key={bubble.item.id} {...bubble} />
        ))}
      </ScrollView>
      <ConnectionBar
        connection={connection}
        onRetry={reconnect}
        onLeaveMessage={isAgentAway && hasBegun.current ? leaveMessage : undefined}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ log: { padding: Spacing.base } });
