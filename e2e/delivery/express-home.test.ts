import assert from 'node:assert/strict';
import { backendCart, mei } from '../bag/bag';
import { choose, picker } from '../forms/widgets';
import { openSignIn, registers } from '../login/sign-in';
import { fillDetails, pressMain, verifyMobile } from '../registration/sign-up';
import { addressBook, askAsMember, fillAddressForm, saveAddress } from '../support/address-form';
import { button, heading } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { becomes } from '../support/wait';
import {
  choosePlace,
  deliver,
  expressPage,
  expressPageCloses,
  openAreaLists,
  openExpress,
  refusedWith,
} from './express';

const DELIVER = 'express-deliver';
const NOT_SERVED = 'does not reach this area';

journey('a guest in Hong Kong names a district; nobody serves Yuen Long', {}, async (page) => {
  await openExpress(page, 'home');
  assert.ok(await picker(page, 'District').isDisabled());
  await choose(page, 'Region', 'New Territories');
  await choose(page, 'District', 'Yuen Long');
  await refusedWith(page, DELIVER, NOT_SERVED);
  await choose(page, 'Region', 'Kowloon');
  await button(page, 'District').waitFor();
  await choose(page, 'District', 'Kwun Tong');
  await deliver(page);
  await page.getByRole('tab', { name: /Home delivery/i, selected: true }).waitFor();
  await button(page, /Kwun Tong/).waitFor();
});

journey('a guest in Singapore types a postal code', { market: 'sg', hasFailures: true }, async (page, shop) => {
  await openExpress(page, 'home');
  const code = page.getByTestId('express-postal-code');
  await code.fill('52951');
  await refusedWith(page, DELIVER, 'do not know this postal code');
  await code.fill('738099');
  await refusedWith(page, DELIVER, NOT_SERVED);
  await code.fill('520123');
  await shop.fail({ match: 'GET */stores/byAddress*', drop: true });
  await refusedWith(page, DELIVER, 'Something went wrong');
  await shop.fail();
  await deliver(page);
  await button(page, /Tolvary Tampines/).waitFor();
});

const inMalaysia = { market: 'my', hasFailures: true } as const;
journey('a guest in Malaysia chooses a place, then an area, which is remembered', inMalaysia, async (page, shop) => {
  await openExpress(page, 'home');
  await refusedWith(page, DELIVER, 'choose an address or a delivery area');
  await choosePlace(page, 'market Kinabalu');
  await refusedWith(page, DELIVER, NOT_SERVED);
  await choosePlace(page, 'market Cheras');
  await deliver(page);

  const toPickers = async (destination: RegExp) => {
    await button(page, destination).click();
    await openAreaLists(page);
  };
  await toPickers(/48 Jalan Pasar, Cheras/);
  await choose(page, 'State', 'Selangor');
  await choose(page, 'City', 'Petaling Jaya');
  await page.getByTestId('express-postal-code').fill('55100');
  await refusedWith(page, DELIVER, 'do not know this postal code');
  await page.getByTestId('express-postal-code').fill('47800');
  await shop.fail({ match: 'GET */fieldOptions/POSTALCODE*', drop: true });
  await refusedWith(page, DELIVER, 'Something went wrong');
  await shop.fail();
  await deliver(page);

  await toPickers(/Selangor, Petaling Jaya/);
  await button(page, 'City, Petaling Jaya').waitFor();
  assert.equal(await page.getByTestId('express-postal-code').inputValue(), '47800');
});

journey(
  "a guest's place in Indonesia is where the member's first address begins",
  { market: 'id', language: 'en-ID' },
  async (page, shop) => {
    await openExpress(page, 'home');
    await choosePlace(page, 'market menteng');
    await deliver(page);
    await openSignIn(page);
    await registers(page).getByTestId('buttonSignUp').click();
    await verifyMobile(page, shop, '81234567890');
    await fillDetails(page);
    await pressMain(page, 'SignUp');
    await button(page.getByRole('dialog'), 'Skip').click();
    await pressMain(page, 'ThankYou');
    await page.getByTestId('viewMainTabHomeBtn').click();

    await button(page, /Jalan Pasar 48, Menteng/).click();
    await button(page, 'District, Menteng').waitFor();
    await button(page, 'Save and deliver here').click();
    await expressPageCloses(page);
    await button(page, /Jakarta/).waitFor();
  },
);

