type Refused = { response?: { status?: number; data?: { errors?: { msgCode?: string }[] } } };

/** Services pass on the HTTP client's error, bare or wrapped. */
function responseOf(failure: unknown) {
  const { error = failure } = (failure ?? {}) as { error?: unknown };
  return (error as Refused | null | undefined)?.response;
}

/** The code of a backend's first error. */
export function messageCodeOf(failure: unknown): string | undefined {
  return responseOf(failure)?.data?.errors?.[0]?.msgCode;
}

/** The backend has nothing under the requested code. */
export const isNotFound = (failure: unknown): boolean => responseOf(failure)?.status === 404;
