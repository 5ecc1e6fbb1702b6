import { vendorRecord } from './vendor-record';

const add = (operation: string, ...values: unknown[]) => vendorRecord.add('crash', operation, ...values);

export interface CrashEvent {
  exception?: { values?: { mechanism?: { handled?: boolean } }[] };
}
export interface Breadcrumb {
  category?: string;
}

export interface CrashServiceSettings {
  enabled: boolean;
  dsn: string;
  environment: string;
  tracesSampleRate: number;
  /** Requests whose address contains one of these get the tracing headers. */
  tracePropagationTargets: string[];
  recordConsole: boolean;
  /** The returned event is sent; null drops it. */
  beforeSend(event: CrashEvent): CrashEvent | null;
  beforeBreadcrumb(breadcrumb: Breadcrumb): Breadcrumb | null;
}

/** A period that is measured, with others inside it. */
export interface Span {
  startChild(name: string): Span;
  /** Only the first call counts. */
  finish(): void;
}

function startSpan(name: string): Span {
  const start = Date.now();
  let isOpen = true;
  const finish = () => {
    if (isOpen) add('span', name, Date.now() - start);
    isOpen = false;
  };
  return { startChild: startSpan, finish };
}

/** The crash-report service: unhandled errors with their context. Its kit is not part of this build. */
export const crashService = {
  start({ environment, tracesSampleRate }: CrashServiceSettings): void {
    add('start', { environment, tracesSampleRate });
  },
  setTag: (name: string, value: string) => add('setTag', name, value),
  setExtra: (name: string, value: string) => add('setExtra', name, value),
  setContext: (name: string, values: Record<string, unknown>) => add('setContext', name, values),
  captureException: (error: unknown) => add('captureException', String(error)),
  captureWarning: (message: string) => add('captureWarning', message),
  startTransaction: startSpan,
  /** Measures how long screens take to open, once the root navigator is registered. */
  createRoutingInstrumentation: () => ({
    registerNavigationContainer: (_navigator: unknown) => add('registerNavigationContainer'),
  }),
};

/** Reports of crashes in native code. */
export const nativeCrashService = {
  setAttribute: (name: string, value: string) => vendorRecord.add('nativeCrash', 'setAttribute', name, value),
};
