/** The notice is in public/index.html, where it needs no file of the app. */
export const tellNotLoaded = (): void => (window as unknown as { tellNotLoaded(): void }).tellNotLoaded();

export async function openLatestRelease(): Promise<void> {
  const entry = 'script[defer][src]';
  const running = document.querySelector(entry)?.getAttribute('src');
  const page = await fetch('/', { cache: 'no-store' }).then(
    (reply) => reply.text(),
    () => '',
  );
  const latest = new DOMParser().parseFromString(page, 'text/html').querySelector(entry)?.getAttribute('src');
  if (latest && latest !== running) window.location.reload();
}
