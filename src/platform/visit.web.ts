const key = 'VISIT';
/** In milliseconds. Browsers also bring back tabs that were closed, and phones keep open ones for weeks. */
const longestAbsence = 60 * 60_000;
let began: number | undefined;

function readBeginning(): number | undefined {
  try {
    const { start, lastSeen } = JSON.parse(sessionStorage.getItem(key) ?? '{}');
    return Date.now() - lastSeen < longestAbsence ? start : undefined;
  } catch {
    return undefined;
  }
}

function keepVisit(): void {
  try {
    sessionStorage.setItem(key, JSON.stringify({ start: began, lastSeen: Date.now() }));
  } catch {
    // The browser keeps nothing for this site.
  }
}

/** A reload, or the way back from another site, starts the app anew in the same visit: the tab remembers it. */
export function visitBegan(): number {
  if (began === undefined) {
    began = readBeginning() ?? Date.now();
    keepVisit();
    // The page is also hidden when it is left.
    document.addEventListener('visibilitychange', keepVisit);
  }
  return began;
}
