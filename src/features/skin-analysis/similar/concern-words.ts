import { I18n } from '@/config/language/i18n';
import type { SimilarConcernRecord } from '@/records/skin-analysis';
import { getLabelByConcernCode } from '../helper/catalogue';
import { messageOr } from '../result/words';

const messages: [code: string, ...names: string[]][] = [
  ['HAVING_ACNE', 'Acne'],
  ['HAVING_FINELINES', 'Fine Lines', 'Fine Line', 'FineLines', 'FineLine'],
  ['HAVING_PIGMENTATION', 'Pigmentation'],
  ['LARGE_PORES', 'Pores'],
  ['HAVING_WRINKLES', 'Wrinkles', 'Wrinkle'],
  ['SKIN_DULLNESS', 'Radiance'],
  ['SKIN_SAGGING', 'Firmness'],
];

export const similarText = (code: string) => messageOr(`GLOWSCAN_SIMILARCONCERNS_${code}`);

export function concernMessage({ concern_en = '' }: SimilarConcernRecord): string {
  const code = messages.find(([, ...names]) => names.includes(concern_en))?.[0];
  return code ? similarText(code) : '';
}

/** Every record contains Hong Kong's languages; elsewhere the catalogue has the concern's name. */
export function concernName({ concern_en = '', concern_zh_cn, concern_zh_hk }: SimilarConcernRecord): string {
  const names: Record<string, string | undefined> = {
    'en-HK': concern_en,
    'zh-HK': concern_zh_hk,
    'cn-HK': concern_zh_cn,
  };
  const concernCode = concern_en.replaceAll(' ', '').toLowerCase();
  const label = getLabelByConcernCode(concernCode);
  return names[I18n.getStoreISOLang()] || (label === concernCode ? concern_en : label);
}
