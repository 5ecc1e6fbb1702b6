import { lookup } from '../lookup';
import { palettes } from '../skin/seasons';

const motifs = lookup<Record<string, (main: string, second: string) => string>>({
  MAKEUP: (main, second) =>
    `<path d="M18 27V15l9-5v17z" fill="${main}"/><path d="M16 27h13v6H16z" fill="#E3BC72"/><rect x="14" y="32" width="17" height="14" rx="2" fill="#3B2F3A"/><circle cx="40" cy="39" r="6" fill="${second}" stroke="#FFF" stroke-width="2"/>`,
  HAIR: (_, second) =>
    `<path d="M28 9c11 0 15 8 15 18 0 8 4 12 1 18H12c-3-6 1-10 1-18C13 17 17 9 28 9z" fill="#7A4E33"/><path d="M19 27c5-2 9-5 11-9 1 4 4 7 7 9 0 8-4 12-9 12s-9-4-9-12z" fill="#F6CDB4"/><circle cx="38" cy="17" r="4" fill="${second}"/>`,
  OUTFIT: (main, second) =>
    `<path d="M21 10h3c1 6 7 6 8 0h3v16l9 19c-10 3-22 3-32 0l9-19z" fill="${main}"/><path d="M21 24h14v4H21z" fill="${second}"/>`,
});

/** The subjects of the Hueroom's advice, in the colours of a season. */
export function drawAdvice(type: string, { season = '' }: Record<string, string>): string | undefined {
  const [main, second] = [0, 9].map((at) => palettes.get(season)?.colours[at]);
  const motif = main && second && motifs[type]?.(main, second);
  if (!motif) return undefined;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="224" height="224" viewBox="0 0 56 56"><rect width="56" height="56" fill="${main}" opacity="0.14"/>${motif}</svg>`;
}
