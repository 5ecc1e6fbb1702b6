export type Destination =
  | { kind: 'product'; productCode: string; variantCode: string }
  | { kind: 'category' }
  /** The privacy policy or the terms. */
  | { kind: 'legal' }
  /** The analyser's own next page. */
  | { kind: 'page' }
  | { kind: 'nowhere' };

/** "…/p/BP_400020?variant=400021". Without a variant it is the product's first, which has the same code. */
function productAt(address: string): Destination {
  const code = /\/p\/(?:BP_)?(\w+)/.exec(address)?.[1];
  if (!code) return { kind: 'nowhere' };
  return { kind: 'product', productCode: `BP_${code}`, variantCode: /[?&]variant=(\w+)/.exec(address)?.[1] ?? code };
}

/** The target of a link on the analyser's page. */
export function destinationOfLink(address: string | undefined): Destination {
  if (!address) return { kind: 'nowhere' };
  if (address.includes('/lc/')) return { kind: 'category' };
  if (address.includes('/p/')) return productAt(address);
  return { kind: /\/(privacy-policy|terms-conditions)/.test(address) ? 'legal' : 'page' };
}

/**
 * The page posts addresses too. The home page of its provider, and any page of the shop except a product's, mean "go
 * shopping".
 */
export function destinationOfMessage(address: string, known: { provider: string; webShop: string }): Destination {
  if (address.includes('/p/')) return productAt(address);
  const isShopping = address !== '' && (address === known.provider || address.includes(known.webShop));
  return { kind: isShopping ? 'category' : 'nowhere' };
}
