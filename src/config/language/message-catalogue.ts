import type { MessageRecord } from '@/records/app-config';
import { currentStore } from '@/store/current-store';

type Code = string | number | undefined;

const sameCode = (record: MessageRecord, code: Code) => record.messageCode === String(code);

/** The first matching record: the business decides their order. */
function find(matches: (record: MessageRecord) => boolean): MessageRecord | undefined {
  return (currentStore.state()?.app?.appMsgList ?? []).find(matches);
}

const missing = (code: Code, returnCode: boolean) => (returnCode ? String(code ?? '') : '');

/** Line breaks arrive as a backslash and an n. */
export const withBreaks = (text: string | undefined) => text?.replace(/\\n/g, '\n');

function parts(record: MessageRecord): { heading: string; message: string } {
  const [heading, message] = [withBreaks(record.heading) ?? '', withBreaks(record.message) ?? ''];
  return { heading: heading === message ? '' : heading, message };
}

/**
 * Texts that the business changes while the app runs, by code. A missing one gives the empty text, or optionally the
 * code itself.
 */
export const MessageCatalogue = {
  /** Also finds the commerce backend's errors, which are stored as "RC_" and the code. */
  getMessage(code: Code, returnCodeIfMissing = false): string {
    const record = find((entry) => sameCode(entry, code) || sameCode(entry, `RC_${code}`));
    return withBreaks(record?.message) || missing(code, returnCodeIfMissing);
  },

  getHeader(code: Code, returnCodeIfMissing = false): string {
    return withBreaks(find((entry) => sameCode(entry, code))?.heading) || missing(code, returnCodeIfMissing);
  },

  getButtonText(code: Code, returnCodeIfMissing = false): string {
    return withBreaks(find((entry) => sameCode(entry, code))?.buttonText) || missing(code, returnCodeIfMissing);
  },

  /** Heading and message in one text. The code is case-insensitive. */
  getHeaderAndMessage(code: Code, returnCodeIfMissing = false): string {
    const wanted = String(code ?? '').toLowerCase();
    const record = find((entry) => (entry.messageCode ?? '').toLowerCase() === wanted);
    if (!record) return missing(code, returnCodeIfMissing);
    const { heading, message } = parts(record);
    return heading ? `${heading}\n${message}` : message;
  },

  /** Heading and message separately; a text when there is no record. */
  getHeaderAndMessageArray(code: Code, returnCodeIfMissing = false): { heading: string; message: string } | string {
    const record = find((entry) => sameCode(entry, code));
    return record ? parts(record) : missing(code, returnCodeIfMissing);
  },
};
