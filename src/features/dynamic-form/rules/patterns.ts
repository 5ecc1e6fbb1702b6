const literal = (character: string) => `\\u{${character.codePointAt(0)?.toString(16)}}`;
const classEscape = /^\\[pPwWsSdD]/;

/**
 * Classes such as `\p{L}` need the Unicode mode, which refuses two habits of the server's patterns: escaping any
 * punctuation, and a bare hyphen beside a class. Both are written as code points.
 */
function forUnicodeMode(pattern: string): string {
  const tokens = pattern.match(/\\[pP]\{[^}]*\}|\\?[\s\S]/gu) ?? [];
  const isClass = (at: number) => classEscape.test(tokens[at] ?? '');
  return tokens
    .map((token, at) => {
      if (token === '-' && (isClass(at - 1) || isClass(at + 1))) return literal(token);
      return /^\\[^a-z\d]/i.test(token) ? literal(token.slice(1)) : token;
    })
    .join('');
}

function compile(pattern: string): RegExp | null {
  try {
    return /\\p\{/i.test(pattern) ? new RegExp(forUnicodeMode(pattern), 'u') : new RegExp(pattern);
  } catch {
    return null;
  }
}

const compiled = new Map<string, RegExp | null>();

/** An invalid pattern forbids nothing: the server validates too. */
export function matchesPattern(pattern: string | undefined, text: string): boolean {
  if (!pattern) return true;
  if (!compiled.has(pattern)) compiled.set(pattern, compile(pattern));
  return compiled.get(pattern)?.test(text) ?? true;
}
