import assert from 'node:assert/strict';
import texts from '@/texts/controls.json';
import { button } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { agreesWithBackend, type Bags, bagLines, bagTotal, goods, mei, openBag } from './bag';

const lines: Bags['lines'] = [
  [goods.twoSave20, 1],
  [goods.ofSupplier('S01'), 1],
  [goods.ofSupplier('S02'), 1],
];

const markets = [
  ['hk', 'en_HK-HK'],
  ['tw', 'zh-TW'],
  ['sg', 'en-SG'],
  ['my', 'en-MY'],
  ['ph', 'en-PH'],
  ['th', 'th-TH'],
  ['id', 'id-ID'],
  ['vn', 'vi-VN'],
] as const;

const plus = new RegExp(`^(${Object.values(texts.controls_quantity_button_more).join('|')})`);

for (const [market, language] of markets) {
  const start = { market, language, member: mei, path: beforeTheApp };
  journey(
    `${market}: a bag of three suppliers agrees with the backend, also after a change`,
    start,
    async (page, shop) => {
      await openBag(page, shop, { market, lines });
      const before = await agreesWithBackend(page, shop, { market });
      const summary = page.getByTestId('bag-summary');
      for (const { supplier } of before.consignmentDeliveries?.slice(1) ?? []) {
        await summary.getByText(supplier?.name ?? '').waitFor();
      }

      await button(bagLines(page).first(), plus).click();
      await bagTotal(page)
        .getByText(before.amountToPay?.formattedValue ?? '', { exact: true })
        .waitFor({ state: 'detached' });
      const after = await agreesWithBackend(page, shop, { market });
      assert.equal(after.totalUnitCount, 4);
      await summary.getByText(`-${after.productDiscounts?.formattedValue}`).first().waitFor();
    },
  );
}
