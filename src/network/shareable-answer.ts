import type { AxiosResponse, InternalAxiosRequestConfig } from 'axios';

interface Answer {
  config?: InternalAxiosRequestConfig;
  response?: AxiosResponse;
  request?: unknown;
  message?: string;
}

const secretHeaders = /^(authorization|x-session-token)$/i;

/** Request headers without those that open a member's account to whoever reads them. */
export function withoutSecrets(headers: object | undefined): Record<string, unknown> {
  return Object.fromEntries(Object.entries({ ...headers }).filter(([name]) => !secretHeaders.test(name)));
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
    copy.config = { ...settings, headers: withoutSecrets(headers) } as InternalAxiosRequestConfig;
  }
  if (response) copy.response = shareableAnswer(response);
  return copy as Kind;
}
