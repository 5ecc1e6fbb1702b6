import { asList } from '@/basics/as-list';
import type { BeautyProfileConcern } from '@/records/beauty-profile';
import type { ConcernLanguage, ConcernProductType, SimilarConcernRecord } from '@/records/skin-analysis';

export interface SimilarConcern {
  record: SimilarConcernRecord;
  /** What most members with this concern buy; of equals the first. */
  favourite: ConcernProductType;
}

const singulars = new Map([
  ['finelines', 'fineline'],
  ['wrinkles', 'wrinkle'],
]);

const squeezed = (name?: string | null) => (name ?? '').replace(/[\s_]/g, '').toLowerCase();

function matches(record: SimilarConcernRecord, text: string, language: ConcernLanguage): boolean {
  if (language !== 'en') return record[`concern_${language}`] === text;
  return [squeezed(text), singulars.get(squeezed(text))].includes(squeezed(record.concern_en));
}

const countOf = (type: ConcernProductType) => type.customer_count ?? 0;

/** The first three of the member's concerns for which such data exists. */
export function similarConcerns(
  selected: readonly BeautyProfileConcern[],
  records: readonly SimilarConcernRecord[],
  language: ConcernLanguage,
): SimilarConcern[] {
  return selected
    .flatMap(({ text, image }) => {
      const record = records.find((candidate) => matches(candidate, text, language));
      const [favourite] = [...asList(record?.product_type)].sort((a, b) => countOf(b) - countOf(a));
      return record && favourite ? { record: { ...record, image: image ?? undefined }, favourite } : [];
    })
    .slice(0, 3);
}

const colours: [colour: string, ...names: string[]][] = [
  ['#6CC4B6', 'Fine Lines', 'Fine Line', 'FineLines', 'FineLine', 'Wrinkles', 'Wrinkle'],
  ['#C49A6C', 'Pigmentation'],
  ['#C80E14', 'Pores'],
  ['#65C5B6', 'Radiance'],
  ['#E08282', 'Firmness'],
  ['#2B80AD', 'Dryness'],
];

export const getColor = ({ concern_en = '' }: SimilarConcernRecord): string =>
  colours.find(([, ...names]) => names.includes(concern_en))?.[0] ?? '#F95B5E';
