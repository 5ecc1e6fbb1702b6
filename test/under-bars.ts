import { StyleSheet, type ViewStyle } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

const firstNumber = (...values: unknown[]): number =>
  values.find((value): value is number => typeof value === 'number') ?? 0;

/** The native views directly below one. */
const viewsIn = (node: ReactTestInstance): ReactTestInstance[] =>
  node.children.flatMap((child) => {
    if (typeof child === 'string') return [];
    return typeof child.type === 'string' ? child : viewsIn(child);
  });

const textOf = (node: ReactTestInstance): string =>
  node.children.map((child) => (typeof child === 'string' ? child : textOf(child))).join('');

const styleOf = (node: ReactTestInstance): ViewStyle & { lineHeight?: number } =>
  StyleSheet.flatten(node.props.style) ?? {};

/** It takes all the room that there is. */
const isFlexible = (node: ReactTestInstance) =>
  /ScrollView/.test(`${node.type}`) || firstNumber(styleOf(node).flex, styleOf(node).flexGrow) > 0;

const isContent = ({ type }: ReactTestInstance) => /^(Text|TextInput|Image|.*ExpoImage|RNSVGSvgView)$/.test(`${type}`);

/**
 * The controls whose text or picture a system bar covers at an edge of the window. Jest computes no layout, so this
 * follows the styles from the edge inwards, past paddings and fixed heights, until the bar ends. What only a layout could
 * place counts as standing as near to the edge as it may.
 */
export function controlsUnderBar(root: ReactTestInstance, edge: 'top' | 'bottom', bar: number): string[] {
  const found = new Set<string>();
  const [near, far] = edge === 'top' ? (['Top', 'Bottom'] as const) : (['Bottom', 'Top'] as const);

  /** `from` is where the view begins, `parent` where the one around it does. Returns where the next one begins. */
  function follow(node: ReactTestInstance, from: number, parent: number, control?: string): number {
    const { props } = node;
    const style = styleOf(node);
    // A covered screen is hidden from screen readers; so is a control's picture.
    const isHidden = props['aria-hidden'] || props.accessibilityElementsHidden;
    if (style.display === 'none' || (isHidden && control === undefined)) return from;
    const isAbsolute = style.position === 'absolute';
    if (isAbsolute && typeof style[edge] !== 'number') return from;

    const margin = firstNumber(style[`margin${near}`], style.marginVertical, style.margin);
    const start = (isAbsolute ? parent + firstNumber(style[edge]) : from) + margin;
    const isControl = !!props.onClick || `${node.type}` === 'TextInput';
    const name = isControl ? (props.accessibilityLabel ?? props['aria-label'] ?? textOf(node)) : control;
    let end = start + firstNumber(style[`padding${near}`], style.paddingVertical, style.padding);
    if (isContent(node)) {
      if (name !== undefined && start < bar) found.add(name);
      end += firstNumber(style.lineHeight);
    } else if (end < bar) {
      const inner = end;
      const isRow = style.flexDirection === 'row';
      const children = viewsIn(node);
      // Short content does not reach the other end of a page, and centred content reaches neither.
      const { justifyContent = 'flex-start' } = style;
      const isAway = justifyContent === 'center' || justifyContent === (edge === 'top' ? 'flex-end' : 'flex-start');
      const isShort = isAway && !isRow && isFlexible(node) && !children.some(isFlexible);
      for (const child of edge === 'top' ? children : children.reverse()) {
        if (isShort && styleOf(child).position !== 'absolute') continue;
        end = Math.max(end, follow(child, isRow ? inner : end, start, name));
      }
    }
    if (isAbsolute) return from;
    if (isFlexible(node)) return Number.POSITIVE_INFINITY;
    const padding = firstNumber(style[`padding${far}`], style.paddingVertical, style.padding);
    return Math.max(end + padding, start + firstNumber(style.height, style.minHeight));
  }

  follow(root, 0, 0);
  return [...found];
}
