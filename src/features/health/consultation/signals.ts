import { asList } from '@/basics/as-list';

/** The signals that the partner's page sends by navigating to an address with that word. The first match counts. */
const signals = [
  ['prescription?json=', 'finished'],
  ['request-cancelled', 'cancelled'],
  ['start-consultation', 'started'],
] as const;

export const signalOf = (url: string) => signals.find(([word]) => url.includes(word))?.[1];

export interface Prescribed {
  code: string;
  orderEntries: { product: { code: string }; quantity: number }[];
}

interface Message {
  result?: unknown;
  pno?: string;
  items?: ({ id?: string; qty?: number } | null)[];
}

/** The page puts its JSON between apostrophes, and web views differ in how much of it they percent-encode. */
function parse(text: string): Message | null {
  const bare = text.replace(/%27/g, '').replace(/^'|'$/g, '');
  return JSON.parse(bare.includes('"') ? bare : decodeURIComponent(bare));
}

/** What the doctor prescribed, if anything. Throws when the address cannot be read. */
export function readPrescription(url: string): Prescribed | undefined {
  const { result, pno, items } = parse(url.split('json=')[1] ?? '') ?? {};
  if (Number(result) < 0) return undefined;
  const orderEntries = asList(items).flatMap((item) =>
    item?.id && item.qty ? { product: { code: item.id }, quantity: item.qty } : [],
  );
  return { code: pno ?? '', orderEntries };
}
