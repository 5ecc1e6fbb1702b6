import { MessageCatalogue } from '@/config/language/message-catalogue';

/** What is wrong with the shopper's choice, as a code of the message catalogue. `mayBeText` if it can be a sentence. */
export class ChoiceError extends Error {
  constructor(
    code: string,
    private readonly mayBeText = false,
  ) {
    super(code);
  }

  getMessage(): string {
    return MessageCatalogue.getMessage(this.message, this.mayBeText);
  }
}
