/** A text for the commerce backend's search, in whose queries a colon would start the sort and the filters. */
export const asWords = (text: string): string => text.replaceAll(':', ' ').trim();

/** "A1,B2" gives "BP_A1 BP_B2". */
export const codesAsText = (productCodes: string): string =>
  productCodes
    .split(',')
    .map((code) => `BP_${code}`)
    .join(' ');
