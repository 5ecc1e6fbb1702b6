import { MessageCatalogue } from '@/config/language/message-catalogue';

/** The catalogue's text, or the given one while the catalogue lacks it. */
export const say = (code: string, fallback = ''): string => MessageCatalogue.getMessage(code) || fallback;

export const messageOrCode = (code: string): string => MessageCatalogue.getMessage(code, true);
