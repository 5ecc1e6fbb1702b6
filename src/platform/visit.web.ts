const key = 'VISIT_BEGAN';
let began: number | undefined;

/** A reload, or the way back from another site, starts the app anew in the same visit: the tab remembers it. */
export function visitBegan(): number {
  try {
    began ??= Number(sessionStorage.getItem(key)) || Date.now();
    sessionStorage.setItem(key, String(began));
  } catch {
    // The browser keeps nothing for this site.
    began ??= Date.now();
  }
  return began;
}
