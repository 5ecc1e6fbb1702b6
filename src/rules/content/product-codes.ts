/** The search query for exactly these products. */
export const queryOfCodes = (codes: (string | undefined)[]): string => `::code:${codes.join(':code:')}`;

/** The products that the CRM service recommends. It lists them as texts or as records, with and without the prefix. */
export const recommendedCodes = (items: unknown[] = []): string[] =>
  items.flatMap((item) => {
    const id = typeof item === 'string' ? item : (item as { item_id?: unknown } | null)?.item_id;
    return typeof id === 'string' && id ? `BP_${id.replace('BP_', '')}` : [];
  });
