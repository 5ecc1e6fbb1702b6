import { isContinued } from './visit.web';

const key = 'SESSION_ID';

/** A reload, and a payment at another site, start the app anew within the same visit of the tab. */
function idOfVisit(): string {
  const fresh = `${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 10)}`;
  try {
    const id = (isContinued && sessionStorage.getItem(key)) || fresh;
    sessionStorage.setItem(key, id);
    return id;
  } catch {
    // The browser stores nothing for this site.
    return fresh;
  }
}

export const sessionId = idOfVisit();