journey('a member changes from their address to another area', { member: mei }, async (page, shop) => {
  await openExpress(page, 'home');
  await expressPage(page)
    .getByRole('radio', { name: /Garden Road/, checked: true })
    .waitFor();
  await deliver(page);
  const [address] = await addressBook(shop, 'hk');
  const atHome = await backendCart(shop, {}, 'EXPRESS');
  assert.deepEqual([atHome.deliveryMode?.type, atHome.deliveryAddress?.id], ['HOME_EXPRESS', address?.id]);

  await button(page, /Garden Road/).click();
  await page.getByRole('radio', { name: 'Another delivery area' }).click();
  await choose(page, 'Region', 'Kowloon');
  await choose(page, 'District', 'Mong Kok');
  await deliver(page);
  await button(page, /Mong Kok/).waitFor();
  const { deliveryAddress, pickupStore } = await backendCart(shop, {}, 'EXPRESS');
  assert.deepEqual([deliveryAddress, pickupStore?.name], [undefined, 'Tolvary Mong Kok']);
});

journey(
  'an address that was moved out of the delivery area can no longer be selected',
  { member: mei },
  async (page) => {
    await openExpress(page, 'home');
    await button(page, 'Edit').click();
    for (const [name, option] of Object.entries({ province: 'New Territories', district: 'Yuen Long' })) {
      await page.getByTestId('address-form').getByTestId(name).click();
      await page.getByRole('option', { name: option }).click();
    }
    await saveAddress(page);
    await becomes(() => expressPage(page).getByRole('radio').count(), 1);
    await expressPage(page).getByText('Does not reach this address').waitFor();
    await refusedWith(page, DELIVER, 'choose an address or a delivery area');
  },
);

journey(
  'a member in the Philippines saves a first address',
  { market: 'ph', member: mei, path: beforeTheApp },
  async (page, shop) => {
    const [old] = await addressBook(shop, 'ph');
    await askAsMember(shop, mei, `tvyph/users/current/addresses/${old?.id}`, 'DELETE');
    await page.goto(shop.url);
    await openExpress(page, 'home');
    await fillAddressForm(page, 'ph');
    await button(page, 'Save and deliver here').click();
    await expressPageCloses(page);
    const { deliveryAddress, pickupStore } = await backendCart(shop, { market: 'ph' }, 'EXPRESS');
    assert.deepEqual([deliveryAddress?.firstName, pickupStore?.name], ['Lin', 'Tolvary Pasig']);
  },
);

journey('every failure shows an error, and a retry works', { member: mei, hasFailures: true }, async (page, shop) => {
  await page.getByTestId('homePageExpressDelivery').waitFor();
  await shop.fail(
    ...['GET */addresses*', 'GET */fieldOptions*', 'GET */deliverymodes*'].map((match) => ({ match, drop: true })),
  );
  await openExpress(page, 'home');
  await page.getByText('The list could not be loaded').waitFor();
  await shop.fail({ match: 'GET */stores/byAddress*', drop: true });
  await choose(page, 'Region', 'Kowloon');
  await choose(page, 'District', 'Mong Kok');
  // A returning connection loads no addresses over an area that was begun.
  await page.context().setOffline(true);
  await heading(page, 'No connection').waitFor();
  await page.context().setOffline(false);
  await heading(page, 'No connection').waitFor({ state: 'detached' });
  await refusedWith(page, DELIVER, 'Something went wrong');

  await expressPage(page)
    .getByRole('button', { name: /^Try again/i })
    .click();
  await expressPage(page).getByRole('radio', { checked: true }).waitFor();
  await shop.fail({ match: 'PUT */deliverymode*', status: 400, body: { errors: [{ msgCode: 'E110070' }] } });
  await refusedWith(page, DELIVER, 'Express is not offered there');
  await shop.fail();
  await deliver(page);
  await button(page, /Garden Road/).waitFor();
});
