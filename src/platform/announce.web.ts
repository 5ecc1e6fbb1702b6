const region = document.createElement('div');
region.setAttribute('aria-live', 'polite');
region.style.cssText = 'position:absolute;width:1px;height:1px;overflow:hidden;white-space:nowrap;clip-path:inset(50%)';

let timer = 0;
function after(delay: number, act: () => void): void {
  window.clearTimeout(timer);
  timer = window.setTimeout(act, delay);
}

/** Says the text after what takes the focus meanwhile, which would interrupt it. Later nobody finds it in the page. */
export function announce(text: string): void {
  after(300, () => {
    region.textContent = '';
    // Some browsers hear nothing outside of a modal dialog.
    const dialogs = document.querySelectorAll('[aria-modal=true]');
    (dialogs[dialogs.length - 1] ?? document.body).append(region);
    // Only changes of what is there already are heard.
    after(100, () => {
      region.textContent = text;
      after(5000, () => region.remove());
    });
  });
}
