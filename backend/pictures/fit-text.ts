const segmenter = new Intl.Segmenter(undefined, { granularity: 'word' });

// The segmenter's dictionary lacks these, or knows only their parts, and would split them: "เซ|รั่ม" for a serum.
const loanWords = `
เซรั่ม มาสก์ โกลว์ ลิปสติก ลิป เมกอัป เจล ออยล์ สครับ สเปรย์ โทนเนอร์ มอยส์เจอไรเซอร์ เอสเซนส์
แอมพูล คลีนซิ่ง ไมเซล่า วอเตอร์ สลีปปิ้ง ทรีตเมนต์ สกินแคร์ บอดี้ มิสต์ ทิชชู่ คอนซีลเลอร์ เซ็ตติ้ง
อายแชโดว์ พาเลตต์ มาสคาร่า อายไลเนอร์ ทินท์ บาล์ม พลาสเตอร์ คอลลาเจน โอเมก้า โพรไบโอติกส์ กัมมี่
ไบโอติน เชอร์รี แค็ตตาล็อก เซลฟี่ แฟลชเซล ออเดอร์ ลิสต์ ดีล กระเป๋าเดินทาง
`
  .trim()
  .split(/\s+/);
const loanWord = new RegExp(`(${loanWords.join('|')})`);

const wordsOf = (text: string): string[] =>
  text
    .split(loanWord)
    .flatMap((part) => (loanWords.includes(part) ? part : [...segmenter.segment(part)].map(({ segment }) => segment)));

/** The approximate width of a text, relative to its font size. The pictures cannot know the device's font. */
function widthOf(text: string): number {
  const widthOfLetter = (letter: string) => {
    if (/\p{M}/u.test(letter)) return 0;
    if (letter > '\u2e80') return 1;
    if (/[mwMW]/.test(letter)) return 0.86;
    if (/\s/.test(letter)) return 0.28;
    if (/[ilIjtfr.,']/.test(letter)) return 0.34;
    return /[\p{Lu}&]/u.test(letter) ? 0.72 : 0.62;
  };
  return [...text].reduce((sum, letter) => sum + widthOfLetter(letter), 0);
}

/** Breaks a text into lines that fit a width. Chinese and Thai have no spaces and also break between words. */
function wrap(text: string, width: number): string[] {
  const words = text.split(/(?<= )/).flatMap((word) => {
    const hasNoBlanks = /[\p{Script=Han}\p{Script=Thai}]/u.test(word) && widthOf(word) > width;
    return hasNoBlanks ? wordsOf(word) : word;
  });
  const rows: string[] = [];
  for (const word of words) {
    const longer = `${rows.at(-1)}${word}`;
    if (rows.length > 0 && (widthOf(longer.trimEnd()) <= width || /^[\p{P}ๆ ]+$/u.test(word)))
      rows[rows.length - 1] = longer;
    else rows.push(word);
  }
  return rows.map((row) => row.trim()).filter(Boolean);
}

/**
 * Fits a text into a width and a maximum number of rows: in the given size, or smaller where that saves a row or is
 * necessary.
 */
export function fitText(text: string, size: number, width: number, most: number): { size: number; rows: string[] } {
  const at = (share: number) => ({ size: size * share, rows: wrap(text, width / (size * share)) });
  const tries = [1, 0.95, 0.9, 0.85, 0.8, 0.7, 0.6, 0.5].map(at);
  const fitting = tries.filter(
    (one) => one.rows.length <= most && one.rows.every((row) => widthOf(row) * one.size <= width),
  );
  const [largest = at(0.4)] = fitting;
  return fitting.find((one) => one.size >= size * 0.8 && one.rows.length < largest.rows.length) ?? largest;
}
