import { Platform } from 'react-native';
import { startWindow } from './screen-dimensions';

const { width, height } = startWindow;
const isIos = Platform.OS === 'ios';
const isTablet = Platform.OS === 'ios' && Platform.isPad;
const safeArea = { top: 39, bottom: 34 };

/** Window sizes of devices whose screen extends behind the camera and the home bar. */
const notched = [
  '375x812',
  '414x896',
  '390x844',
  '360x780',
  '428x926',
  '320x693',
  '393x852',
  '430x932',
  '402x874',
  '420x912',
  '440x956',
  // tablets
  '768x1024',
  '820x1180',
  '834x1194',
  '834x1112',
  '1024x1366',
];
const size = `${width}x${height}`;
const isIphoneX = isIos && notched.includes(size);
const iPhoneXPaddingBottom = isIphoneX ? safeArea.bottom : 0;

// Computed once: at 375 points every length stays exactly as it is.
const scale = width / 375;

/** A length of the 375-point design, scaled to the window. Anything but a number is returned unchanged. */
function zeplinSize(length: number): number;
function zeplinSize<T>(length: T): T;
function zeplinSize(length: unknown): unknown {
  if (typeof length === 'number') return length * scale;
  const isNumber = typeof length === 'string' && length.trim() !== '' && !Number.isNaN(Number(length));
  return isNumber ? Number(length) * scale : length;
}

const topInset = isTablet || isIphoneX ? safeArea.top : 20;

export const Theme = {
  deviceWidth: width,
  deviceHeight: height,
  zeplinSize,
  safeArea,
  isSmallestDeviceSize: width === 320 && height === 568,
  isIphoneX,
  isIphone14: isIos && (size === '393x852' || size === '430x932'),
  iPhoneXPaddingBottom,
  NavBarPaddingTop: isIos ? topInset : 0,
  NavBarHeight: isIos ? topInset + (isTablet ? 120 : 50) : zeplinSize(51),
  TabBarHeight: zeplinSize(50) + iPhoneXPaddingBottom,
};
