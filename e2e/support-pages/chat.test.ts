import assert from 'node:assert/strict';
import { holdBeforeCamera } from '../search/steps';
import { loseAnswers, setClock } from '../support/backend';
import { backArrow, button, heading, toast } from '../support/find';
import { journey } from '../support/journey';
import { becomes, longWait } from '../support/wait';
import { field, lettersOf, offerPhoto } from './steps';

const mei = { member: 'mei@example.com', link: 'LIVECHAT', hasFailures: true, permissions: ['camera'] };

journey(
  'a member chats and sends photos; an unconfirmed message stays in the field, and arrives once',
  mei,
  async (page) => {
    const entry = field(page, 'Write a message');
    // Outside of the page, the text for screen readers says the answers again.
    const room = page.getByRole('main');
    await page.route('**/chat/sessions', (route) => route.abort(), { times: 1 });
    await button(page, 'Orders').click();
    await page.getByText('The chat is not available right now.').waitFor();
    await button(page, 'Try again').click();
    await room.getByText('What can I do for you?').waitFor();

    await loseAnswers(page, '**/chat/sessions/*/items', { times: 4 });
    await entry.fill('Where is my parcel?');
    await button(page, 'Send').click();
    await toast(page, 'The connection was lost').waitFor(longWait);
    await becomes(() => entry.inputValue(), 'Where is my parcel?');
    await entry.press('Enter');
    // Neither the shopper's own words nor what was said before is read again.
    await page.locator('body > [aria-live]', { hasText: /^Orders arrive within two to four days/ }).waitFor();
    assert.equal(await page.getByText('Where is my parcel?').count(), 1);

    await offerPhoto(page);
    await button(page, 'Send a photo').click();
    await button(page, 'Your photo').locator('img[src*="/chat/photos/"]').waitFor();
    await room.getByText('Thank you for the photo').waitFor();

    await holdBeforeCamera(page, 'parcel');
    await button(page, 'Take a photo').click();
    await page.waitForFunction('document.querySelector("video")?.readyState === 4');
    await button(page, 'Photo').click();
    await button(page, 'Your photo').nth(1).click();
    await entry.waitFor({ state: 'hidden' });
    await page.goBack();

    await entry.fill('One more thing');
    await backArrow(page).click();
    await button(page, 'Beauty advice').click();
    assert.equal(await entry.inputValue(), '');
    await backArrow(page).click();
    await button(page, 'Orders').click();
    assert.equal(await entry.inputValue(), 'One more thing');
  },
);

journey('an offline message is confirmed only after it has been received', mei, async (page, shop) => {
  // At night the pharmacists are away.
  await setClock(shop, new Date().setUTCHours(20));
  await button(page, 'Pharmacist').click();
  await becomes(() => field(page, 'Email Address').inputValue(), 'mei@example.com');
  await button(page, 'Send').click();
  await page.getByText('Please fill this in.').waitFor();

  await field(page, 'How can we help you?').fill('May I take both?');
  await offerPhoto(page);
  await button(page, 'Add a photo').click();
  await button(page, 'Remove all photos').waitFor();

  await loseAnswers(page, '**/chat/sessions/*/items', { times: 4 });
  await button(page, 'Send').click();
  await page.getByText('The connection was lost').waitFor(longWait);
  await button(page, 'OK').click();

  await button(page, 'Send').click();
  await heading(page, 'Thank you for your message').waitFor();
  await button(page, 'Done').click();
  await button(page, 'Pharmacist').waitFor();
  await becomes(() => lettersOf(shop), ['mei@example.com: We have your message: May I take both? (photos: 1)']);
});

for (const [market, engine, answer] of [
  ['my', 'hosted messenger', 'I have made a note of it'],
  ['ph', 'bot', 'Orders arrive within'],
] as const) {
  journey(`a guest chats with the ${engine}`, { market, link: 'LIVECHAT' }, async (page) => {
    await button(page, 'Orders').click();
    const chat = page.frameLocator('iframe[title="Orders"]');
    await chat.getByLabel('Message').fill('Hello');
    await chat.getByRole('button', { name: 'Send' }).click();
    await chat.getByText(answer).waitFor();
  });
}
