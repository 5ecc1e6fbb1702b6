import assert from 'node:assert/strict';
import { backArrow, button, heading, tab } from '../support/find';
import { journey, type Start } from '../support/journey';
import { becomes } from '../support/wait';
import { field, lettersOf, offerPhoto, watchOpened } from './steps';

const inTown: Start = { geolocation: { latitude: 22.3, longitude: 114.17 }, permissions: ['geolocation'] };

journey(
  'a member finds a contact, and sends a question with a photo',
  { ...inTown, member: 'mei@example.com', link: 'ACCOUNT', hasFailures: true },
  async (page, shop) => {
    await button(page, 'Contact us').click();
    const card = page.getByTestId('contact-detail');
    await card.getByText(/^\d+ km$/).waitFor();
    await button(card, 'Call').waitFor();

    // The map moves to the chosen point, and the maps app is asked for that point.
    const opened = await watchOpened(page);
    const first = await heading(card, /./).innerText();
    await button(page, 'Open in maps').click();
    await page.getByRole('group', { name: 'Map' }).getByRole('button').nth(1).press('Enter');
    await card.getByText(first, { exact: true }).waitFor({ state: 'hidden' });
    await button(page, 'Open in maps').click();
    await becomes(async () => new Set(await opened()).size, 2);
    for (const address of await opened()) assert.match(address, /\/maps\/@22\.\d+,114\.\d+,14z$/);

    await button(page, 'Ask us a question').click();
    await becomes(() => field(page, 'Email').inputValue(), 'mei@example.com');
    await page.getByLabel('What is it about?').first().click();
    await page.getByRole('option', { name: 'Delivery' }).click();
    await field(page, 'Order number').fill('12345');
    await field(page, 'Your message').fill('The box was wet.');
    await offerPhoto(page);
    await button(page, 'Add a photo').click();
    await button(page, 'Remove the photo').waitFor();

    await shop.fail({ match: 'POST */mobileContactUsForm/submit', status: 400, times: 1 });
    await button(page, 'Send').click();
    await button(page, 'OK').click();
    assert.equal(await field(page, 'Your message').inputValue(), 'The box was wet.');

    await button(page, 'Send').click();
    await page.getByText('Thank you', { exact: true }).waitFor();
    await button(page, 'OK').click();
    await card.waitFor();
    assert.deepEqual(await lettersOf(shop), ['mei@example.com: We have your question: The box was wet. (photos: 1)']);

    await button(page, 'Live chat').click();
    await button(page, 'Pharmacist').waitFor();
  },
);

journey(
  'failed lists can be reloaded, and a member without a position sees no distance',
  {
    member: 'mei@example.com',
    link: 'ACCOUNT',
    hasFailures: true,
    faults: [
      { match: 'GET */contactUs/list', status: 400, times: 1 },
      { match: 'GET */staticContent/list', status: 400, times: 1 },
    ],
  },
  async (page) => {
    await button(page, 'Follow us').click();
    await button(page, 'Try again').click();
    const opened = await watchOpened(page);
    await button(page, 'Instagram').click();
    await becomes(opened, ['https://example.com/instagram']);
    await backArrow(page).click();
    await tab(page, 'Account').waitFor();

    await button(page, 'Contact us').click();
    const tip = page.getByText('Allow the app to use your location');
    await tip.waitFor();
    await button(page, 'OK').click();
    await button(page, 'Ask us a question').waitFor();
    await button(page, 'Try again').click();
    const card = page.getByTestId('contact-detail');
    await heading(card, /./).waitFor();
    assert.doesNotMatch(await card.innerText(), / km/);
    await button(page, 'Show my location').click();
    await tip.waitFor();
    await button(page, 'OK').click();
  },
);

for (const [market, language, entry, address] of [
  ['id', 'en-ID', 'Live chat', '/chat/messenger'],
  ['vn', 'en-VN', 'Contact us', '/faq'],
] as const) {
  journey(`a market may have a web page for "${entry}"`, { market, language, link: 'ACCOUNT' }, async (page) => {
    await button(page, entry).click();
    await page.locator(`iframe[src*="${address}"]`).waitFor();
    await backArrow(page).click();
    await tab(page, 'Account').waitFor();
  });
}
