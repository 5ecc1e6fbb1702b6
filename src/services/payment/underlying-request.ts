import type { Run } from '../engine/run';

/** The request behind an answer. Its `responseURL` is the address at which the backend's redirects ended. */
export const underlyingRequest = ({ response }: Run) => (response as { request?: unknown } | undefined)?.request ?? {};
