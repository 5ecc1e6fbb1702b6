import { Validators } from '@/basics/validators';
import type { Delivery } from '@/platform/chat/types';
import type { Chat } from '@/platform/chat/zendesk-chat-native';
import { ZendeskChat } from './zendesk-chat';

export interface LeftMessage {
  name: string;
  email: string;
  comment: string;
  images: { path: string }[];
}

/** The keys of the error texts, by field. */
export function errorsOf({ email, comment }: LeftMessage): { email?: string; comment?: string } {
  const emailError = email.trim() ? 'leaveMessage_error_invalidEmail' : 'leaveMessage_error_required';
  return {
    ...(!Validators.checkEmailValidate(email.trim()) && { email: emailError }),
    ...(!comment.trim() && { comment: 'leaveMessage_error_required' }),
  };
}

/** The message whose delivery nobody has confirmed, and its chat, where the same one arrives only once. */
let unconfirmed: { content: string; chat: Chat } | undefined;

/** Sends a message as a separate chat, which is not interrupted when the page closes. */
export async function deliver(message: LeftMessage, department?: string): Promise<Delivery> {
  const { name, email, comment, images } = message;
  const content = JSON.stringify([message, department]);
  ZendeskChat.setVisitorInfo(name.trim() || undefined, email.trim(), '');
  const chat = ZendeskChat.startChat(department, content === unconfirmed?.content ? unconfirmed.chat : undefined);
  const paths = images.map(({ path }) => path);
  const delivery = ZendeskChat.sendChat(comment, paths);
  ZendeskChat.endChat();
  const outcome = await delivery;
  unconfirmed = outcome === 'unconfirmed' ? { content, chat } : undefined;
  return outcome;
}
