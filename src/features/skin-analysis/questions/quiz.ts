import type { GlowscanQuestion, SkinAnswers } from '@/records/skin-analysis';

/** `label` is shown to the shopper and reported to analytics; `value` is sent to the analysis. */
export interface Answer {
  label: string;
  value: string;
}

export interface Quiz {
  /** The index of the open card. */
  open: number;
  /** By the type of their question. */
  answers: Partial<Record<string, Answer>>;
}

export const choicesOf = ({ answer }: GlowscanQuestion): Answer[] =>
  (answer ?? []).map(({ title, value }) => ({ label: title, value: value ?? title }));

const ageAnswer = (age: number): Answer => ({ label: String(age), value: String(age) });

/** The whole number at the start of the text; undefined for none or for 0. */
export function typedAge(text: string): Answer | undefined {
  const age = Number.parseInt(text, 10);
  return age > 0 ? ageAnswer(age) : undefined;
}

/** Within the question's limits; the lower limit without an answer. */
export function clampedAge(question: GlowscanQuestion, answer: Answer | undefined): Answer {
  const { answerLowerLimit = 1, answerUpperLimit = Number.POSITIVE_INFINITY } = question;
  return ageAnswer(Math.min(answerUpperLimit, Math.max(answerLowerLimit, Number(answer?.value ?? 0))));
}

/** The age counts as given while its field is being edited: leaving the card completes it. */
export const mayOpen = (questions: GlowscanQuestion[], { open, answers }: Quiz, index: number) =>
  questions.slice(0, index).every(({ type }, at) => answers[type] || (type === 'AGE' && at === open));

/** Age and sensitivity have a default answer. */
export function openCard(questions: GlowscanQuestion[], quiz: Quiz, index: number): Quiz {
  const answers = { ...quiz.answers };
  const opened = questions[index];
  const age = [questions[quiz.open], opened].find((question) => question?.type === 'AGE');
  if (age) answers.AGE = clampedAge(age, answers.AGE);
  if (opened?.type === 'SKIN_SENSITIVE') answers.SKIN_SENSITIVE ??= choicesOf(opened)[0];
  return { open: index, answers };
}

/** Undefined until all four are answered. */
export function skinAnswersOf({ answers: { GENDER, AGE, SKIN_TYPE, SKIN_SENSITIVE } }: Quiz): SkinAnswers | undefined {
  if (!GENDER || !AGE || !SKIN_TYPE || !SKIN_SENSITIVE) return undefined;
  return {
    gender: GENDER.value,
    age: Number(AGE.value),
    skinType: SKIN_TYPE.value,
    skinSensitive: SKIN_SENSITIVE.value,
  };
}

/** How much narrower than the open card a card is. */
export function insetOf(index: number, open: number, count: number): number {
  if (index === open) return 0;
  return 20 * (index > open ? index : count - index);
}
