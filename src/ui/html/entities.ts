/** The names of the characters 160 to 255, in order. Text editors use them for accented letters. */
const latin = `nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn sup2 sup3
  acute micro para middot cedil sup1 ordm raquo frac14 frac12 frac34 iquest Agrave Aacute Acirc Atilde Auml Aring AElig
  Ccedil Egrave Eacute Ecirc Euml Igrave Iacute Icirc Iuml ETH Ntilde Ograve Oacute Ocirc Otilde Ouml times Oslash
  Ugrave Uacute Ucirc Uuml Yacute THORN szlig agrave aacute acirc atilde auml aring aelig ccedil egrave eacute ecirc
  euml igrave iacute icirc iuml eth ntilde ograve oacute ocirc otilde ouml divide oslash ugrave uacute ucirc uuml yacute
  thorn yuml`.split(/\s+/);

/** Each name followed by its character. */
const others = `amp& lt< gt> quot" apos' ndash– mdash— lsquo‘ rsquo’ ldquo“ rdquo” bull• hellip… dagger† euro€ trade™
  larr← rarr→ minus− le≤ ge≥ hearts♥ alphaα betaβ muμ omegaω`.split(/\s+/);

const characters = new Map<string, string>([
  ...latin.map((name, index) => [name, String.fromCharCode(160 + index)] as const),
  ...others.map((entry) => [entry.slice(0, -1), entry.slice(-1)] as const),
  ['ensp', '\u2002'],
  ['emsp', '\u2003'],
  ['thinsp', '\u2009'],
]);

function byNumber(digits: string): string | undefined {
  const code = /^x/i.test(digits) ? Number.parseInt(digits.slice(1), 16) : Number.parseInt(digits, 10);
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : undefined;
}

/** Decodes "&amp;" and "&#38;". Unknown entities stay unchanged. */
export const decodeEntities = (text: string): string =>
  text.replace(
    /&(#?)(\w+);/g,
    (written, isNumber: string, name: string) => (isNumber ? byNumber(name) : characters.get(name)) ?? written,
  );
