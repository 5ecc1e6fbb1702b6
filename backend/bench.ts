/** A fault for the next matching requests. */
export interface Fault {
  /** Method and path, `*` for any text: `POST *entries`. */
  match: string;
  status?: number;
  body?: unknown;
  delayMs?: number;
  /** Closes the connection without an answer. Nothing was done. */
  drop?: boolean;
  /** Does what was asked, but the answer never arrives: the connection closes, or stays open without a word. */
  lose?: 'closed' | 'held';
  /** Does what was asked, and answers with these fields only. */
  keeps?: readonly string[];
  /** A slow backend: the connection closes at once, and it does what was asked only after this time. */
  actsAfterMs?: number;
  /** The number of requests that it affects; without it the fault stays. */
  times?: number;
}

export interface SeenRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status: number;
  at: string;
}

const matches = (pattern: string, request: string) =>
  new RegExp(`^${pattern.split('*').map(literal).join('.*')}$`, 'i').test(request);

function literal(text: string): string {
  return text.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&');
}

/** For tests: recorded requests, faults and the clock. */
export class Bench {
  requests: SeenRequest[] = [];
  /** Resolves once all that `actsAfterMs` has put off is done. */
  late: Promise<unknown> = Promise.resolve();
  /** Whether answers have the names on which only the app and the stand-in have agreed. */
  hasOwnNames = true;
  private faults: Fault[] = [];
  private ahead = 0;

  now = () => new Date(Date.now() + this.ahead);

  /** The clock continues from the given time; without one it is the real time again. */
  setClock(now?: string | number): void {
    this.ahead = now === undefined ? 0 : new Date(now).getTime() - Date.now();
  }

  setFaults(faults: Fault[]): void {
    this.faults = faults.map((fault) => ({ ...fault }));
  }

  takeFault(method: string, path: string): Fault | undefined {
    const fault = this.faults.find((one) => one.times !== 0 && matches(one.match, `${method} ${path}`));
    if (fault?.times) fault.times -= 1;
    return fault;
  }

  reset(): void {
    this.requests = [];
    this.hasOwnNames = true;
    this.faults = [];
    this.ahead = 0;
  }
}
