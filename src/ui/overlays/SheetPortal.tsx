import { Fragment, type ReactNode, useEffect, useId, useState, useSyncExternalStore } from 'react';

// A `Modal` is a separate window, above everything that the root component renders. Alerts, toasts, the loading overlay
// and the offline page would be hidden behind an open sheet, so they are rendered inside the topmost one for as long as
// it is open.

/** Renders content under its id; without content it is removed. */
type Host = (id: string, content?: ReactNode) => void;

let hosts: Host[] = [];
const listeners = new Set<() => void>();

function setHosts(next: Host[]): void {
  hosts = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Renders its children in place, or over the topmost sheet while one is open. */
export function SheetPortal({ children }: { children: ReactNode }) {
  const id = useId();
  const host = useSyncExternalStore(subscribe, () => hosts.at(-1));
  useEffect(() => host?.(id, children), [host, id, children]);
  useEffect(() => () => host?.(id), [host, id]);
  return host ? null : children;
}

/** The last child of a `Modal` whose content can cause an alert, a toast or a tool tip. */
export function SheetPortalHost() {
  const [guests, setGuests] = useState<Record<string, ReactNode>>({});
  useEffect(() => {
    const host: Host = (id, content) =>
      setGuests(({ [id]: _, ...others }) => (content ? { ...others, [id]: content } : others));
    setHosts([...hosts, host]);
    return () => setHosts(hosts.filter((other) => other !== host));
  }, []);
  return Object.entries(guests).map(([id, content]) => <Fragment key={id}>{content}</Fragment>);
}
