import type { FoundationFinderQuestion } from '@/records/foundation-finder';
import { dispatch } from '@/store/current-store';
import { FoundationFinderActions } from '@/store/foundation-finder/actions';
import { PdpActions } from '@/store/pdp/actions';
import { reportDeed } from '../analytics';
import type { FoundationFinderFlowParams, FoundationResultParams } from '../routes';
import { askForSuggestion, firstRequest, isSuggestion } from '../suggestion';
import { type Answers, chosenAnswers, idPairsOf } from './answers';

/** The loading screen is to be read, not to flash. */
const SHORTEST_WAIT = 1000;

/** Asks for the shades, and ends with what the result page needs. A failure is a result without shades. */
export async function submitAnswers(
  flow: FoundationFinderFlowParams,
  questions: FoundationFinderQuestion[],
  answers: Answers,
): Promise<FoundationResultParams> {
  const questionAnswerIdPair = idPairsOf(questions, answers);
  const chosen = chosenAnswers(questions, questionAnswerIdPair);
  const filters = chosen.map(({ answer }) => answer.id);
  const payload = firstRequest(filters, flow.image_key);
  reportDeed('SUBMIT');
  dispatch(PdpActions.setFoundationCount(1));
  const [reply] = await Promise.all([
    askForSuggestion(payload).catch(() => null),
    new Promise((resolve) => setTimeout(resolve, SHORTEST_WAIT)),
  ]);
  const finderResults = isSuggestion(reply) ? reply : null;
  if (finderResults) {
    const questionAnswerPair = chosen.map(({ question, answer }) => ({
      questionKey: question.key,
      answerKey: answer.key,
    }));
    dispatch(FoundationFinderActions.postFoundationFinderAnswer({ questionAnswerPair }));
  }
  return { ...flow, payload, questions, questionAnswerIdPair, finderResults, resultId: 0 };
}
