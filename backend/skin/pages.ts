import { Hono } from 'hono';
import { escapeText } from '../pictures/svg';
import { style } from '../web-shop/pages';
import { pointsIn } from './photo';
import { skincare } from './routine';
import { SELFIE, scanPage } from './scan-page';

/** The web pages of the two skin analysers. */
export const skinPages = new Hono();

skinPages.get('/glowscan/scan', (c) =>
  c.html(scanPage(c.req.header('lang') ?? c.req.query('lang'), { points: pointsIn(SELFIE) })),
);

// Only the Philippines have it, so it is in English. It starts with the result: the app only needs its links.
skinPages.get('/skin-analyser', (c) => {
  const rows = skincare
    .slice(0, 3)
    .map(
      ({ code, name, variants }) =>
        `<li><a href="/p/${code}"><img alt="" src="/medias/products/${variants[0].code}-front.svg">${escapeText(name[0])}</a></li>`,
    );
  return c.html(`<!DOCTYPE html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Skin analyser</title><style>${style}</style><h1>Your skin is a little dry</h1>
<p>A gentle cleanser keeps its moisture in. These will help:</p><ul>${rows.join('')}</ul>
<a class="button" href="/lc/skincare">All skin care</a><a class="button" href="/privacy-policy">Privacy policy</a>`);
});
