import type { SharedMedia } from './share-media';

/** A browser without a share sheet saves the image, or opens the video in a new tab. */
export async function shareMedia({ title, text, url }: SharedMedia): Promise<void> {
  if (/^https?:/.test(url)) {
    if (navigator.share) await navigator.share({ title, text, url });
    else window.open(url, '_blank', 'noopener');
  } else if (url.startsWith('data:image/png;base64,')) {
    const files = [new File([await (await fetch(url)).blob()], 'shared.png', { type: 'image/png' })];
    if (navigator.canShare?.({ files })) await navigator.share({ title, text, files });
    else Object.assign(document.createElement('a'), { href: url, download: 'shared.png' }).click();
  }
}
