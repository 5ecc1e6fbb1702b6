/** The back of a member card, with a ring around its number. */
export function drawCardBack(): string {
  const bars = [...Array(38).keys()].map(
    (at) => `<rect x="${66 + at * 5}" y="88" width="${1 + ((at * 7) % 3)}" height="44"/>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 200" width="320" height="200">
<rect width="320" height="200" rx="14" fill="#35CCC0"/><rect y="24" width="320" height="34" fill="#0C333A"/>
<rect x="48" y="76" width="224" height="102" rx="8" fill="#fff"/><g fill="#0C333A">${bars.join('')}
<text x="160" y="159" text-anchor="middle" font-family="monospace" font-size="16">2599 0000 0000 0</text></g>
<rect x="70" y="139" width="180" height="29" rx="14" fill="none" stroke="#D6246E" stroke-width="2.5"/></svg>`;
}
