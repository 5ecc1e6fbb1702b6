import assert from 'node:assert/strict';
import { beforeTheApp, journey } from './journey';
import { checkPage } from './page-check';

journey('the page check at the end of a journey finds each kind of problem', { path: beforeTheApp }, async (page) => {
  await page.route('**/empty', (route) => route.fulfill({ contentType: 'text/html', body: '' }));
  await page.goto(new URL('/empty', page.url()).href);
  await page.setContent(`
    <div id="root">
      <p>home_button_bottom_home, BP_100 and some_code</p>
      <p>HK$NaN for {R1} of Nanogel</p>
      <p hidden>Invalid Date</p>
      <button aria-label="Remove undefined"></button>
      <button></button>
    </div>`);
  assert.deepEqual(
    (await checkPage(page)).map((finding) => finding.replace(/ \(.*/, '')),
    [
      'raw text key: home_button_bottom_home',
      'unfilled placeholder: {R1}',
      'raw value: NaN',
      'raw value: undefined',
      'button-name',
    ],
  );
  await page.setContent('');
});
