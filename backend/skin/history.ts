import type { GlowscanHistoryItem } from '@/records/skin-analysis';
import type { Call } from '../call';
import { markets } from '../shop/markets';
import { dayIn } from '../shop/prices';
import type { SkinAnalysis } from '../state/skin-analyses';

/** The member's analyses, newest first; none for a guest. */
export const analysesOf = ({ shop, member }: Call): SkinAnalysis[] =>
  member ? shop.skinAnalyses.filter(({ owner }) => owner === member.uid).reverse() : [];

/** MM/DD/YYYY, as Hong Kong counts days. */
export function dayOf(date: Date): string {
  const [year, month, day] = dayIn(markets.tvyhk, date).split('-');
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
