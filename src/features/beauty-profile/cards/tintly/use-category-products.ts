import { useEffect, useState } from 'react';
import type { TintlyColour } from '@/records/beauty-profile';
import type { ProductWsDTO } from '@/records/product';
import { createProductsProvider } from '../../products/products-provider';

type Slots = (ProductWsDTO | undefined)[];

/**
 * One slot for each colour, with the colour's first product; nothing while they load. Answers are filed under their
 * codes, so a category loads once and a late answer cannot land in another one.
 */
export function useCategoryProducts(colours: TintlyColour[]): Slots | undefined {
  const [provider] = useState(createProductsProvider);
  const [answers, setAnswers] = useState<Partial<Record<string, Slots>>>({});
  const key = JSON.stringify(colours.map(({ productCodes }) => productCodes?.[0] ?? ''));
  const slots = answers[key];
  useEffect(() => {
    if (slots) return;
    const wanted: string[] = JSON.parse(key);
    const codes = wanted.filter(Boolean);
    provider.getProductsWithPlaceholders({ codes }).then((found) => {
      setAnswers((known) => ({ [key]: wanted.map((code) => found[codes.indexOf(code)]), ...known }));
    });
  }, [key, slots, provider]);
  return slots;
}
