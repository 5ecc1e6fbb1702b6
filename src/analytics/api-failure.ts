import { Platform } from 'react-native';
import type { EventParameters } from '@/platform/analytics-service';
import { maskedAddress, maskedParameters } from './masked-address';

/** What the senders read of a failed request: the reply, or the client's error when there was none. */
export interface FailedReply {
  status?: number;
  data?: unknown;
  request?: { responseText?: string; responseURL?: string; status?: number };
  config?: { baseURL?: string; url?: string; params?: Record<string, unknown> };
}

interface FailureBody {
  error?: string;
  error_description?: string;
  /** Some backends send a record. */
  message?: unknown;
  errors?: { msgCode?: string }[];
}

const bodyOf = ({ data }: FailedReply) => (data && typeof data === 'object' ? data : {}) as FailureBody;

function configuredAddress({ config }: FailedReply): string {
  const { baseURL, url } = config ?? {};
  return baseURL && url ? maskedAddress(baseURL + url) : '';
}

export const failedAddress = (reply: FailedReply): string =>
  reply.request?.responseURL ? maskedAddress(reply.request.responseURL) : configuredAddress(reply);

/** The backend's error message, else its raw answer, up to the given length. */
export function failureMessage(reply: FailedReply, longest?: number): string {
  const { error, error_description, message } = bodyOf(reply);
  if (message && typeof message === 'object') return JSON.stringify(message);
  if (message !== undefined && message !== null) return String(message).trim();
  if (!error) return (reply.request?.responseText ?? '').slice(0, longest).trim();
  return `error: ${error}${error_description ? `, error_description: ${error_description},` : ''}`.trim();
}

export function failureCodes(reply: FailedReply): string {
  const { errors } = bodyOf(reply);
  if (!errors?.[0]?.msgCode) return '';
  return errors.map((error) => error.msgCode ?? '').join(',');
}

export function apiFailureParameters(reply: FailedReply | undefined): EventParameters | undefined {
  if (!reply?.request) return undefined;
  return {
    message: failureMessage(reply, 100),
    url: failedAddress(reply),
    errorCode: failureCodes(reply),
    status: reply.request.status ?? reply.status,
    platform: Platform.OS,
  };
}

export const apiTimeoutParameters = (error: FailedReply): EventParameters => ({
  url: configuredAddress(error),
  status: 0,
  param: maskedParameters(error.config?.params),
  platform: Platform.OS,
});
