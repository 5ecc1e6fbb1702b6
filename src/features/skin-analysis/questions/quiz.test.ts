import type { GlowscanQuestion } from '@/records/skin-analysis';
import { mayOpen, openCard, type Quiz, skinAnswersOf, typedAge } from './quiz';

const questions: GlowscanQuestion[] = [
  { id: 1, type: 'GENDER' },
  { id: 2, type: 'AGE', answerLowerLimit: 18, answerUpperLimit: 99 },
  { id: 3, type: 'SKIN_TYPE' },
  { id: 4, type: 'SKIN_SENSITIVE', answer: [{ title: 'No' }, { title: 'Yes' }] },
];
const given = (value: string) => ({ label: value, value });

test.each([
  ['150', '99'],
  ['0', '18'],
  ['x', '18'],
  ['7', '18'],
  ['42a', '42'],
])('the typed age %s is %s once its card is left', (text, age) =>
  expect(openCard(questions, { open: 1, answers: { AGE: typedAge(text) } }, 2).answers.AGE?.value).toBe(age),
);

test('cards open one after another; age and sensitivity start with an answer', () => {
  const openable = (quiz: Quiz) => questions.filter((_, index) => mayOpen(questions, quiz, index)).length;
  expect(openable({ open: 0, answers: {} })).toBe(1);
  const atAge = openCard(questions, { open: 0, answers: { GENDER: given('male') } }, 1);
  expect(openable(atAge)).toBe(3);
  expect(skinAnswersOf(atAge)).toBeUndefined();
  const atLast = openCard(questions, { open: 2, answers: { ...atAge.answers, SKIN_TYPE: given('dry') } }, 3);
  expect(skinAnswersOf(atLast)).toEqual({ gender: 'male', age: 18, skinType: 'dry', skinSensitive: 'No' });
});
