import { vendorRecord } from './vendor-record';

export interface CrashServiceSettings {
  dsn: string;
  environment: string;
  tracesSampleRate: number;
}

/** The crash-report service: unhandled errors with what surrounded them. */
export const crashService = {
  start: (settings: CrashServiceSettings) => vendorRecord.add('crash', 'start', settings),
  setTag: (name: string, value: string) => vendorRecord.add('crash', 'setTag', name, value),
  setContext: (name: string, values: Record<string, unknown>) => vendorRecord.add('crash', 'setContext', name, values),
  captureException: (error: unknown) => vendorRecord.add('crash', 'captureException', String(error)),
  captureWarning: (message: string) => vendorRecord.add('crash', 'captureWarning', message),
};
