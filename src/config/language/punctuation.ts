import { shownLanguage, speaksChinese } from './shown-language';

// Chinese has marks of its own, which contain their space.

/** "Cancelled: out of stock" */
export const labelled = (label: string, value: string): string => `${label}${speaksChinese() ? '：' : ': '}${value}`;

/** "Lips, eyes" */
export const listed = (names: (string | undefined)[]): string => names.join(speaksChinese() ? '、' : ', ');

export const quoted = (text: string): string =>
  ['zh_HK', 'zh_TW'].includes(shownLanguage()?.plain ?? '') ? `「${text}」` : `“${text}”`;
