interface Overlay {
  isFocused(): boolean;
  goBack(): void;
  addListener(event: 'focus', listener: () => void): () => void;
}

/**
 * Closes an overlay and no other page. Under another page it waits until the shopper returns: an iPhone would close
 * that page as well.
 */
export function closeOverlay(overlay: Overlay): void {
  if (overlay.isFocused()) overlay.goBack();
  else overlay.addListener('focus', () => overlay.goBack());
}
