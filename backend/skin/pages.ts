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

// Only the Philippines have it, so it speaks English. It begins at its result: the app's part is its links.
skinPages.get('/skin-analyser', (c) => {
  const links = skincare
    .slice(0, 3)
    .map(
      ({ code, name, variants }) =>
        `<p><a href="/p/${code}" style="display:flex;align-items:center;gap:12px">` +
        `<img alt="" width="72" height="72" src="/medias/products/${variants[0].code}-front.svg">${escapeText(name[0])}</a></p>`,
    );
  return c.html(`<!DOCTYPE html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Skin analyser</title><style>${style}</style><h1>Your skin is a little dry</h1><p>These will help:</p>${links.join('')}
<p><a href="/lc/skincare">All skin care</a></p><p><a href="/privacy-policy">Privacy policy</a></p>`);
});
