import { storesOf } from '../shop/stores';
import type { Page } from './pages';
import { words } from './words';

/** A chain's own page for choosing a store; `id` is the chain's letter. It returns with the store in the address. */
export const convenienceStores: Page = (_say, id) => {
  const rows = storesOf('tvytw', 'convenience')
    .filter(({ name }) => name.startsWith(id))
    .map(({ code, name, address, region }) => {
      const query = new URLSearchParams({ name, addr: address, cvsspot: code });
      return `<li><a href="/storePickUp?${query}"><span>${name}<small>${address}, ${region}</small></span></a></li>`;
    });
  return { title: words.choose, body: `<ul>${rows.join('')}</ul>` };
};
