import type { MiddlewareHandler } from 'hono';

const ownHosts = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/i;

/**
 * For calls that show passwords, tokens and codes, or control the shop. No page of another origin gets an answer, nor
 * one whose own host name was pointed at this machine (DNS rebinding).
 */
export const ownOriginOnly: MiddlewareHandler = async (c, next) => {
  const host = c.req.header('Host') ?? new URL(c.req.url).host;
  const origin = c.req.header('Origin');
  if (!ownHosts.test(host) || (origin !== undefined && origin !== `http://${host}`)) return c.text('Forbidden', 403);
  await next();
};
