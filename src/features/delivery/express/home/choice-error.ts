import { MessageCatalogue } from '@/config/language/message-catalogue';

/** What is wrong with the shopper's choice, as a code of the message catalogue. */
export class ChoiceError extends Error {
  getMessage(): string {
    return MessageCatalogue.getMessage(this.message);
  }
}
