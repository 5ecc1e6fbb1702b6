import assert from 'node:assert/strict';
import { submitPassword } from '../login/sign-in';
import { button, heading } from '../support/find';
import { journey } from '../support/journey';

journey(
  'a guest walks through the campaign, signs in from its page, and shares as a member',
  { market: 'sg', link: 'HBA' },
  async (page) => {
    await heading(page, 'Go green with us').waitFor();
    await button(page, 'Join in').click();
    await page.getByRole('timer').getByText('23').waitFor();
    await button(page, 'Join in').click();
    await button(page, 'Play now').click();

    const campaign = page.frameLocator('iframe');
    await campaign.getByRole('link', { name: 'Sign in' }).click();
    await submitPassword(page, 'mei@example.com');
    await campaign.getByText('Thank you, Mei!').waitFor();

    const [badge] = await Promise.all([page.waitForEvent('download'), campaign.getByText('Share my badge').click()]);
    assert.equal(badge.suggestedFilename(), 'shared.png');
    await campaign.getByText('Get the stickers').click();
    await page.waitForFunction('vendorRecord.of("WhatsappStickers").length === 1');

    await campaign.getByText('Close').click();
    await button(page, 'Join in').click();
    await heading(page, 'Go green with us').waitFor();
  },
);
