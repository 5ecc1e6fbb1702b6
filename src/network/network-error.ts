import type { AxiosError } from 'axios';
import { isAxiosError } from 'axios';
import { type FailedOutcome, outcomeOf } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';

/** One entry of the list with which the commerce backend refuses a request. */
interface CommerceError {
  code?: string;
  msgCode?: string;
  message?: string;
}

type Lookup = (code: string) => string;

/** True for a failure of the HTTP client; the copies that the response handlers reject with count too. */
export const isHttpClientError = (value: unknown): value is AxiosError<{ errors?: CommerceError[] }> =>
  isAxiosError(value);

const codeOf = (error: unknown): string | number | undefined => (error as { code?: string | number } | null)?.code;

/** What every failed backend call ends in: the failure itself and the texts to show for it. */
export class NetworkError {
  constructor(
    readonly error: unknown,
    /** The key of the text to show while nobody knows whether a change was made. */
    private readonly unconfirmedText?: string,
  ) {}

  /** Whether the backend said no, or may have done what it was asked for. */
  get outcome(): FailedOutcome {
    return outcomeOf(this);
  }

  /** Translated when it is shown: an error of the start may be older than the loaded texts. */
  get DEFAULT_ERROR_MESSAGE(): string {
    return I18n.translate('general_default_error_message');
  }

  getErrorCode(): string | number | undefined {
    if (!isHttpClientError(this.error)) return codeOf(this.error);
    const errors = this.error.response?.data?.errors;
    if (!errors) return undefined;
    return Array.isArray(errors) ? errors.find((entry) => entry?.msgCode)?.msgCode : this.error.code;
  }

  getMessage(): string {
    if (this.unconfirmedText && this.outcome === 'unconfirmed') return I18n.translate(this.unconfirmedText);
    const fallback = MessageCatalogue.getMessage('general_default_error_message') || this.DEFAULT_ERROR_MESSAGE;
    return (
      this.lookUp(MessageCatalogue.getHeaderAndMessage, (entry) =>
        entry.msgCode ? `${fallback} (${entry.msgCode})` : '',
      ) || fallback
    );
  }

  getButtonText(): string {
    return this.lookUp(MessageCatalogue.getButtonText, (entry) => entry.message ?? '') || this.DEFAULT_ERROR_MESSAGE;
  }

  /**
   * The catalogue's text for the failure: one line for each error that the backend lists, else the text of the code.
   */
  private lookUp(find: Lookup, unknown: (entry: CommerceError) => string): string {
    const text = (code: unknown) => (code ? find(String(code)) : '');
    const errors = isHttpClientError(this.error) ? this.error.response?.data?.errors : undefined;
    if (Array.isArray(errors)) {
      const lines = errors.map((entry) => {
        const { code, msgCode, message } = entry ?? {};
        return (
          text(code) || (msgCode && text(`RC_${msgCode}`)) || text(msgCode) || text(message) || unknown(entry ?? {})
        );
      });
      return [...new Set(lines.filter(Boolean))].join('\n');
    }
    const code = codeOf(this.error);
    return text(code) || (isHttpClientError(this.error) || !code ? '' : text(`MARC_${code}`));
  }
}

/** A request that the app itself refuses, before anything is sent. `textKey` says why. */
export class LocalRefusal extends NetworkError {
  readonly isOwn = true;

  constructor(private readonly textKey: string) {
    super({ code: textKey });
  }

  override getMessage(): string {
    return I18n.translate(this.textKey);
  }
}
