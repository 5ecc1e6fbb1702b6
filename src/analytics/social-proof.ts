import { I18n } from '@/config/language/i18n';
import { shownLanguage } from '@/config/language/shown-language';
import { currentStore } from '@/store/current-store';

/** The commerce backend's name of the language, "en" for every English. */
export function getLang(): string {
  const { region = '', language = '' } = currentStore.state()?.store ?? {};
  const code = I18n.languages[region]?.hybris[language] ?? shownLanguage()?.isocode ?? '';
  return code.includes('en') ? 'en' : code;
}

/** Rounds half up to one significant digit. Counts below 5 stay, those from 5 to 9 become 10. */
function rounded(count: number): number {
  if (count < 5) return count;
  if (count < 10) return 10;
  const unit = 10 ** (String(Math.round(count)).length - 1);
  const rest = count % unit;
  return rest < unit / 2 ? count - rest : count + unit - rest;
}

function shortened(value: number): string {
  if (value < 1000) return String(value);
  const isInTenThousands = getLang().includes('zh') && value >= 10_000;
  return isInTenThousands
    ? Math.floor(value / 10_000) + I18n.translate('general_amountUnit_tenThousand')
    : Math.floor(value / 1000) + I18n.translate('general_amountUnit_thousand');
}

/** A count as shoppers read it: "1K+". */
export function roundUpToNearest(count: number): string {
  const shown = rounded(count);
  return shortened(shown) + (count > shown ? '+' : '');
}

export interface SocialMessage {
  messageType?: string;
  /** Percent-encoded HTML, with the first count in figures. */
  fullText?: string;
  /** Plain text, with "{0}", "{1}" … for the counts. */
  meesagePattern?: string;
  messageParams?: number[];
}

export interface SocialProofReply {
  socialMessages?: SocialMessage[];
}

/** How many others bought a product, as a text; empty when the service does not say. */
export function getSocialProofMessaging(reply: SocialProofReply | null | undefined): string {
  const message = reply?.socialMessages?.find(({ messageType }) => messageType === 'QPH');
  if (!message?.messageParams?.length) return '';
  return message.messageParams.reduce(
    (text, count, index) => text.replace(`{${index}}`, () => roundUpToNearest(count)),
    message.meesagePattern ?? '',
  );
}
