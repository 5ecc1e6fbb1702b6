import { createHash, randomUUID } from 'node:crypto';
import type { Call } from '../call';

/** Without characters that look similar. */
const alphabet = 'ACDEFHJKMNPRTUVWXY3479';

/** The text on the picture of a token. */
export const captchaPhrase = (token: string): string =>
  [...createHash('sha256').update(token).digest().subarray(0, 5)]
    .map((byte) => alphabet[byte % alphabet.length])
    .join('');

export function issueCaptcha({ shop, origin }: Call) {
  const token = randomUUID();
  shop.captchas.add(token);
  return { token, image: `${origin}/medias/captchas/${token}.svg` };
}

/** The error code for an answer to a captcha. */
export function captchaFault({ shop }: Call, token: string, typed: string): string | undefined {
  if (!shop.captchas.has(token)) return 'E150024';
  return typed.trim().toUpperCase() === captchaPhrase(token) ? undefined : 'E150023';
}

export function drawCaptcha(token: string): string {
  const letters = [...captchaPhrase(token)].map((letter, at) => {
    const [x, turn] = [17 + at * 25, (letter.charCodeAt(0) % 7) * 6 - 18];
    return `<text x="${x}" y="28" transform="rotate(${turn} ${x + 8} 20)">${letter}</text>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 150 39" width="150" height="39">
<rect width="150" height="39" fill="#E9F0F0"/>
<path d="M0 27Q38 2 75 20T150 11" fill="none" stroke="#35CCC0" stroke-width="2"/>
<g font-family="monospace" font-size="24" font-weight="700" fill="#0C333A">${letters.join('')}</g></svg>`;
}
