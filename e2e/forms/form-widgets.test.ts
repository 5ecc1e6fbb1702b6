import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { captchaPhrase } from '../../backend/forms/captcha';
import { button, link } from '../support/find';
import { journey } from '../support/journey';
import { codeSentTo } from '../support/outbox';
import { becomes } from '../support/wait';
import { choose, codeField, picker } from './widgets';

const form = 'DEBUGFORM/sampleWidgetsForm';
const photo = {
  name: 'dot.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==',
    'base64',
  ),
};

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const answer = (page: Page, question: string, name: string, checked?: boolean) =>
  page.getByRole('radiogroup', { name: question }).getByRole('radio', { name, exact: true, checked });
const terms = (page: Page) => page.getByRole('checkbox', { name: 'I agree to the terms of use' });
const hasFocus = (control: Locator) => control.and(control.page().locator(':focus')).waitFor();
const received = async (page: Page) => JSON.parse(await page.getByTestId('form-answer').innerText()).received;

/** Reads the captcha's picture, once it is another than that of the token `but`. */
async function readCaptcha(page: Page, but = 'none') {
  const picture = page.locator(`img[src*="/captchas/"]:not([src*="${but}"])`).first();
  const token = /captchas\/([\w-]+)/.exec((await picture.getAttribute('src')) ?? '')?.[1] ?? '';
  return { token, phrase: captchaPhrase(token) };
}

/** From the start of a journey: the browser must be told before a press opens its file dialog. */
const offerPhoto = (page: Page) => page.on('filechooser', (chooser) => chooser.setFiles(photo));

async function fillRequired(page: Page) {
  await answer(page, 'Title', 'Mrs').click();
  await field(page, 'First name').fill('Lin');
  await field(page, 'Mobile number').fill('6123 9876');
  await picker(page, 'Date of birth').click();
  await button(page, 'Confirm').click();
  await choose(page, 'Region', 0);
  await choose(page, 'District', 0);
  await field(page, 'Characters in the picture').fill((await readCaptcha(page)).phrase);
  await terms(page).click();
}

journey(
  'every widget is filled in by mouse',
  { link: `${form}?latitude=22.3&longitude=114.17`, hasFailures: true },
  async (page, shop) => {
    offerPhoto(page);
    await fillRequired(page);
    await choose(page, 'Country code', '+853');
    await page.getByLabel('Map of the address').waitFor();

    // Choosing the same region again keeps its district; another region empties it.
    const district = await picker(page, 'District').getAttribute('aria-label');
    await choose(page, 'Region', 0);
    await button(page, district ?? '').waitFor();
    await choose(page, 'Region', 1);
    await button(page, 'District').waitFor();
    await choose(page, 'District', 0);

    await picker(page, 'Date of birth').click();
    await page.getByRole('option', { name: 'March' }).click();
    await button(page, 'Confirm').click();

    await picker(page, 'Floor and unit').click();
    await page.getByRole('searchbox').fill('28');
    await page.getByRole('option', { name: '288/F' }).click();
    await page.getByRole('checkbox', { name: /Night Cream/ }).click();
    await page.getByRole('checkbox', { name: /Serum/ }).click();
    await button(page, 'Add a photo').click();
    await button(page, 'Remove the photo').waitFor();
    await answer(page, 'Offers by email', 'Yes').click();
    await answer(page, 'Opt out of all offers', 'No', true).waitFor();

    // The terms open over the form, which keeps what was typed.
    await link(page, 'Terms of Use').click();
    await page.getByRole('heading', { name: 'Terms of Use' }).waitFor();
    await page.goBack();

    const old = await readCaptcha(page);
    await button(page, 'New picture').click();
    const { phrase } = await readCaptcha(page, old.token);
    await button(page, 'Send').click();
    await hasFocus(field(page, 'Characters in the picture'));
    await field(page, 'Characters in the picture').fill(phrase);
    await button(page, 'Send').click();

    await page.getByRole('dialog').getByText('61239876').waitFor();
    await codeField(page).fill(await codeSentTo(shop, '61239876'));
    const sent = await received(page);
    assert.match(sent.photo, /^data:image\/png;base64,iVBOR/);
    assert.match(sent.dateOfBirth, /^\d{4}-03-01$/);
    assert.deepEqual(
      [sent.titleCode, sent.mobileNumberCountryCode, sent.floor, sent.productCode, sent.promotions, sent.terms],
      ['MRS', '853', 'F288', '400021, 400020', ['EMAIL'], 'true'],
    );
  },
);

