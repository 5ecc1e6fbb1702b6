import { shownLanguage, speaksChinese } from './shown-language';

// Chinese has marks of its own, which contain their space.

/** "Cancelled: out of stock" */
export const labelled = (label: string, value: string): string => `${label}${speaksChinese() ? '：' : ': '}${value}`;

/** "Lips, eyes" */
export const listed = (names: (string | undefined)[]): string => names.join(speaksChinese() ? '、' : ', ');

export const quoted = (text: string): string =>
  ['zh_HK', 'zh_TW'].includes(shownLanguage()?.plain ?? '') ? `「${text}」` : `“${text}”`;

/**
 * The separator between two of the catalogue's texts that form one sentence. Chinese and Thai have no spaces between
 * words.
 */
export const wordSeparator = (): string => (/^(zh|th)/.test(shownLanguage()?.plain ?? '') ? '' : ' ');
