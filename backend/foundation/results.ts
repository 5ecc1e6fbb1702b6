import { randomUUID } from 'node:crypto';
import type { Call } from '../call';
import { notFound, Refusal } from '../refusal';
import { findVariant } from '../shop/products';
import type { FoundationResult } from '../state/foundation-results';

export function saveResult({ shop, member, body }: Call) {
  const [lighter, best, darker] = [body.lighter, body.best, body.darker].map(
    (shade) => findVariant(shade?.product_code)?.code,
  );
  if (!lighter && !best && !darker) throw new Refusal('E400', 'The result has no shade');
  const id = randomUUID();
  shop.foundationResults.push({ id, owner: member?.uid, date: shop.now(), shades: { lighter, best, darker } });
  return { resultId: id };
}

function named({ shop, body }: Call): FoundationResult {
  const result = shop.foundationResults.find(({ id }) => id === body.resultId);
  if (!result) throw notFound('The result');
  return result;
}

export function claimResult(call: Call) {
  const result = named(call);
  if (!call.member) throw new Refusal('E400', 'Only a member can claim a result');
  if (result.owner && result.owner !== call.member.uid) throw notFound('The result');
  result.owner = call.member.uid;
  return {};
}

/** A result's shades, in the beauty profile's format. */
export function shadesIn(call: Call, { shades }: FoundationResult) {
  const [lighter, best, darker] = [shades.lighter, shades.best, shades.darker].map((code) => {
    const variant = findVariant(code);
    if (!variant) return undefined;
    const { product, shade } = variant;
    return {
      productCode: variant.code,
      colorCode: shade?.hex,
      brand: product.brand.name,
      name: call.text(product.name),
    };
  });
  return { lighter, best, darker };
}

export const latestResultOf = ({ shop, member }: Call): FoundationResult | undefined =>
  member && shop.foundationResults.findLast(({ owner }) => owner === member.uid);

export function mailResult(call: Call) {
  const to = String(call.body.recipientEmail);
  if (!/^.+@[^@\s]+\.[^@\s]+$/.test(to)) throw new Refusal('E400', 'That is no email address');
  const { best, lighter, darker } = shadesIn(call, named(call));
  const shade = best ?? lighter ?? darker;
  const link = `${call.origin}/${call.market.id}/PDP/${shade?.productCode}`;
  call.shop.outbox.send({ channel: 'EMAIL', to, text: `Your foundation: ${shade?.brand} ${shade?.name}`, link });
  return {};
}
