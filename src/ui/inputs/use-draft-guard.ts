import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { Interruptions } from '@/navigation/interruptions';

/**
 * While a field or a form holds what the shopper has typed or chosen, nothing opens over it or closes its page by
 * itself. `content` is what it holds, as a text. A text field calls this itself, a form for its other controls.
 */
export function useDraftGuard(content: string): void {
  const page = useContext(NavigationRouteContext)?.name;
  const [first] = useState(content);
  const isDraft = content !== '' && content !== first;
  useEffect(() => (isDraft ? Interruptions.keepOut(page) : undefined), [isDraft, page]);
}
