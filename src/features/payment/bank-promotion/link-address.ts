/** The data that the bank's page returns once it has accepted a card. */
export type LinkedCard = Record<'UID' | 'CID' | 'EUID', string>;

/** The values are in the query of the success address: as pairs, or encoded as its one value `info`. */
export function readLinkedCard(url: string): LinkedCard | undefined {
  if (!url.includes('success')) return undefined;
  const query = /^[^?#]*\?([^#]*)/.exec(url)?.[1] ?? '';
  let text: string;
  try {
    text = decodeURIComponent(url.includes('/success?info=') ? query.replace('info=', '') : query);
  } catch {
    return undefined;
  }
  // Only the first "=" separates name and value: an encrypted id may end in some.
  const pairs = text.split('&').map((pair) => pair.split('='));
  const [UID, CID, EUID] = ['UID', 'CID', 'EUID'].map((name) =>
    pairs
      .findLast(([key]) => key === name)
      ?.slice(1)
      .join('='),
  );
  return UID && CID && EUID ? { UID, CID, EUID } : undefined;
}

/** The catalogue code of the title under which a link of the bank's page opens. Only web pages do. */
export function linkTitleCode(url: string): string | undefined {
  if (!/^https?:\/\//i.test(url)) return undefined;
  return url.includes('privacyPolicy') ? 'bankPromotionPolicy.title' : 'bankPromotionTNC.title';
}
