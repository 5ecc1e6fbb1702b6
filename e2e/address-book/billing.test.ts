import assert from 'node:assert/strict';
import { addressBook, addressField, askAsMember, chooseLastPlace } from '../support/address-form';
import { openScreen } from '../support/app-life';
import { button } from '../support/find';
import { journey } from '../support/journey';
import { alert, openBook } from './book';

const dewi = 'dewi@example.com';
const start = { market: 'th', language: 'en-TH', member: dewi, hasFailures: true } as const;

journey(
  "Thailand's billing address leads to the order of the member card, and is saved once",
  start,
  async (page, shop) => {
    const { code: memberCartId } = await askAsMember(shop, dewi, 'tvyth/users/current/memberCard/cart', 'POST');
    await openBook(page);
    await openScreen(page, 'AddressDetailPage', { formId: 'mobileAccountCreateBillingAddressForm', memberCartId });
    const typed = { firstName: 'Dewi', lastName: 'Putri', mobileNumber: '812345678', addressLine1: '5 Orchid Lane' };
    for (const [name, text] of Object.entries({ ...typed, postalCode: '83120' }))
      await addressField(page, name).fill(text);
    for (const name of ['province', 'district', 'subDistrict']) await chooseLastPlace(page, name);

    await shop.fail({ match: 'PUT */addresses/billing/*', status: 400, times: 1 });
    await button(page, 'Pay now').click();
    await button(alert(page), 'OK').click();
    await button(page, 'Pay now').click();
    const sheet = page.getByRole('dialog');
    await sheet.getByRole('radio').first().click();
    assert.equal((await addressBook(shop, 'th', dewi)).length, 2);
    const cart = await askAsMember(shop, dewi, `tvyth/users/current/carts/${memberCartId}?fields=FULL`);
    assert.equal(cart.paymentAddress.displayAddress1, typed.addressLine1);

    await sheet.getByRole('button').last().click();
    await page.locator('iframe').waitFor();
    const orders = (await shop.requests()).filter(
      ({ method, path }) => method === 'POST' && /\/orders(\?|$)/.test(path),
    );
    assert.equal(orders.length, 1);
    assert.ok(JSON.stringify(orders[0]).includes(memberCartId));
  },
);
