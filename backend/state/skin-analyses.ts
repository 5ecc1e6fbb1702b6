import type { SkinAnswers } from '@/records/skin-analysis';
import { analyse } from '../skin/analyse';
import type { Member } from './members';

/** The photo is not kept. */
export interface SkinAnalysis {
  analysisId: string;
  /** The member's uid. */
  owner?: string;
  date: Date;
  answers: SkinAnswers;
  result: ReturnType<typeof analyse>;
}

const DAY = 24 * 60 * 60 * 1000;

const meisAnalyses = [
  { daysAgo: 160, skinType: 'oily', skinSensitive: 'yes' },
  { daysAgo: 75, skinType: 'combination', skinSensitive: 'yes' },
  { daysAgo: 12, skinType: 'combination', skinSensitive: 'no' },
];

/** Mei has had three, each better than the previous one; nobody else has any. */
export const createSkinAnalyses = (members: Member[], now: Date): SkinAnalysis[] =>
  meisAnalyses.map(({ daysAgo, ...skin }, at) => {
    const answers = { gender: 'female', age: 36, ...skin };
    return {
      analysisId: `analysis-${at + 1}`,
      owner: members.find(({ email }) => email === 'mei@example.com')?.uid,
      date: new Date(now.getTime() - daysAgo * DAY),
      answers,
      result: analyse(answers, 'Mei'),
    };
  });
