import { PixelRatio, Platform } from 'react-native';
import { initialWindow } from './screen-dimensions';

const { width, height } = initialWindow;
const scale = Math.min(height / 667, width / 375);
const [pixelRatio, fontScale] = [PixelRatio.get(), PixelRatio.getFontScale()];
const isSmallIphone = Platform.OS === 'ios' && height < 812;
const scaled = new Map<number, number>();

/** An older way to scale lengths to the window. New screens use `Theme.zeplinSize`. */
export const ScreenScale = {
  deviceWidth: width,
  deviceHeight: height,
  scaleSize: (x: number): number => Math.round(x * scale + 0.5) / 2,
  setSpText: (x: number): number => Math.round(((x * scale + 0.5) * pixelRatio) / fontScale) / 2,
  varScale(x: number): number {
    const known = scaled.get(x) ?? (x / 375) * width;
    scaled.set(x, known);
    return known;
  },
  iosSmallDevice: (): boolean => isSmallIphone,
};
