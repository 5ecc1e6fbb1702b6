import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { backArrow, button, heading, toast } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { backendCart, bagLines, goods, mei, openBag, setStock } from './bag';
import { alert, bagHolds, choose, plus, quantityField } from './lines';

const member = { member: mei, path: beforeTheApp };
const [a, b, c] = goods.plain;
const shownLines = (page: Page) => page.getByTestId('bag-line').filter({ visible: true });
const selectAll = (page: Page) => page.getByRole('checkbox', { name: 'Select all' });

async function edit(page: Page, ...places: number[]): Promise<void> {
  await button(page, 'Edit').click();
  await heading(page, 'Edit bag').waitFor();
  for (const at of places) await shownLines(page).nth(at).click();
}

async function deleteChosen(page: Page): Promise<void> {
  await button(page, 'Delete').click();
  await button(alert(page), 'Confirm').click();
}

async function openSaved(page: Page): Promise<void> {
  await button(page, /^Saved? for later(,|$)/)
    .last()
    .click();
  await heading(page, 'Saved for later').last().waitFor();
}

journey(
  'the edit page deletes the selected lines, also when a gift disappears between them',
  member,
  async (page, shop) => {
    await openBag(page, shop, {
      lines: [
        [a, 1],
        [b, 1],
      ],
    });
    await quantityField(bagLines(page).nth(1)).fill('10');
    await quantityField(bagLines(page).nth(1)).press('Enter');
    await bagHolds(page, shop, [
      [a, 1],
      [b, 10],
    ]);
    await page.getByTestId('bag').getByRole('checkbox').first().click();
    await bagLines(page).nth(2).waitFor();
    const gift = (await backendCart(shop)).entries?.[2]?.product?.code ?? '';
    await bagHolds(page, shop, [
      [a, 1],
      [b, 10],
      [gift, 1],
    ]);

    await edit(page);
    await selectAll(page).click();
    assert.equal(await page.getByRole('checkbox', { checked: true }).count(), 3);
    await button(page, 'Reset').click();
    await shownLines(page).nth(1).click();
    await deleteChosen(page);
    await bagHolds(page, shop, [[a, 1]]);
  },
);

journey(
  'a rejected delete on the edit page shows an error, and the other lines are deleted',
  { ...member, hasFailures: true },
  async (page, shop) => {
    await openBag(page, shop, {
      lines: [
        [a, 1],
        [b, 2],
        [c, 4],
      ],
    });
    await edit(page, 0, 1, 2);
    assert.ok(await selectAll(page).isChecked());
    await shop.fail({ match: 'DELETE */entries/1*', status: 400, body: { errors: [{ msgCode: 'E404' }] }, times: 1 });
    await deleteChosen(page);
    await alert(page).getByText('We could not find that.').waitFor();
    await button(alert(page), 'OK').click();
    await bagHolds(page, shop, [[b, 2]]);
  },
);

journey('lines are saved for later, changed there and brought back', member, async (page, shop) => {
  const d = goods.plain[3] as string;
  await openBag(page, shop, {
    lines: [
      [a, 1],
      [b, 2],
      [c, 1],
      [d, 1],
    ],
  });
  await choose(bagLines(page).first(), 'Save for later');
  await bagHolds(page, shop, [
    [b, 2],
    [c, 1],
    [d, 1],
  ]);
  await edit(page, 1, 2);
  await button(page, 'Save for later').click();
  await bagHolds(page, shop, [[b, 2]]);

  await openSaved(page);
  await button(page, 'Edit').click();
  await shownLines(page).nth(1).click();
  await shownLines(page).nth(2).click();
  await button(page, 'Delete').click();
  await shownLines(page).nth(1).waitFor({ state: 'detached' });
  await button(page, 'Done').click();
  await plus(shownLines(page)).click();
  await choose(shownLines(page), 'Add to bag');
  // The page closes with its last product.
  await bagHolds(page, shop, [
    [b, 2],
    [a, 2],
  ]);
});

journey(
  'a saved product that is rejected stays saved, unchanged',
  { ...member, hasFailures: true },
  async (page, shop) => {
    await openBag(page, shop, {
      lines: [
        [a, 1],
        [b, 1],
      ],
    });
    await choose(bagLines(page).first(), 'Save for later');
    await bagHolds(page, shop, [[b, 1]]);
    await openSaved(page);

    await shop.fail({ match: 'PATCH *', status: 400, body: { errors: [{ msgCode: 'E110023' }] }, times: 1 });
    await plus(shownLines(page)).click();
    await button(alert(page), 'OK').click();
    assert.equal(await quantityField(shownLines(page)).inputValue(), '1');

    await setStock(shop, a, 0);
    await choose(shownLines(page), 'Add to bag');
    await alert(page).getByText('This product is sold out.').waitFor();
    assert.equal(await toast(page, 'Added to your bag').count(), 0);
    await button(alert(page), 'OK').click();
    await backArrow(page).click();
    await bagHolds(page, shop, [[b, 1]]);
  },
);
