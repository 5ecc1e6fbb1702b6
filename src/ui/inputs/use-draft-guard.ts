import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { Interruptions } from '@/navigation/interruptions';

/** While a field holds what the shopper has typed, nothing opens over it or closes its page by itself. */
export function useDraftGuard(text: string): void {
  const page = useContext(NavigationRouteContext)?.name;
  const [first] = useState(text);
  const isTyped = text !== '' && text !== first;
  useEffect(() => (isTyped ? Interruptions.keepOut(page) : undefined), [isTyped, page]);
}
