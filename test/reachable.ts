import { isHiddenFromAccessibility } from '@testing-library/react-native';
import { Modal } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

const textOf = (node: ReactTestInstance): string =>
  node.children.map((child) => (typeof child === 'string' ? child : textOf(child))).join('');

/** The names of the controls that a phone's screen reader finds. The system keeps it in the topmost window, a `Modal`. */
export function reachableControls(root: ReactTestInstance): string[] {
  const topmost = root.findAllByType(Modal).at(-1) ?? root;
  return (
    topmost
      .findAll(({ type, props }) => typeof type === 'string' && !!props.onClick && props.accessible !== false)
      .filter((control) => !isHiddenFromAccessibility(control))
      .map((control) => control.props.accessibilityLabel ?? control.props['aria-label'] ?? textOf(control))
      // The area beside a sheet, which a touch closes.
      .filter(Boolean)
  );
}
