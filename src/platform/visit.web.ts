const key = 'VISIT';
/** In milliseconds. Browsers also restore closed tabs, and phones keep open ones for weeks. */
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
    // The browser stores nothing for this site.
  }
}

/** A reload, or returning from another site, restarts the app within the same visit: the tab's storage remembers it. */
export function visitBegan(): number {
  if (began === undefined) {
    began = readBeginning() ?? Date.now();
    keepVisit();
    // Leaving the page hides it too.
    document.addEventListener('visibilitychange', keepVisit);
  }
  return began;
}
