import { Bare, type Calls } from '../call';
import { CAMPAIGN_ID, campaigns } from '../foundation/content';
import { questionList } from '../foundation/questions';
import { claimResult, mailResult, saveResult } from '../foundation/results';
import { suggest } from '../foundation/suggest';
import { notFound, Refusal } from '../refusal';

/** For calls that only report something: the stand-in validates and discards it. */
function accept(isSound: boolean) {
  if (!isSound) throw new Refusal('E400', 'The request is malformed');
  return {};
}

export const foundationFinderCalls = {
  getFoundationFinderCampaign: campaigns,
  getFoundationQuestionList: (call) => {
    if (Number(call.path.campaignId) !== CAMPAIGN_ID) throw notFound('The campaign');
    return questionList(call);
  },
  postFoundationFinderMobileSuggestion: (call) => new Bare(suggest(call)),
  postFoudationResultSave: saveResult,
  postFoundationFinderResultEmail: mailResult,
  postFoundationFinderUserUpdate: claimResult,
  postFoundationFinderAnswer: ({ body }) => accept(Array.isArray(body.questionAnswerPair)),
  postFoundationFinderFeedback: ({ body }) => accept([1, 2, 3, 4, 5].includes(body.rating)),
  postFoundationProductLike: ({ body }) => accept([0, 1].includes(body.isLike)),
} satisfies Calls;
