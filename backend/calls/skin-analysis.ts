/*
 * Leads from a photo and a few answers to a skin analysis, and from there to routines and promoted
 * products. skinAnalystAPI stores each result in the shop under a new id, and later calls that
 * name this id go through requireAnalysis. A guest's analysis has no owner until
 * postBeautyProfileUserUpdate assigns it to the member who has signed in.
 */
import { randomUUID } from 'node:crypto';
import type { SkinAnswers } from '@/records/skin-analysis';
import { Bare, type Call, type Calls } from '../call';
import { Refusal } from '../refusal';
import { acneFindings } from '../skin/acne';
import { analyse } from '../skin/analyse';
import { contentRecord } from '../skin/content';
import { pointsIn, sizeOf } from '../skin/photo';
import { ages, choices, questionList } from '../skin/questions';
import { promotedFor, routinesFor } from '../skin/routine';

/** The minimum size in pixels for finding a face. */
const SMALLEST_PHOTO = 200;

/** The Base64 part of a picture's data URL. */
function requirePicture(address: unknown): string {
  // Keeps what follows the comma: "data:image/png;base64,AAAA" gives "AAAA". A missing value
  // becomes the text "undefined", which does not match and is refused as well.
  const image = /^data:image\/\w+;base64,(.+)$/.exec(String(address))?.[1];
  if (!image) throw new Refusal('4001', 'This is no picture');
  return image;
}

function requireAnswers({ gender, age, skinType, skinSensitive }: SkinAnswers): SkinAnswers {
  const isKnown =
    choices.GENDER.includes(gender) &&
    choices.SKIN_TYPE.includes(skinType) &&
    choices.SKIN_SENSITIVE.includes(skinSensitive);
  // Both limits are allowed ages. An age sent as text, such as "30", is no integer and is refused.
  const isOfAge = Number.isInteger(age) && age >= ages.answerLowerLimit && age <= ages.answerUpperLimit;
  if (!isKnown || !isOfAge) throw new Refusal('4002', 'These are no answers to the questions');
  // Built anew from the four fields, because the whole request body is passed in and its other
  // fields must not be stored as answers.
  return { gender, age, skinType, skinSensitive };
}

/** Only the member can use their analysis. */
function requireAnalysis({ shop, member, body }: Call) {
  const analysis = shop.skinAnalyses.find(({ analysisId }) => analysisId === body.analysisId);
  // An analysis without an owner can be used by its id alone, which a guest needs. One of another
  // member is refused just like a missing one.
  if (!analysis || (analysis.owner && analysis.owner !== member?.uid)) throw new Refusal('4004', 'No such analysis');
  return analysis;
}

export const skinAnalysisCalls = {
  glowscanImageAPI({ body }) {
    const imageurl = requirePicture(body.image);
    const size = sizeOf(Buffer.from(imageurl, 'base64'));
    // The shorter side counts: 1000 by 199 pixels gives NO_FACE, 200 by 200 passes. A picture
    // whose size cannot be read is answered the same way.
    if (!size || Math.min(size.width, size.height) < SMALLEST_PHOTO) return new Bare({ status: 'NO_FACE' });
    return new Bare({ status: 1000, imageurl, points: pointsIn(size) });
  },
  glowscanQuestionListAPI: questionList,
  skinAnalystAPI({ shop, member, body }) {
    // The answers and the picture are checked before the push, so a refused request leaves no
    // analysis behind.
    const answers = requireAnswers(body);
    const result = analyse(answers, requirePicture(body.facePicture));
    const analysisId = randomUUID();
    shop.skinAnalyses.push({ analysisId, owner: member?.uid, date: shop.now(), answers, result });
    return { analysisId, ...result };
  },
  glowscanRoutineAPI(call) {
    // The tags say enough of an analysis that came without an id.
    if (call.body.analysisId !== '') requireAnalysis(call);
    // A tag is a name and a value around a colon: "skintype:oily" gives "oily". The skin type
    // falls back to normal, while a missing analyst tag is passed on as undefined.
    const tags: string[] = Array.isArray(call.body.tag) ? call.body.tag : [];
    const tagged = (name: string) => tags.find((tag) => tag.startsWith(`${name}:`))?.slice(name.length + 1);
    return routinesFor(call, tagged('skintype') ?? 'normal', tagged('analyst'));
  },
  glowscanProductPromotionAPI: (call) => promotedFor(call, call.query.type),
  /** A guest's analysis is assigned to them after the sign-in. */
  postBeautyProfileUserUpdate(call) {
    if (!call.member) throw new Refusal('4003', 'Only members keep results');
    // The lookup also checks the owner, so a member can claim a guest's analysis but not that of
    // another member.
    requireAnalysis(call).owner = call.member.uid;
    return {};
  },
  glowscanEmailAPI({ shop, body }) {
    // Asks for a single @, no spaces and an ending such as ".com" before a message goes to the
    // outbox.
    if (!/^[^@\s]+@[^@\s]+\.\w+$/.test(body.email)) throw new Refusal('4005', 'This is no email address');
    shop.outbox.send({ channel: 'EMAIL', to: body.email, text: 'Your Glowscan routine' });
    return {};
  },
  glowscanAcnePointAPI: acneFindings,
  glowscanHomepageAPI: ({ market, path }) => ({ configJson: contentRecord(path.key ?? '', market.id) }),
} satisfies Calls;