journey('every widget can be filled in by keyboard only', { link: form, hasFailures: true }, async (page, shop) => {
  offerPhoto(page);
  const { keyboard } = page;
  const press = async (...keys: string[]) => {
    for (const key of keys) await keyboard.press(key);
  };
  const tabTo = async (control: Locator) => {
    await control.waitFor();
    for (let presses = 0; presses < 30; presses++) {
      if (await control.evaluate((element) => element === document.activeElement)) return;
      await press('Tab');
    }
    assert.fail(`Tab does not reach ${control}`);
  };
  const open = async (label: string, list = label) => {
    await tabTo(picker(page, label));
    await press('Enter');
    await hasFocus(page.getByRole('listbox', { name: list }));
  };
  const take = async (label: string) => {
    await press('Enter');
    await hasFocus(picker(page, label));
  };

  await tabTo(answer(page, 'Title', 'Mr'));
  await press('Space', 'Tab');
  await keyboard.type('Lin');
  await open('Country code');
  await keyboard.type('853');
  await take('Country code');
  await press('Tab');
  await keyboard.type('61239876');

  await open('Date of birth', 'Year');
  await keyboard.type('1988');
  await press('Tab', 'ArrowDown');
  await take('Date of birth');

  await open('Region');
  await press('Escape');
  await hasFocus(button(page, 'Region'));
  for (const label of ['Region', 'District']) {
    await open(label);
    await press('ArrowDown');
    await take(label);
  }
  await open('Floor and unit');
  await keyboard.type('17');
  await press('ArrowDown', 'ArrowDown');
  await take('Floor and unit');

  await tabTo(field(page, 'Your message'));
  await keyboard.type('One\nTwo');
  await tabTo(button(page, 'Add a photo'));
  await press('Enter');
  await hasFocus(button(page, 'Remove the photo'));
  await tabTo(answer(page, 'Opt out of all offers', 'No'));
  await press('Space');
  await tabTo(field(page, 'Characters in the picture'));
  await keyboard.type(`${(await readCaptcha(page)).phrase}\n`);
  await hasFocus(terms(page));
  await press('Space');
  await tabTo(button(page, 'Send'));
  await press('Enter');

  // A wrong code is said so and emptied, and the next one can be typed at once.
  const code = await codeSentTo(shop, '61239876');
  await page.getByRole('timer').waitFor();
  await hasFocus(codeField(page));
  await keyboard.type(code === '000000' ? '111111' : '000000');
  await page.getByRole('dialog').getByRole('alert').waitFor();
  assert.equal(await codeField(page).inputValue(), '');
  await keyboard.type(code);

  const sent = await received(page);
  assert.match(sent.photo, /^data:image\/png/);
  assert.deepEqual(
    [sent.titleCode, sent.mobileNumberCountryCode, sent.dateOfBirth, sent.floor, sent.message, sent.promotions],
    ['MR', '853', '1988-02-01', 'F171', 'One\nTwo', ['EMAIL', 'SMS']],
  );
});

journey(
  'the code sheet stays open after a failed request, a changed number and a resend',
  { link: form, hasFailures: true },
  async (page, shop) => {
    await fillRequired(page);
    await page.route(/otp/i, (route) => route.fulfill({ status: 400, json: {} }), { times: 1 });
    await button(page, 'Send').click();
    await button(page, 'OK').click();
    assert.equal(await codeField(page).count(), 0);

    await button(page, 'Send').click();
    await page.getByRole('dialog').getByText('61239876').waitFor();
    await button(page, 'Close').click();

    // This reply allows a new code at once.
    await page.route(
      /otp/i,
      async (route) => route.fulfill({ json: { ...(await (await route.fetch()).json()), smsTimespan: 0 } }),
      { times: 1 },
    );
    await field(page, 'Mobile number').fill('61230000');
    await button(page, 'Send').click();
    await page.getByRole('dialog').getByText('61230000').waitFor();
    await page
      .getByRole('dialog')
      .getByRole('button', { name: /again|resend|new code/i })
      .click();
    await page.getByRole('timer').waitFor();
    await codeField(page).fill(await codeSentTo(shop, '61230000'));
    assert.equal((await received(page)).otpVerify.target, '61230000');
  },
);

const variants = 'DEBUGFORM/sampleVariantsForm';

journey(
  'a step that is not needed is left out, and a failed captcha can be reloaded',
  { link: variants, hasFailures: true },
  async (page, shop) => {
    await field(page, 'Mobile number').fill('61239876');
    await button(page, 'Get code').click();
    await page.getByRole('button', { name: 'Verified', disabled: true }).waitFor();
    await becomes(() => field(page, 'Language').inputValue(), 'Thai');

    await picker(page, 'Member since').click();
    await page.getByRole('option', { name: 'January' }).click();
    await button(page, 'Confirm').click();
    await answer(page, 'Card', 'None').click();

    await shop.fail({ match: 'GET *captcha*', status: 400, times: 1 });
    await button(page, 'Send').click();
    await button(page, 'OK').click();
    await button(page, 'New picture').click();
    await field(page, 'Characters in the picture').fill((await readCaptcha(page)).phrase);
    await button(page, 'Send').click();
    const sent = await received(page);
    assert.match(sent.since, /^\d{4}-01-01$/);
    assert.deepEqual([sent.isocode, sent.card, sent.memberCardNum], ['th', 'NONE', undefined]);
  },
);

journey('a sample card shows where its number is printed', { link: variants }, async (page) => {
  await field(page, 'Mobile number').fill('61239876');
  await answer(page, 'Card', 'Plastic').click();
  await button(page, 'Send').click();
  await page.getByRole('button', { name: /where/i }).click();
  await page.getByRole('dialog').getByText('on the back of your card').waitFor();
});
