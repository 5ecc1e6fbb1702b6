import { BuildConfig } from '@/config/build/build-config';
import { type Breadcrumb, type CrashEvent, crashService, nativeCrashService } from '@/platform/crash-service';
import { LocalStorage } from '@/store/local-storage';

const now = new Date();
const caseCodeData = `${now.getFullYear()}${now.getMonth() + 1}${now.getDate()}`;
const time = `${now.getHours()}${now.getMinutes()}${now.getSeconds()}`;

/** Identifies this run in the reports of both crash services. */
const caseCodes = { caseCodeData, caseCode: `${caseCodeData}${time}_${Math.floor(Math.random() * 1_000_000) + 1}` };

/** Errors that the app caught itself are not crashes. */
export const ignoreCaughtErrors = (event: CrashEvent): CrashEvent | null =>
  event.exception?.values?.some(({ mechanism }) => mechanism?.handled) ? null : event;

const keepExceptions = (breadcrumb: Breadcrumb): Breadcrumb | null =>
  breadcrumb.category === 'exception' ? breadcrumb : null;

/** Crash reports. The sampling rate of traces comes from the configuration that an earlier run loaded. */
export const CrashReporting = {
  async init(): Promise<void> {
    const rate = Number.parseFloat((await LocalStorage.getItem('SENTRY_TRACES_SAMPLE_RATE')) ?? '');
    crashService.start({
      enabled: true,
      ...BuildConfig.getConfig().sentry,
      tracesSampleRate: Number.isNaN(rate) ? 0.01 : rate,
      tracePropagationTargets: ['mapi', '/api/v2'],
      recordConsole: false,
      beforeSend: ignoreCaughtErrors,
      beforeBreadcrumb: keepExceptions,
    });
    for (const [name, value] of Object.entries(caseCodes)) {
      crashService.setExtra(name, value);
      crashService.setTag(name, value);
      nativeCrashService.setAttribute(name, value);
    }
  },
  /** The root navigator registers with it. */
  routingInstrumentation: crashService.createRoutingInstrumentation(),
  setContext: crashService.setContext,
  startTransaction: crashService.startTransaction,
  captureException: crashService.captureException,
  captureWarning: crashService.captureWarning,
};
