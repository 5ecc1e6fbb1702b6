import type { GlowscanHistoryItem } from '@/records/skin-analysis';
import type { Call } from '../call';
import type { SkinAnalysis } from '../state/skin-analyses';

/** The history counts days as Hong Kong does. */
const AHEAD_OF_UTC = 8 * 3_600_000;

/** The member's analyses, newest first; none for a guest. */
export const analysesOf = ({ shop, member }: Call): SkinAnalysis[] =>
  member ? shop.skinAnalyses.filter(({ owner }) => owner === member.uid).reverse() : [];

/** MM/DD/YYYY. */
export function dayOf(date: Date): string {
  const [year, month, day] = new Date(date.getTime() + AHEAD_OF_UTC).toISOString().slice(0, 10).split('-');
  return `${month}/${day}/${year}`;
}

export function historyEntry({ date, result }: SkinAnalysis): GlowscanHistoryItem {
  const levels = result.concerns.map(({ concernCode, percentScore, concernRangeCode }) => [
    concernCode,
    { score: Math.round(percentScore * 10), level: concernRangeCode.replace('CONCERN_RANGE_', '').toLowerCase() },
  ]);
  return {
    lastUpdated: dayOf(date),
    overallScore: result.overallScore,
    calculatedAge: result.calculatedAge,
    ...Object.fromEntries(levels),
  };
}
