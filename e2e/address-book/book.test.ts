import assert from 'node:assert/strict';
import { codeField } from '../forms/widgets';
import { addressBook, addressField, confirmButton, fillAddressForm, saveAddress } from '../support/address-form';
import { openScreen } from '../support/app-life';
import { backArrow, button, heading } from '../support/find';
import { journey } from '../support/journey';
import { codeSentTo } from '../support/outbox';
import { becomes, longWait } from '../support/wait';
import { alert, holds, mei, openBook, openNewForm, rows } from './book';

const member = { member: mei };
const failing = { ...member, hasFailures: true };
const refusal = (match: string, error: object = {}) => ({
  match,
  status: 400,
  times: 1,
  body: { errors: [{ msgCode: 'E170020', ...error }] },
});

journey('an address is changed, made the default and deleted', member, async (page, shop) => {
  await openNewForm(page);
  await fillAddressForm(page, 'hk');
  await saveAddress(page);

  await button(page, 'Edit, 8B, 5 Orchid Lane').click();
  await button(page, 'District, Tuen Mun').waitFor();
  await addressField(page, 'addressLine1').fill('6 Lotus Lane');
  await addressField(page, 'floor').fill('');
  await saveAddress(page);

  await page.getByRole('radio', { name: 'Set as default, 6 Lotus Lane' }).click();
  await page.getByRole('radio', { name: 'Default address, 6 Lotus Lane', checked: true }).waitFor();
  const [changed] = await addressBook(shop, 'hk');
  holds(changed, { firstName: 'Lin', floor: '', displayAddress2: 'Tuen Mun', isDefaultShippingAddress: true });

  await button(page, 'Delete, 12 Garden Road').click();
  await button(alert(page), 'No').click();
  await button(page, 'Delete, 6 Lotus Lane').click();
  await button(alert(page), 'Yes').click();
  await becomes(() => rows(page).count(), 1);
  holds((await addressBook(shop, 'hk'))[0], { displayAddress1: '12 Garden Road', isDefaultShippingAddress: true });
});

journey('an empty address book opens the form once', member, async (page) => {
  await openBook(page);
  await button(page, 'Delete, 12 Garden Road').click();
  await button(alert(page), 'Yes').click();
  await page.getByText('No addresses yet').waitFor();
  await backArrow(page).click();
  await button(page, 'Address book').click();
  await heading(page, 'New address').waitFor();
  await backArrow(page).click();
  await page.getByText('No addresses yet').waitFor();
});

journey('a failed change shows an error, and a retry works', failing, async (page, shop) => {
  await openNewForm(page);
  await fillAddressForm(page, 'hk');
  await saveAddress(page);
  await shop.fail(refusal('PATCH */addresses/*'));
  const selector = page.getByRole('radio', { name: /Orchid Lane/ });
  await selector.click();
  await button(alert(page), 'OK').click();
  await selector.click();
  await page.getByRole('radio', { name: /Orchid Lane/, checked: true }).waitFor();
});

journey('an address whose save nobody could confirm is in the book', failing, async (page, shop) => {
  await openNewForm(page);
  await fillAddressForm(page, 'hk');
  const book = '*/users/current/addresses*';
  await shop.fail({ match: `POST ${book}`, lose: 'closed' }, { match: `GET ${book}`, drop: true });
  await confirmButton(page).click();
  await page.getByText('The connection was lost').waitFor(longWait);
  await shop.fail();
  await button(alert(page), 'OK').click();
  await backArrow(page).click();
  await page.getByText('5 Orchid Lane').first().waitFor();
  await becomes(() => rows(page).count(), 2);
});

journey('rejections keep what was typed, and a save counts even if the reload fails', failing, async (page, shop) => {
  await openNewForm(page);
  await confirmButton(page).click();
  await page.getByText('Please fill this in.').first().waitFor();
  const { typed } = await fillAddressForm(page, 'hk');

  await shop.fail(refusal('POST */validate*', { subject: 'addressLine1' }));
  await confirmButton(page).click();
  await page.getByTestId('form-view').getByText('Please check the name, number and address.').waitFor();

  await shop.fail(refusal('POST */users/current/addresses*'));
  await confirmButton(page).click();
  await alert(page).getByText('Please check the name, number and address.').waitFor();
  await button(alert(page), 'OK').click();

  await shop.fail(refusal('GET */addresses*'));
  await saveAddress(page);
  const [, added, ...more] = await addressBook(shop, 'hk');
  holds(added, typed);
  assert.deepEqual(more, []);
});

journey('quick presses save one address', member, async (page, shop) => {
  await openNewForm(page);
  await fillAddressForm(page, 'hk');
  await confirmButton(page).evaluate((one: HTMLElement) => {
    for (let press = 0; press < 3; press++) one.click();
  });
  await becomes(() => rows(page).count(), 2);
  assert.equal((await shop.requests()).filter(({ path }) => path.includes('/validate')).length, 1);
  assert.equal((await addressBook(shop, 'hk')).length, 2);
});

journey('the form of a card purchase confirms the number by a code', failing, async (page, shop) => {
  await openBook(page);
  await openScreen(page, 'ExtendedAddressDetailPage');
  await becomes(() => addressField(page, 'firstName').inputValue(), 'Mei');
  const { typed } = await fillAddressForm(page, 'hk');
  await confirmButton(page).click();
  await codeField(page).waitFor();
  const code = await codeSentTo(shop, typed.mobileNumber);
  await codeField(page).fill(code === '000000' ? '111111' : '000000');
  await page.getByRole('dialog').getByRole('alert').first().waitFor();

  await shop.fail(refusal('POST */users/current/addresses*'));
  await codeField(page).fill(code);
  await button(alert(page), 'OK').click();
  await codeField(page).waitFor({ state: 'detached' });
  await confirmButton(page).click();
  await page.getByRole('timer').waitFor();
  await codeField(page).fill(code);
  await page.getByTestId('address-form').waitFor({ state: 'detached' });
  await becomes(() => rows(page).count(), 2);
  holds((await addressBook(shop, 'hk'))[1], typed);
});
