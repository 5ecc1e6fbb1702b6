import type { Letter } from '../../backend/accounts/outbox';
import type { Shop } from './shop';
import { until } from './wait';

/** Waits for the n-th message that contains `part`, sent to an address or to a number without its country code. */
async function sentTo(shop: Shop, to: string, part: 'code' | 'link', nth: number): Promise<string> {
  let found = '';
  await until(async () => {
    const letters = (await (await fetch(`${shop.url}/__control/outbox`)).json()) as Letter[];
    found = letters.filter((letter) => letter.to === to && letter[part]).at(-nth)?.[part] ?? '';
    return found !== '';
  });
  return found;
}

/** The six digits of a one-time code; `nth` 2 is that of the first resend. */
export const codeSentTo = (shop: Shop, to: string, nth = 1) => sentTo(shop, to, 'code', nth);

export const linkSentTo = (shop: Shop, to: string, nth = 1) => sentTo(shop, to, 'link', nth);
