/** For each symbol value the widths of its bars and gaps in turn, in modules. */
const patterns = `212222 222122 222221 121223 121322 131222 122213 122312 132212 221213 221312 231212 112232 122132
  122231 113222 123122 123221 223211 221132 221231 213212 223112 312131 311222 321122 321221 312212 322112 322211 212123
  212321 232121 111323 131123 131321 112313 132113 132311 211313 231113 231311 112133 112331 132131 113123 113321 133121
  313121 211331 231131 213113 213311 213131 311123 311321 331121 312113 312311 332111 314111 221411 431111 111224 111422
  121124 121421 141122 141221 112214 112412 122114 122411 142112 142211 241211 221114 413111 241112 134111 111242 121142
  121241 114212 124112 124211 411212 421112 421211 212141 214121 412121 111143 111341 131141 114113 114311 411113 411311
  113141 114131 311141 411131 211412 211214 211232 2331112`.split(/\s+/);

/** Set B holds the printable characters; set C holds pairs of digits, which halves the width of card numbers. */
const sets = { B: { start: 104, switchTo: 100 }, C: { start: 105, switchTo: 99 } };
const STOP = 106;

function symbolsOf(text: string): number[] {
  const symbols: number[] = [];
  let current: typeof sets.B | undefined;
  for (const [piece, digits] of text.matchAll(/((?:\d\d){2,})|./g)) {
    const set = digits ? sets.C : sets.B;
    if (set !== current) symbols.push(current ? set.switchTo : set.start);
    current = set;
    symbols.push(...(digits?.match(/../g)?.map(Number) ?? [piece.charCodeAt(0) - 32]));
  }
  const check = symbols.reduce((sum, symbol, index) => sum + symbol * Math.max(1, index), 0) % 103;
  return [...symbols, check, STOP];
}

/** The widths of the bars and gaps of a text in Code 128, a bar first. Empty unless the text is printable ASCII. */
export function code128(text: string): number[] {
  if (!/^[ -~]+$/.test(text)) return [];
  return symbolsOf(text).flatMap((symbol) => Array.from(patterns[symbol] ?? '', Number));
}
