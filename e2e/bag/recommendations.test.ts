import assert from 'node:assert/strict';
import { heading, tiles } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { goods, mei, openBag } from './bag';

journey(
  "all of the bag's recommendations are listed on their own page",
  { member: mei, market: 'my', path: beforeTheApp },
  async (page, shop) => {
    await openBag(page, shop, { market: 'my', lines: [[goods.plain[0], 1]] });
    const bag = page.getByTestId('bag');
    const viewAll = bag.getByText(/^View all \(\d+\)$/).last();
    await heading(bag, 'You may also like').scrollIntoViewIfNeeded();
    const count = Number(/\d+/.exec(await viewAll.innerText()));
    await viewAll.click();
    await bag.waitFor({ state: 'hidden' });
    await heading(page, 'You may also like').waitFor();
    await tiles(page)
      .nth(count - 1)
      .waitFor();
    assert.equal(await tiles(page).count(), count);
  },
);
