import { Hono } from 'hono';
import { cardForm, cardProblem } from '../partners/gateway-forms';
import { framed } from '../partners/page-frame';
import { isDeclined, maskCard } from '../shop/cards';
import { price } from '../shop/markets';
import type { Shop } from '../state/shop';
import { totalOf } from './basket';
import { settle } from './payments';
import { speaker } from './words';

/** The payment providers of Scan and Go: the card gateway's page, and Alipay's notification to the shop. */
export function scanAndGoGateway(currentShop: () => Shop) {
  const payerOf = (payId: unknown) =>
    [...currentShop().scanAndGo.shoppers.values()].find(({ payment }) => payment && payment.id === payId);
  const app = new Hono();

  app.post('/pay', async (c) => {
    const { payId, langId } = await c.req.parseBody();
    const { language, say } = speaker(String(langId));
    const shopper = payerOf(payId);
    const show = (summary: string, body: string) =>
      c.html(
        framed({
          language,
          provider: 'Harbour Pay',
          tint: '#2B3A8C',
          summary: `<p>${say('secure')}</p>${summary}`,
          body,
        }),
      );
    if (shopper?.payment?.state !== 'pending') return show('', `<main><h2>${say('expired')}</h2></main>`);
    const { id, lines, card } = shopper.payment;
    const amount = price(shopper.market, totalOf(lines, shopper.market)).formattedValue ?? '';
    const action = `/SAG/gateway/answer/${id}?langId=${encodeURIComponent(String(langId))}`;
    return show(`<b>${amount}</b>`, cardForm(say, action, amount, card));
  });

  app.post('/answer/:payId', async (c) => {
    const { say } = speaker(c.req.query('langId'));
    const shopper = payerOf(c.req.param('payId'));
    const payment = shopper?.payment;
    if (!shopper || !payment) return c.json({ problem: say('expired') });
    const answer = (await c.req.json().catch(() => undefined)) ?? {};
    const text = (name: string) => String(answer[name] ?? '').replace(/\s/g, '');
    if (answer.outcome === 'paid' && !payment.card) {
      const problem = cardProblem(text('card'), text('expiry'), text('cvc'), currentShop().now());
      if (problem) return c.json({ problem: say(problem) });
      payment.card = maskCard(text('card'));
    }
    const verdict = isDeclined(payment.card) ? 'declined' : 'paid';
    settle(currentShop(), shopper, answer.outcome === 'paid' ? verdict : 'cancelled');
    const end =
      payment.state === 'cancelled' ? 'action-cancel' : `responseCode=${payment.state === 'paid' ? '00' : '05'}`;
    return c.json({ url: `/SAG/gateway/return?${end}` });
  });

  app.get('/return', (c) => c.html('<!DOCTYPE html><title>Scan &amp; Go</title>'));

  app.post('/alipay/:payId', async (c) => {
    const shopper = payerOf(c.req.param('payId'));
    if (shopper?.payment?.kind !== 'ALIPAY_APP') return c.notFound();
    const { outcome } = await c.req.json().catch(() => ({}));
    settle(currentShop(), shopper, outcome === 'paid' || outcome === 'cancelled' ? outcome : 'declined');
    return c.json({ ok: true });
  });
  return app;
}
