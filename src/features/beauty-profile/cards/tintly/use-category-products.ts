import { useEffect, useRef, useState } from 'react';
import type { TintlyColour } from '@/records/beauty-profile';
import type { ProductWsDTO } from '@/records/product';
import { createProductsProvider } from '../../products/products-provider';

type Slots = (ProductWsDTO | undefined)[];

const hasProducts = (slots: Slots | undefined) => slots?.some(Boolean);

/**
 * One entry for each colour, with the colour's first product; undefined while they load. Answers are stored by their
 * codes, so that a category loads once and a late answer cannot be shown for another one.
 */
export function useCategoryProducts(colours: TintlyColour[]): Slots | undefined {
  const [provider] = useState(createProductsProvider);
  const [answers, setAnswers] = useState<Partial<Record<string, Slots>>>({});
  const latest = useRef(answers);
  latest.current = answers;
  const key = JSON.stringify(colours.map(({ productCodes }) => productCodes?.[0] ?? ''));
  useEffect(() => {
    // The provider does not distinguish a failed request from unknown codes: without any product the next visit tries
    // again.
    if (hasProducts(latest.current[key])) return;
    const wanted: string[] = JSON.parse(key);
    const codes = wanted.filter(Boolean);
    provider.getProductsWithPlaceholders({ codes }).then((found) => {
      const slots = wanted.map((code) => found[codes.indexOf(code)]);
      setAnswers((known) => (hasProducts(known[key]) ? known : { ...known, [key]: slots }));
    });
  }, [key, provider]);
  return answers[key];
}
