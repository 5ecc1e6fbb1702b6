import { type ComponentType, createElement, memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Circle, Ellipse, G, Line, Path, Polygon, Polyline, Rect, Svg, Text as SvgText } from '@/platform/svg';
import { systemFont } from '../text/system-font';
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

const font = { fontFamily: Typography.fontFamily.bold };

function draw([kind, attributes, inside]: Shape, key: number): ReactNode {
  const lettering = kind === 'text' && { ...font, ...systemFont(font, inside), textAnchor: 'middle' };
  const Kind = kinds[kind] as ComponentType<Record<string, unknown>>;
  return createElement(
    Kind,
    { key, ...lettering, ...attributes },
    typeof inside === 'object' ? inside.map(draw) : inside,
  );
}

const fits = { contain: 'xMidYMid meet', cover: 'xMidYMid slice', stretch: 'none', center: 'xMidYMid meet' };

interface Props {
  drawing: Drawing;
  fit?: keyof typeof fits;
  color?: string;
}

/** Draws a picture over the whole of the view around it. */
export const DrawingView = memo(function DrawingView({ drawing, fit = 'contain', color }: Props) {
  return (
    <Svg
      aria-hidden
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
