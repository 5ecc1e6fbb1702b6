import { useState } from 'react';

/**
 * Counts the parameters with which a screen was opened while it stayed open. As a key it makes another page of other
 * parameters, which starts anew.
 */
export function useVisit(params: object | undefined): number {
  const [visit, setVisit] = useState({ params, number: 1 });
  if (visit.params !== params) setVisit({ params, number: visit.number + 1 });
  return visit.number;
}
