import { type DimensionValue, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { I18n } from '@/config/language/i18n';
import { UXCam } from '@/platform/uxcam';
import { Theme } from '../tokens/design-tokens';
import { ownColours } from '../tokens/own-colours';
import { code128 } from './code128';

/** The white margin that scanners need on each side, in modules. */
const QUIET_ZONE = 10;

interface Props {
  value?: string | null;
  width?: DimensionValue;
  height?: number;
  'aria-label'?: string;
}

/** A Code 128 barcode in pure black, which the tills' red light needs. Empty when the value cannot be encoded. */
export function Barcode({ value, width = '100%', height = Theme.zeplinSize(64), 'aria-label': label }: Props) {
  const widths = code128(value ?? '');
  if (widths.length === 0) return <View style={{ width, height }} />;
  let bars = '';
  let x = QUIET_ZONE;
  for (const [index, modules] of widths.entries()) {
    if (index % 2 === 0) bars += `M${x} 0h${modules}v1h-${modules}z`;
    x += modules;
  }
  return (
    <View
      ref={UXCam.occludeSensitiveView}
      accessible
      role="img"
      aria-label={label ?? I18n.translate('codes_label_barcode')}
      style={[{ width, height, backgroundColor: 'white' }, ownColours]}
    >
      <Svg width="100%" height="100%" viewBox={`0 0 ${x + QUIET_ZONE} 1`} preserveAspectRatio="none">
        <Path d={bars} fill="black" />
      </Svg>
    </View>
  );
}
