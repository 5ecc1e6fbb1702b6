import { Validators } from '@/basics/validators';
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

/**
 * Sends a message as a separate chat, which is not interrupted when the page closes. Returns whether all of it arrived.
 */
export function deliver({ name, email, comment, images }: LeftMessage, department?: string): Promise<boolean> {
  ZendeskChat.setVisitorInfo(name.trim() || undefined, email.trim(), '');
  ZendeskChat.startChat(department);
  const paths = images.map(({ path }) => path);
  const delivery = ZendeskChat.sendChat(comment, paths);
  ZendeskChat.endChat();
  return delivery;
}
