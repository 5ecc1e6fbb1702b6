import { onReconnect } from '@/platform/on-reconnect';

/**
 * Runs a request that changes something. Nobody answers it after a loss of the connection, though the client would wait
 * for up to 90 seconds: once the phone is online again it is aborted, and the service finds out what became of it.
 */
export async function abortAfterReconnect<Answer>(send: (signal: AbortSignal) => Promise<Answer>): Promise<Answer> {
  const request = new AbortController();
  const stop = onReconnect(() => request.abort());
  try {
    return await send(request.signal);
  } finally {
    stop();
  }
}
