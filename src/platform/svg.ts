/** The figures that the app's own pictures are drawn with. */
export { Circle, Ellipse, G, Line, Path, Polygon, Polyline, Rect, Svg, Text } from 'react-native-svg';
