/** What the next matching requests get instead of an answer. */
export interface Fault {
  /** Method and path, `*` for any text: `POST *entries`. */
  match: string;
  status?: number;
  body?: unknown;
  delayMs?: number;
  /** Closes the connection without an answer. */
  drop?: boolean;
  /** How many requests it meets; without it the fault lasts. */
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

/** The test bench: what arrived, what goes wrong, what time it is. */
export class Bench {
  requests: SeenRequest[] = [];
  private faults: Fault[] = [];
  private ahead = 0;

  now = () => new Date(Date.now() + this.ahead);

  /** Time runs on from the given moment; without one it is the real time again. */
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
    this.faults = [];
    this.ahead = 0;
  }
}
