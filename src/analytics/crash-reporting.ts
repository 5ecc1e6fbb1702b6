import { BuildConfig } from '@/config/build-config';
import { crashService } from '@/platform/crash-service';
import { LocalStorage } from '@/store/local-storage';

const now = new Date();
const caseCodeData = `${now.getFullYear()}${now.getMonth() + 1}${now.getDate()}`;
const time = `${now.getHours()}${now.getMinutes()}${now.getSeconds()}`;

/** Names this run in the reports of both crash services. */
const caseCode = `${caseCodeData}${time}_${Math.floor(Math.random() * 1_000_000) + 1}`;

/** Crash reports. The share of traced runs comes from the configuration that an earlier run loaded. */
export const CrashReporting = {
  async init(): Promise<void> {
    const rate = Number.parseFloat((await LocalStorage.getItem('SENTRY_TRACES_SAMPLE_RATE')) ?? '');
    const { dsn, environment } = BuildConfig.getConfig().sentry;
    crashService.start({ dsn, environment, tracesSampleRate: Number.isNaN(rate) ? 0.01 : rate });
    crashService.setTag('caseCodeData', caseCodeData);
    crashService.setTag('caseCode', caseCode);
  },
  setContext: crashService.setContext,
  captureException: crashService.captureException,
  captureWarning: crashService.captureWarning,
};
