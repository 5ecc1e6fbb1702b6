import { vendorRecord } from './vendor-record';

const started = new Map<string, number>();

export function traceEventStart(name: string): void {
  started.set(name, Date.now());
}

/** Reports the milliseconds since the start; a trace that was never started reports nothing. */
export function traceEventStop(name: string): void {
  const start = started.get(name);
  if (start === undefined) return;
  started.delete(name);
  vendorRecord.add('performance', 'trace', name, Date.now() - start);
}
