const shop = document.title;
let titles: { text: string }[] = [];

function show(): void {
  const page = titles.at(-1)?.text;
  document.title = page ? `${page} – ${shop}` : shop;
}

/** Names the browser's tab, its history and what a screen reader says first, after the page. Gives what takes it back. */
export function addPageTitle(text: string): () => void {
  const title = { text };
  // The next page may come before the last one has gone.
  titles.push(title);
  show();
  return () => {
    titles = titles.filter((other) => other !== title);
    show();
  };
}
