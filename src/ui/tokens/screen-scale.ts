import { PixelRatio, Platform } from 'react-native';
import { startWindow } from './screen-dimensions';

const { width, height } = startWindow;
const scale = Math.min(height / 667, width / 375);
const scaled = new Map<number, number>();

/** The older way to scale lengths, kept for the screens that were drawn with it. New ones take Theme.zeplinSize. */
export const ScreenScale = {
  deviceWidth: width,
  deviceHeight: height,
  scaleSize: (x: number) => Math.round(x * scale + 0.5) / 2,
  setSpText: (x: number) => Math.round(((x * scale + 0.5) * PixelRatio.get()) / PixelRatio.getFontScale()) / 2,
  varScale(x: number): number {
    const known = scaled.get(x) ?? (x / 375) * width;
    scaled.set(x, known);
    return known;
  },
  iosSmallDevice: () => Platform.OS === 'ios' && height < 812,
};
