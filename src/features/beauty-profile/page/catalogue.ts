import { MessageCatalogue } from '@/config/language/message-catalogue';
import { shownLanguage } from '@/config/language/shown-language';

/** The catalogue's text, or the given one while the catalogue lacks it. */
export const say = (code: string, fallback = ''): string => MessageCatalogue.getMessage(code) || fallback;

/**
 * The separator between two of the catalogue's texts that form one heading. Chinese and Thai have no spaces between
 * words.
 */
export const wordSeparator = (): string => (/^(zh|th)/.test(shownLanguage()?.plain ?? '') ? '' : ' ');

export const messageOrCode = (code: string): string => MessageCatalogue.getMessage(code, true);
