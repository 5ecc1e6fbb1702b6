/** The first characters of each image format in Base64. */
const beginnings = { '/9j/': 'jpeg', iVBORw0KGgo: 'png', R0lGOD: 'gif', UklGR: 'webp' };

/** The media type of a photo, by its content; undefined for anything else. */
export function photoType(base64: string): string | undefined {
  const kind = Object.entries(beginnings).find(([start]) => base64.startsWith(start))?.[1];
  return kind && `image/${kind}`;
}
