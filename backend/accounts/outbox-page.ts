/*
 * Renders the letters of the outbox as one HTML page, in the order given, which is newest first
 * because `Outbox.send` puts each letter at the front. Values pass through the `html` tag, which
 * escapes them; only the constant style sheet goes through `raw`, as escaping would alter its
 * text.
 */
import { html, raw } from 'hono/html';
import type { Letter } from './outbox';

const style = `
  body { font: 16px/1.5 system-ui, sans-serif; max-width: 36rem; margin: 0 auto; padding: 1rem; color: #1d2b2e; }
  article { border: 1px solid #d5dfe0; border-radius: 12px; padding: 0.75rem 1rem; margin: 1rem 0; }
  h2 { font-size: 1rem; margin: 0; overflow-wrap: anywhere; }
  p { margin: 0.25rem 0; }
  time { color: #5a6b6e; font-size: 0.85rem; }
  code { font-size: 2rem; letter-spacing: 0.15em; user-select: all; }
  a { color: #00666f; }`;

/**
 * The tag leaves out undefined, so a letter without a code or link gets no empty element. Nested
 * `html` results are not escaped again.
 */
const drawLetter = ({ channel, to, text, code, link, sentAt }: Letter) => html`
  <article>
    <h2>${channel === 'SMS' ? 'Text message' : 'Email'} to ${to}</h2>
    <time datetime="${sentAt}">${new Date(sentAt).toUTCString()}</time>
    <p>${text}</p>
    ${code && html`<code>${code}</code>`}
    ${link && html`<a href="${link}">Open the link</a>`}
  </article>`;

/** A page on which people who try the app can read the codes and links that were sent to them. */
export const outboxPage = (letters: Letter[]) => html`<!DOCTYPE html>
  <html lang="en">
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width">
    <title>Outbox</title>
    <style>${raw(style)}</style>
    <h1>Outbox</h1>
    <p>What the shop has sent, the newest first. <a href="/outbox">Look again</a></p>
    ${letters.map(drawLetter)}
    ${letters.length > 0 ? '' : html`<p>Nothing yet. Only existing accounts get help with a forgotten password.</p>`}
  </html>`;
