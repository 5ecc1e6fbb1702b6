import { formatDate } from '@/config/language/format-date';
import type { GlowscanHistoryItem, SkinAnalystData, SkinConcern } from '@/records/skin-analysis';
import { getCmsContent } from './catalogue';

const rangeWords = ['POOR', 'PRIORITY', 'NORMAL', 'GOOD', 'GREAT'];

/** The range word of a level in capitals. The history may contain a level in the catalogue's wording. */
export const covertNotEngName = (level: string): string =>
  rangeWords.includes(level)
    ? level
    : (rangeWords.find(
        (word) => level && getCmsContent('GLOWSCAN_PRESCRIPTION', `CONCERN_RANGE_${word}`).toUpperCase() === level,
      ) ?? level);

/** The history writes MM/DD/YYYY. */
export function shownDate(text = ''): string {
  const [month, day, year] = text.split('/').map(Number);
  return month && day && year ? formatDate(new Date(year, month - 1, day)) : text;
}

/** A past analysis in the format of a new one. */
export function analysisOfHistoryItem(item: GlowscanHistoryItem): SkinAnalystData {
  const { overallScore, calculatedAge, ...others } = item;
  const concerns = Object.entries(others).flatMap(([name, concern]): SkinConcern[] => {
    if (!concern || typeof concern !== 'object') return [];
    return [
      {
        concernCode: name.toLowerCase(),
        concernRangeCode: `CONCERN_RANGE_${covertNotEngName((concern.level ?? '').toUpperCase())}`,
        // Not times 0.1, which turns 58 into 5.800000000000001.
        percentScore: concern.score == null ? undefined : concern.score / 10,
      },
    ];
  });
  return { isPast: true, calculatedAge, overallScore, concerns };
}
