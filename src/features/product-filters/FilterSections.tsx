import { type ComponentProps, useEffect } from 'react';
import { Keyboard } from 'react-native';
import { PageScroll } from '@/ui/layout/PageScroll';

/**
 * The scrolling part of a filter panel. A choice renders the price anew, without a bound that is still being typed:
 * while the keyboard is open, the first tap therefore only leaves the field, which searches the bound.
 */
export function FilterSections(props: ComponentProps<typeof PageScroll>) {
  // Android's back button hides the keyboard, but would leave the focus in the field.
  useEffect(() => {
    const hidden = Keyboard.addListener('keyboardDidHide', () => Keyboard.dismiss());
    return () => hidden.remove();
  }, []);
  return <PageScroll keyboardShouldPersistTaps="never" {...props} />;
}
