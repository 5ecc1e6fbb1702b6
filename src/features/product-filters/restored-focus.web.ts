import { useLayoutEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

/** A control's name, without the number of products after it. */
const nameOf = (control: Element) => (control.ariaLabel ?? control.textContent ?? '').replace(/\s*\(\d+\)$/, '');

/**
 * For controls that are all remounted with each `version`: the focus would be lost, and the next Tab start at the top.
 * It is restored to the control of the same name, else to the first. Call `noteFocus` before the version changes.
 */
export function useRestoredFocus(version: number) {
  const ref = useRef<ScrollView>(null);
  const name = useRef<string | undefined>(undefined);
  const controls = () => {
    const node = ref.current?.getScrollableNode() as HTMLElement | undefined;
    return [...(node?.querySelectorAll<HTMLElement>('button, [tabindex]') ?? [])];
  };
  const noteFocus = () => {
    const focused = controls().find((control) => control === document.activeElement);
    name.current = focused && nameOf(focused);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each version
  useLayoutEffect(() => {
    if (name.current === undefined) return;
    const all = controls();
    (all.find((control) => nameOf(control) === name.current) ?? all[0])?.focus();
    name.current = undefined;
  }, [version]);
  return { ref, noteFocus };
}
