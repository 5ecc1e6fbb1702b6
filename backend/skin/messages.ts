import type { MessageRecord } from '@/records/app-config';
import type { Call } from '../call';
import { asText } from '../shop/languages';
import { adviceMessages } from './advice-messages';
import { concerns, ranges } from './concerns';
import { productCardMessages } from './product-card-messages';
import { profileMessages } from './profile-messages';
import { resultMessages } from './result-messages';

// Category (may be empty), code, then one text for all languages or five: English, Chinese, Thai, Indonesian and
// Vietnamese. A text is "message", "heading / message" or "heading / message / button text".
const rows = [
  ...concerns.flatMap(({ code, word, name }) => [
    ['GLOWSCAN_PRESCRIPTION', `CONCERN_FLAG_${word}`, ...name],
    ['GLOWSCAN_CONCERN', `ICON_BUTTON_${word}`, `/medias/skin/${code}.svg`],
  ]),
  ...['gender', 'age', 'type', 'sensitivity'].map((icon, at) => ['', `Q${at + 1}`, `/medias/skin/${icon}.svg`]),
  ...ranges.map(({ word, name }) => ['GLOWSCAN_PRESCRIPTION', `CONCERN_RANGE_${word}`, ...name]),
  ...resultMessages,
  ...profileMessages,
  ...productCardMessages,
  ...adviceMessages,
];

/** The skin analysis's part of the message catalogue. */
export const skinMessages = (call: Call): MessageRecord[] =>
  rows.map(([category, messageCode = '', ...texts]) => {
    const text = texts.length > 1 ? call.text(asText(texts)) : (texts[0] ?? '');
    const parts = text.split(' / ').map((part) => (/^\/\w/.test(part) ? call.origin + part : part));
    const [heading, message, buttonText] = parts.length > 1 ? parts : [undefined, ...parts];
    return { category: category || undefined, messageCode, heading, message, buttonText };
  });
