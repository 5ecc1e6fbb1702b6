import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { button } from '../support/find';
import { journey } from '../support/journey';
import { until } from '../support/wait';

const field = (page: Page, label: string) => page.getByLabel(label, { exact: true });
const focused = (page: Page, label: string) => field(page, label).and(page.locator(':focus')).waitFor();
const alert = (page: Page, text: string | RegExp) => page.getByRole('alert').filter({ hasText: text }).waitFor();

journey(
  'a step is filled in, rejected and corrected by keyboard only',
  { link: 'DEBUGFORM/sampleForm', hasFailures: true },
  async (page) => {
    await field(page, 'First name').waitFor();
    await button(page, 'Send').press('Enter');
    await alert(page, 'Please enter your last name.');
    await focused(page, 'First name');

    const entries = {
      'First name': 'Lin',
      'Last name': 'Ho',
      Email: 'mei@example.com',
      Password: 'Shopping2',
      'Password again': 'Shopping2',
      'Referral code': '',
    };
    for (const [label, text] of Object.entries(entries)) {
      await focused(page, label);
      await page.keyboard.type(text);
      await page.keyboard.press('Enter');
    }
    await alert(page, /already/);
    await focused(page, 'Email');
    assert.equal(await field(page, 'Password').inputValue(), 'Shopping2');

    await page.keyboard.press('ControlOrMeta+a');
    await page.keyboard.type('lin@example.com');
    await button(page, 'Send').press('Enter');
    await field(page, 'Street and house number').waitFor();
  },
);

journey(
  'an unknown widget and an invalid pattern leave a form usable, in Thai',
  { market: 'th', language: 'th-TH', link: 'DEBUGFORM/sampleOddForm?firstName=Mali' },
  async (page) => {
    await field(page, 'นามสกุล').fill('Chai');
    await field(page, 'อีเมล').fill('mali');
    await button(page, 'Send').click();
    await alert(page, 'โปรดกรอกอีเมล เช่น name@example.com');
    await field(page, 'อีเมล').fill('mali@example.com');
    await button(page, 'Send').click();
    const { received } = JSON.parse(await page.getByTestId('form-answer').innerText());
    assert.deepEqual(received, { firstName: 'Mali', lastName: 'Chai', email: 'mali@example.com' });
  },
);

journey(
  'a form that did not load can be reloaded',
  { link: 'DEBUGFORM/sampleLongForm', faults: [{ match: 'GET */forms/*', status: 400, times: 1 }], hasFailures: true },
  async (page) => {
    await button(page, 'OK').click();
    await button(page, 'Try again').click();
    await field(page, 'Field 30').pressSequentially('typed at full speed');
    await field(page, 'Field 30').press('Enter');
    await page.getByTestId('form-answer').getByText('typed at full speed').waitFor();
  },
);

/** Whether nothing covers the control, and it ends above a keyboard that leaves so many points of the window. */
const showsAbove = (control: Locator, room: number) =>
  control.evaluate((element, room) => {
    const { x, width, bottom } = element.getBoundingClientRect();
    return bottom <= room && element.contains(document.elementFromPoint(x + width / 2, bottom - 4));
  }, room);

journey(
  'the on-screen keyboard covers neither the field nor the button',
  { link: 'DEBUGFORM/sampleLongForm' },
  async (page) => {
    await field(page, 'Field 8').click();
    // A phone's keyboard shrinks only the visual viewport.
    const room = 420;
    await page.evaluate(`Object.defineProperty(visualViewport, 'height', { value: ${room} });
    visualViewport.dispatchEvent(new Event('resize'))`);
    await until(() => showsAbove(button(page, 'Send'), room));
    await until(() => showsAbove(field(page, 'Field 8'), room));
    await page.keyboard.press('Enter');
    await until(() => showsAbove(field(page, 'Field 9'), room));
  },
);
