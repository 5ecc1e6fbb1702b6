/** An e-mail or a text message. */
export interface Letter {
  channel: 'EMAIL' | 'SMS';
  /** The address, or the number without its country code. */
  to: string;
  text: string;
  code?: string;
  link?: string;
  sentAt: string;
}

/** The stand-in delivers nothing: messages of the shop are collected here, the newest first. */
export class Outbox {
  readonly letters: Letter[] = [];

  constructor(
    private readonly now: () => Date,
    private readonly onLetter?: (letter: Letter) => void,
  ) {}

  send(content: Omit<Letter, 'sentAt'>): void {
    const letter = { ...content, sentAt: this.now().toISOString() };
    this.letters.unshift(letter);
    this.onLetter?.(letter);
  }
}
