const kinds = { foundation: 'Foundation', modiface: 'Tintly', glowscan: 'Glowscan', livestream: 'Livestream' };

/** The beauty service that a screen belongs to, derived from the screen's name. */
export function getInnovation(page: string | undefined): string | undefined {
  if (!page) return 'not set';
  const name = page.toLowerCase();
  if (name === 'glowscanbeautyprofilepage') return 'BeautyProfile';
  return Object.entries(kinds).find(([part]) => name.includes(part))?.[1];
}

export const isFromInnovationPage = (page: string | undefined): boolean =>
  Boolean(page) && getInnovation(page) !== undefined;
