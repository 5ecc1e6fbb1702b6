import type { IncomingMessage } from 'node:http';
import type { Context, MiddlewareHandler } from 'hono';

const ownAddresses = /^(127\.|::1$|::ffff:127\.)/;
const ownHosts = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/i;

/** The other end of the connection. Tests call the app without one. */
const callerOf = (c: Context) =>
  (c.env as { incoming?: IncomingMessage } | undefined)?.incoming?.socket.remoteAddress ?? '127.0.0.1';

/**
 * For calls that show passwords, tokens and codes, or control the shop. Only this machine gets an answer: a caller from
 * outside can write any name into Host. No page of another origin gets one either, nor one whose own host name was
 * pointed at this machine (DNS rebinding).
 */
export const ownOriginOnly: MiddlewareHandler = async (c, next) => {
  const host = c.req.header('Host') ?? new URL(c.req.url).host;
  const origin = c.req.header('Origin');
  const isOwn = ownAddresses.test(callerOf(c)) && ownHosts.test(host);
  if (!isOwn || (origin !== undefined && origin !== `http://${host}`)) return c.text('Forbidden', 403);
  await next();
};
