import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import type { FoundationFinderBrand, FoundationFinderMatch } from '@/records/foundation-finder';
import { MemberSession } from '@/session/member-session';
import type { ChosenAnswer } from './questions/answers';

const notKnown = 'N.A.';

/** Events that carry a question's number in their name. */
export const reportStep = (step: 'QUESTION' | 'ANSWER', index: number): void =>
  FaEventLog.sendFAEventLog(FaEventName[`FOUNDATION_${step}_N`].replace('{n}', String(index + 1)));

type Deed = 'SUBMIT' | 'RECOMMEND' | 'ADDTOCART' | 'COUPON' | 'EMOJI' | 'STARTOVER';

/** Events that have one name for members and another for guests. */
export function reportMemberEvent(deed: Deed, parameters?: Record<string, string>): void {
  const who = MemberSession.isLogin() ? 'MEMBER' : 'GUEST';
  FaEventLog.sendFAEventLog(FaEventName[`FOUNDATION_RESULT_${who}_${deed}`], parameters);
}

export function reportShade(shade?: FoundationFinderMatch | null): void {
  const product = {
    product_id: shade?.base_product_code || notKnown,
    product_name: shade?.title || notKnown,
    brand_name: shade?.brand || notKnown,
  };
  InsiderTracker.sendEvent(InsiderStringKey.foundationResult, {
    ...product,
    image_url: shade?.image || notKnown,
    product_price: shade?.original_price ?? notKnown,
  });
  for (const [name, value] of Object.entries(product)) InsiderTracker.setCustomAttribute(`foundation_${name}`, value);
}

/** The name under which the answers to a question are reported, and the question's key. */
const concerns = {
  skin_type: 'skin_type',
  skin_concern: 'skin_concerns',
  skin_treatment: 'treatment_benefits',
  makeup_style: 'style',
};

export function reportConcerns(chosen: ChosenAnswer[]): void {
  if (chosen.length === 0) return;
  const titlesOf = (key: string) =>
    chosen.flatMap(({ question, answer }) => (question.key.toLowerCase() === key ? [answer.title] : [])).join(', ');
  const named = (whenNone: string) =>
    Object.fromEntries(Object.entries(concerns).map(([name, key]) => [name, titlesOf(key) || whenNone]));
  InsiderTracker.sendEvent(InsiderStringKey.foundationConcern, named(notKnown));
  for (const [name, value] of Object.entries(named(notKnown))) InsiderTracker.setCustomAttribute(name, value);
  FaEventLog.sendModifaceCustomEventLog(FaEventName.FOUNDATION_CONCERN, named(''));
}

export function reportBrand({ name }: FoundationFinderBrand): void {
  const brand_name = name || notKnown;
  InsiderTracker.sendEvent(InsiderStringKey.foundationResultOtherBrand, { brand_name });
  InsiderTracker.setCustomAttribute('foundation_fliter_brand_name', brand_name);
}
