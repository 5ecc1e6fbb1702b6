interface Response {
  status?: number;
  data?: { errors?: { msgCode?: string }[] };
}

/** The backend's answer in a failure, which is the HTTP client's own error or a `NetworkError` around it. */
export function responseOf(failure: unknown): Response | undefined {
  const { response, error } = (failure ?? {}) as { response?: Response; error?: { response?: Response } };
  return response ?? error?.response;
}

/** The backend has refused. After a lost connection or a server error the same request may still succeed. */
export function isRefusal(failure: unknown): boolean {
  const status = responseOf(failure)?.status ?? 0;
  return status >= 400 && status < 500;
}

/**
 * The stricter rule for payments: the backend has refused, so nothing was charged. An expired session or a timeout also
 * has a 4xx status, but says nothing about the money.
 */
export function isPaymentRefusal(failure: unknown): boolean {
  const status = responseOf(failure)?.status;
  return status === 400 || status === 404;
}
