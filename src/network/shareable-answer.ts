import type { AxiosResponse, InternalAxiosRequestConfig } from 'axios';
import { maskedAddress, maskedParameters } from '@/analytics/masked-address';

interface Answer {
  config?: InternalAxiosRequestConfig;
  response?: AxiosResponse;
  request?: { responseURL?: string; res?: { responseUrl?: string } };
  message?: string;
}

const secretNames = /^(authorization|x-session-token|access_token|refresh_token|deviceToken|token|otpTokenResponse)$/i;

/** Headers or a body without the fields that would give access to a member's account. */
export function withoutSecrets(fields: object | undefined): Record<string, unknown> {
  return Object.fromEntries(Object.entries({ ...fields }).filter(([name]) => !secretNames.test(name)));
}

/** The final address of a redirected request: it tells a payment's result. Node keeps it in another field. */
function redirectedTo({ request, config }: Answer): string | undefined {
  const address = request?.responseURL ?? request?.res?.responseUrl;
  return address?.includes(config?.url?.split('?')[0] ?? '') ? undefined : address;
}

/**
 * A copy of a reply or failure that is safe for the store or a log: without tokens and without the request's body,
 * which may hold passwords. The original stays whole, because a resend needs its configuration.
 */
export function shareableAnswer<Kind extends object>(answer: Kind): Kind {
  const { config, response, message }: Answer = answer;
  const copy: Answer = Object.assign(Object.create(Object.getPrototypeOf(answer)), answer);
  // The underlying request object holds the sent headers once more.
  delete copy.request;
  const responseURL = redirectedTo(answer);
  if (responseURL) copy.request = { responseURL };
  if (answer instanceof Error) copy.message = message;
  if (config) {
    const { data: _body, headers, ...settings } = config;
    const url = config.url && maskedAddress(config.url);
    const params = config.params && maskedParameters(config.params);
    copy.config = { ...settings, url, params, headers: withoutSecrets(headers) } as InternalAxiosRequestConfig;
  }
  if (response) copy.response = shareableAnswer(response);
  return copy as Kind;
}
