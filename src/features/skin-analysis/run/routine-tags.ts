import type { SkinAnswers, SkinConcern } from '@/records/skin-analysis';
import { scoreOf } from '../helper/scores';

/** "0-10", "11-20" and so on up to "81-90", then "91-200". */
function ageBand(age: number): string {
  if (age <= 10) return '0-10';
  if (age > 200) return String(age);
  if (age > 90) return '91-200';
  const end = Math.ceil(age / 10) * 10;
  return `${end - 9}-${end}`;
}

/** The criteria for the routine: the answers, then every concern with a score below 6. */
export const routineTags = (answers: SkinAnswers, concerns: SkinConcern[] = []): string[] => [
  `skintype:${answers.skinType}`,
  `gender:${answers.gender}`,
  `skinSensitivity:${answers.skinSensitive}`,
  `age:${ageBand(answers.age)}`,
  ...concerns
    .filter((concern) => concern.concernCode && scoreOf(concern) < 6)
    .map(({ concernCode }) => `analyst:${concernCode}`),
];
