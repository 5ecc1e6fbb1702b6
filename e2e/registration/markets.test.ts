import { answerAlert, greeting, openSignIn, registers, signInByPassword, signOut } from '../login/sign-in';
import { button, tiles } from '../support/find';
import { journey } from '../support/journey';
import { becomes } from '../support/wait';
import { fillDetails, NEW_PASSWORD, pressMain, verifyMobile } from './sign-up';

// Hong Kong and Singapore have their own pages and journeys.
const markets = [
  { market: 'tw', language: 'zh-TW', mobile: '912345678', asksForCard: true },
  { market: 'ph', language: 'en-PH', mobile: '9171234567', asksForCard: true },
  { market: 'my', language: 'en-MY', mobile: '123456789' },
  { market: 'th', language: 'en-TH', mobile: '812345678' },
  { market: 'id', language: 'en-ID', mobile: '81234567890' },
  { market: 'vn', language: 'en-VN', mobile: '912345678', email: '' },
] as const;

for (const row of markets) {
  const { market, language, mobile } = row;
  const email = 'email' in row ? row.email : 'lin@example.com';
  journey(
    `a guest in ${market} registers with their bag, signs out and signs in again`,
    // Taiwan's backend responds with 404 for a member without a transaction password.
    { market, language, link: 'SEARCH/::code:400080', hasFailures: market === 'tw' },
    async (page, shop) => {
      const badge = () => page.getByTestId('buttonMyBag').last().innerText();
      const tile = tiles(page).last();
      await button(tile, /^(Add to bag|加入購物)/).click();
      await becomes(badge, '1');
      await button(tile, /^(Add to wish list|加入願望)/).click();
      await registers(page).getByTestId('buttonSignUp').click();
      if ('asksForCard' in row) await page.getByTestId('joinnow_no_text').click();
      await verifyMobile(page, shop, mobile);
      await fillDetails(page, email);
      await pressMain(page, 'SignUp');

      if (market === 'th') await answerAlert(page, /bag/, 'Keep them');
      if (market === 'id') await button(page.getByRole('dialog'), 'Skip').click();
      if (market === 'vn') await page.getByText('Your online account is ready.').waitFor();
      await pressMain(page, 'ThankYou');
      await page.getByTestId('ThankYou').waitFor({ state: 'detached' });
      await becomes(badge, '1');

      await button(page, /^(Back|返回)$/)
        .last()
        .click();
      await signOut(page);
      if (market === 'ph') await page.getByTestId('closeAdsBtn').click();
      await openSignIn(page);
      await signInByPassword(page, email || mobile, NEW_PASSWORD);
      await greeting(page, 'Lin').waitFor();
    },
  );
}
