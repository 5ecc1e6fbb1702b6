import type { Call } from '../call';
import { inLanguage, type LanguageCode } from '../shop/languages';
import type { Product } from '../shop/products';

const topSearches: Record<string, string[]> = {
  en: [
    'serum',
    'sunscreen',
    'lipstick',
    'shampoo',
    'sheet mask',
    'collagen',
    'cushion',
    'hand cream',
    'yuzu',
    'baby wipes',
  ],
  zh: ['精華', '防曬', '唇膏', '洗髮', '面膜', '膠原蛋白', '氣墊', '護手霜', '柚子', '濕巾'],
  th: ['เซรั่ม', 'กันแดด', 'ลิปสติก', 'แชมพู', 'มาสก์', 'คอลลาเจน', 'คุชชั่น', 'ครีมทามือ', 'ส้มยูซุ', 'ทิชชู่เปียก'],
  id: ['serum', 'tabir surya', 'lipstik', 'sampo', 'masker', 'kolagen', 'cushion', 'krim tangan', 'yuzu', 'tisu basah'],
  vi: [
    'serum',
    'chống nắng',
    'son thỏi',
    'dầu gội',
    'mặt nạ',
    'collagen',
    'phấn nước',
    'kem dưỡng da tay',
    'yuzu',
    'khăn ướt',
  ],
};

/** The most frequent searches, in their order. */
export const searchesIn = (language: LanguageCode) =>
  (topSearches[language.slice(0, 2)] ?? []).map((word) => inLanguage([word, word, word, word, word], language));

/** Search words for these products, the broader ones first, each with its first product. */
export function keywordsOf({ text }: Call, found: Product[]): Map<string, Product> {
  const kinds = found.map((product) => [text(product.kind.name), product] as const);
  const ofBrands = kinds.map(([kind, product]) => [`${product.brand.name} ${kind}`, product] as const);
  const keywords = new Map<string, Product>();
  for (const [keyword, product] of [...kinds, ...ofBrands]) if (!keywords.has(keyword)) keywords.set(keyword, product);
  return keywords;
}
