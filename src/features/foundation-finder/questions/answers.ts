import type { FoundationFinderQuestion } from '@/records/foundation-finder';

/** The indices of a question's chosen answers, in the order in which they were chosen. */
export type Selection = readonly number[];
/** By the index of the question. */
export type Answers = Partial<Record<number, Selection>>;

export const isMultipleChoice = ({ answerUpperLimit = 1 }: FoundationFinderQuestion): boolean => answerUpperLimit > 1;

/** The selection after a press on an answer. */
export function choose(question: FoundationFinderQuestion, selection: Selection, answer: number): Selection {
  if (!isMultipleChoice(question)) return [answer];
  if (selection.includes(answer)) return selection.filter((one) => one !== answer);
  return selection.length < (question.answerUpperLimit ?? 1) ? [...selection, answer] : selection;
}

export const hasValidAnswer = (
  { isMandatory, answerLowerLimit = 1 }: FoundationFinderQuestion,
  selection: Selection,
): boolean => !isMandatory || selection.length >= answerLowerLimit;

/** One of the tips of the chosen answers; `luck` is a random number from 0 to below 1. */
export function tipFor(
  { answerList }: FoundationFinderQuestion,
  selection: Selection,
  luck: number,
): string | undefined {
  const tips = selection.flatMap((answer) => answerList[answer]?.bottomBarMessage ?? []);
  return tips[Math.floor(luck * tips.length)];
}

export const idPairsOf = (questions: FoundationFinderQuestion[], answers: Answers) =>
  questions.flatMap((_, question_id) => (answers[question_id] ?? []).map((answer_id) => ({ question_id, answer_id })));

/** The records for pairs of indices. */
export const chosenAnswers = (questions: FoundationFinderQuestion[] = [], pairs: ReturnType<typeof idPairsOf> = []) =>
  pairs.flatMap(({ question_id, answer_id }) => {
    const question = questions[question_id];
    const answer = question?.answerList[answer_id];
    return question && answer ? [{ question, answer }] : [];
  });

export type ChosenAnswer = ReturnType<typeof chosenAnswers>[number];
