type Refused = { response?: { data?: { errors?: { msgCode?: string }[] } } };

/** The code of a backend's first error. Services pass on the HTTP client's error, bare or wrapped. */
export function messageCodeOf(failure: unknown): string | undefined {
  const { error = failure } = (failure ?? {}) as { error?: unknown };
  return (error as Refused | null | undefined)?.response?.data?.errors?.[0]?.msgCode;
}
