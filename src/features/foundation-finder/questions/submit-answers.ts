import { delay } from '@/basics/delay';
import type {
  FinderResults,
  FoundationFinderQuestion,
  FoundationFinderSuggestionRequest,
} from '@/records/foundation-finder';
import { dispatch } from '@/store/current-store';
import { FoundationFinderActions } from '@/store/foundation-finder/actions';
import { PdpActions } from '@/store/pdp/actions';
import { reportMemberEvent } from '../analytics';
import type { FoundationFinderFlowParams, FoundationResultParams } from '../routes';
import { askForSuggestion, firstRequest, isSuggestion } from '../suggestion';
import { type Answers, type ChosenAnswer, chosenAnswers, idPairsOf } from './answers';

/** After a quick reply the loading screen stays for this time, so that it can be read. */
const EXTRA_WAIT = 1000;

/** Resolves with the shades for the answers, or with null. Answers that led to shades are reported. */
export async function askForShades(
  payload: FoundationFinderSuggestionRequest,
  chosen: ChosenAnswer[],
): Promise<FinderResults | null> {
  const reply = await askForSuggestion(payload);
  if (!isSuggestion(reply)) return null;
  const questionAnswerPair = chosen.map(({ question, answer }) => ({
    questionKey: question.key,
    answerKey: answer.key,
  }));
  dispatch(FoundationFinderActions.postFoundationFinderAnswer({ questionAnswerPair }));
  return reply;
}

/** Requests the shades, and resolves with the parameters of the result page. A failure is a result without shades. */
export async function submitAnswers(
  flow: FoundationFinderFlowParams,
  questions: FoundationFinderQuestion[],
  answers: Answers,
): Promise<FoundationResultParams> {
  const questionAnswerIdPair = idPairsOf(questions, answers);
  const chosen = chosenAnswers(questions, questionAnswerIdPair);
  const filters = chosen.map(({ answer }) => answer.id);
  const payload = firstRequest(filters, flow.image_key);
  reportMemberEvent('SUBMIT');
  dispatch(PdpActions.setFoundationCount(1));
  const start = Date.now();
  const outcome = await askForShades(payload, chosen).then(
    (finderResults) => ({ finderResults }),
    () => ({ finderResults: null, hasFailed: true }),
  );
  if (Date.now() - start < EXTRA_WAIT) await delay(EXTRA_WAIT);
  return { ...flow, payload, questions, questionAnswerIdPair, ...outcome, resultId: 0 };
}
