import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/ui/media/AppImage';
import { BeautyImages } from '@/ui/pictures/beauty';
import type { Drawing } from '@/ui/pictures/drawing';
import { Images } from '@/ui/pictures/images';
import { CircleBox } from '../../sections/CircleBox';
import { productPicture } from '../parts/product-link';
import type { ShadeEntry } from './shades';

interface Props {
  /** The share of the ring that is drawn, from 0 to 100. */
  progress: number;
  /** The diameter of the picture. */
  productRadius: number;
  productData: ShadeEntry;
}

const ARC = 'rgba(183, 101, 31, 1)';

function ring(centre: number, progress: number): Drawing {
  const r = centre - 10;
  const length = 2 * Math.PI * r;
  const dash = (length * progress) / 100;
  const circle = {
    cx: centre,
    cy: centre,
    r,
    fill: 'none',
    strokeWidth: 3,
    transform: `rotate(20 ${centre} ${centre})`,
  };
  return {
    width: 2 * centre,
    height: 2 * centre,
    shapes: [
      ['circle', { ...circle, stroke: 'rgba(244, 222, 189, 1)' }],
      ['circle', { ...circle, stroke: ARC, strokeLinecap: 'round', strokeDasharray: `${dash} ${length - dash}` }],
    ],
  };
}

/** The product of a shade in a ring, with a magnifier. */
export function FoundationFinderCircle({ progress, productRadius, productData: { product, variant } }: Props) {
  const centre = productRadius / 2 + 20;
  const source = variant ? productPicture(product) : BeautyImages.glowscan_beautyProfile_ff_default();
  return (
    <View style={[styles.centred, { width: 2 * centre, height: 2 * centre }]}>
      <AppImage source={ring(centre, progress)} style={StyleSheet.absoluteFill} />
      <CircleBox source={source} size={productRadius} shrink={0.3} />
      <View style={[styles.centred, styles.magnifier]}>
        <AppImage source={Images.glowscan_beautyProfile_magnifier()} style={styles.glass} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  magnifier: {
    position: 'absolute',
    right: 12,
    bottom: 16,
    width: 30,
    height: 30,
    borderRadius: 15,
    backgroundColor: ARC,
  },
  glass: { width: 16, height: 16 },
});
