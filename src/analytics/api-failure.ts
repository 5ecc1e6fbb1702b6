import { Platform } from 'react-native';
import type { EventParameters } from '@/platform/analytics-service';

/** What the senders read of a failed request: the client's answer, or its error when there was none. */
export interface FailedReply {
  status?: number;
  data?: unknown;
  request?: { responseText?: string; responseURL?: string; status?: number };
  config?: { baseURL?: string; url?: string; params?: Record<string, unknown> };
}

interface FailureBody {
  error?: string;
  error_description?: string;
  message?: string;
  errors?: { msgCode?: string }[];
}

function addressOf(reply: FailedReply): string {
  const { baseURL, url } = reply.config ?? {};
  return baseURL && url ? baseURL + url : '';
}

function messageOf(reply: FailedReply, body: FailureBody): string {
  let message = (reply.request?.responseText ?? '').slice(0, 100);
  if (body.error) {
    message = `error: ${body.error}`;
    if (body.error_description) message += `, error_description: ${body.error_description},`;
  }
  return (body.message ?? message).trim();
}

function codesOf({ errors }: FailureBody): string {
  if (!errors?.[0]?.msgCode) return '';
  return errors.map((error) => error.msgCode ?? '').join(',');
}

export function apiFailureParameters(reply: FailedReply | undefined): EventParameters | undefined {
  if (!reply?.request) return undefined;
  const body = (reply.data && typeof reply.data === 'object' ? reply.data : {}) as FailureBody;
  return {
    message: messageOf(reply, body),
    url: reply.request.responseURL || addressOf(reply),
    errorCode: codesOf(body),
    status: reply.request.status ?? reply.status,
    platform: Platform.OS,
  };
}

export function apiTimeoutParameters(error: FailedReply): EventParameters {
  return { url: addressOf(error), status: 0, param: error.config?.params ?? {}, platform: Platform.OS };
}
