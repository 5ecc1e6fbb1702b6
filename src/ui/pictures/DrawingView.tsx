import { type ComponentType, createElement, memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Svg, {
  Circle,
  Ellipse,
  G,
  Line,
  Path,
  Polygon,
  Polyline,
  Rect,
  type SvgProps,
  Text as SvgText,
} from 'react-native-svg';
import { Colors, Typography } from '../tokens/design-tokens';
import type { Drawing, Shape } from './drawing';

const kinds = {
  circle: Circle,
  ellipse: Ellipse,
  g: G,
  line: Line,
  path: Path,
  polygon: Polygon,
  polyline: Polyline,
  rect: Rect,
  text: SvgText,
};

function draw([kind, attributes, inside]: Shape, key: number): ReactNode {
  const { key: _, ...own } = attributes;
  const lettering = kind === 'text' && { fontFamily: Typography.fontFamily.bold, textAnchor: 'middle' };
  const Kind = kinds[kind] as ComponentType<Record<string, unknown>>;
  return createElement(Kind, { key, ...lettering, ...own }, typeof inside === 'object' ? inside.map(draw) : inside);
}

const fits = { contain: 'xMidYMid meet', cover: 'xMidYMid slice', stretch: 'none', center: 'xMidYMid meet' };
const quiet = { 'aria-hidden': true } as SvgProps;

interface Props {
  drawing: Drawing;
  fit?: keyof typeof fits;
  color?: string;
}

/** Draws a picture over the whole of the view around it. */
export const DrawingView = memo(function DrawingView({ drawing, fit = 'contain', color }: Props) {
  return (
    <Svg
      {...quiet}
      style={StyleSheet.absoluteFill}
      width="100%"
      height="100%"
      viewBox={`0 0 ${drawing.width} ${drawing.height}`}
      preserveAspectRatio={fits[fit]}
      color={color ?? drawing.color ?? Colors.black}
      pointerEvents="none"
    >
      {drawing.shapes.map(draw)}
    </Svg>
  );
});
