const shop = document.title;
let titles: { text: string }[] = [];

function show(): void {
  const page = titles.at(-1)?.text;
  document.title = page ? `${page} – ${shop}` : shop;
}

/** Sets the document's title, for the browser's tab, its history and screen readers. Returns the function that removes it. */
export function addPageTitle(text: string): () => void {
  const title = { text };
  // The next page may add its title before the previous one is removed.
  titles.push(title);
  show();
  return () => {
    titles = titles.filter((other) => other !== title);
    show();
  };
}
