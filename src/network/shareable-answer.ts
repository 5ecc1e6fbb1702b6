import type { AxiosResponse, InternalAxiosRequestConfig } from 'axios';
import { withoutPersonalQuery } from '@/analytics/masked-address';

interface Answer {
  config?: InternalAxiosRequestConfig;
  response?: AxiosResponse;
  request?: unknown;
  message?: string;
}

const secretNames = /^(authorization|x-session-token|access_token|refresh_token|deviceToken)$/i;

/** Headers or a body without the fields that open a member's account to whoever reads them. */
export function withoutSecrets(fields: object | undefined): Record<string, unknown> {
  return Object.fromEntries(Object.entries({ ...fields }).filter(([name]) => !secretNames.test(name)));
}

/**
 * A copy of a reply or failure that may go into the store or a log: without tokens and without the body that was sent,
 * which may hold passwords. The answer itself stays whole, because a resend needs its configuration.
 */
export function shareableAnswer<Kind extends object>(answer: Kind): Kind {
  const { config, response, message }: Answer = answer;
  const copy: Answer = Object.assign(Object.create(Object.getPrototypeOf(answer)), answer);
  // The request's own record holds the sent headers once more.
  delete copy.request;
  if (answer instanceof Error) copy.message = message;
  if (config) {
    const { data: _body, headers, ...settings } = config;
    const url = config.url && withoutPersonalQuery(config.url);
    copy.config = { ...settings, url, headers: withoutSecrets(headers) } as InternalAxiosRequestConfig;
  }
  if (response) copy.response = shareableAnswer(response);
  return copy as Kind;
}
