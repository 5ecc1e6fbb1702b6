import { placeName } from '../shop/places';
import { storesOf } from '../shop/stores';
import type { Page } from './pages';
import { words } from './words';

/** A chain's own page for choosing a store; `id` is the chain's letter. It returns with the store in the address. */
export const convenienceStores: Page = (say, id) => {
  const local = (place: string) => say([place, placeName(place, 'zh_HK'), place, place, place]);
  const rows = storesOf('tvytw', 'convenience')
    .filter(({ name }) => name.startsWith(id))
    .map(({ code, name, district, address, region }) => {
      const query = new URLSearchParams({ name, addr: address, cvsspot: code });
      const shown = name.replace(district, () => local(district));
      const place = `${local(address)}, ${local(region)}`;
      return `<li><a href="/storePickUp?${query}"><span>${shown}<small>${place}</small></span></a></li>`;
    });
  return { title: words.choose, body: `<ul>${rows.join('')}</ul>` };
};
