import { allLanguages } from '@/config/language/languages';
import type { Call, Calls } from '../../call';
import { Refusal } from '../../refusal';
import { categories, mainCategories } from '../../shop/categories';
import { inLanguage, type Text } from '../../shop/languages';

/** The recommendation service does not know the shopper's language: it sends all, under its own codes. */
const namesOf = (name: Text): [field: string, name: string][] =>
  allLanguages.map(({ plain, market }) => {
    const code = plain === 'en' || plain.includes('_') ? plain.toLowerCase() : `${plain}_${market}`;
    return [`category_name_${code}`, inLanguage(name, plain)];
  });

const concerns = mainCategories
  .slice(0, 9)
  .map(({ code, name }) => ({ category_code: code, ...Object.fromEntries(namesOf(name)) }));

function keepChoice({ shop, body }: Call, who: unknown) {
  const { categoryCode, taggings, timestamp } = body;
  if (typeof who !== 'string' || !who) throw new Refusal('E400', 'The choice names no member');
  if (!categories.has(categoryCode)) throw new Refusal('E400', `There is no category "${categoryCode}"`);
  if (!Array.isArray(taggings) || !Number.isInteger(timestamp)) throw new Refusal('E400', 'Tags or time are missing');
  shop.chosenInterests.set(who, { categoryCode, taggings, timestamp });
  return { success: true };
}

/** The interests that members have chosen. */
export const interestCalls = {
  getInterestSelection: () => ({ category: concerns }),
  postCheckLongAbsence: ({ shop, body: { 'X-JWT-HASH': who } }) => ({
    isLongAbsence:
      !shop.chosenInterests.has(who) && shop.members.some((one) => one.wasAway && who === `hash-${one.uid}`),
  }),
  postInterestPreference: (call) => keepChoice(call, call.body['X-JWT-HASH']),
  postRegisterInterestPreference: (call) => keepChoice(call, call.body.memberNumber),
} satisfies Calls;
