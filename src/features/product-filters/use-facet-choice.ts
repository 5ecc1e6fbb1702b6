import { useState } from 'react';
import type { SearchFacet, SearchFacetValue } from '@/records/product';

/** A tapped value; a hosted search also gets the names of all current choices. */
export type FacetChoice = SearchFacetValue & { value?: string[] };

export interface FacetSectionProps {
  facetData?: SearchFacet;
  /** The values come from a hosted search: the section keeps the choice itself, because there is no new answer. */
  isAlgolia?: boolean;
  clickAction: (choice: FacetChoice) => void;
}

export const chosenNames = (facet: SearchFacet | undefined): string[] =>
  (facet?.values ?? []).filter(({ selected }) => selected).map(({ name }) => name ?? '');

/** The facet for display, and the effect of a tap on one of its values. */
export function useFacetChoice({ facetData, isAlgolia, clickAction }: FacetSectionProps) {
  const [facet, setFacet] = useState(facetData);
  const [given, setGiven] = useState(facetData);
  // A hosted search's sections stay while its counts change.
  if (isAlgolia && facetData !== given) {
    setGiven(facetData);
    setFacet(facetData);
  }

  const choose = (value: SearchFacetValue): void => {
    if (!isAlgolia) {
      clickAction(value);
      return;
    }
    const values = (facet?.values ?? []).map((one) =>
      one.name === value.name ? { ...one, selected: !one.selected } : one,
    );
    const next = { ...facet, values };
    setFacet(next);
    clickAction({ ...value, value: chosenNames(next) });
  };
  return { facet, choose };
}
