import { StyleSheet } from 'react-native';
import { Theme, Typography } from '@/ui/design-tokens';

const { zeplinSize, iPhoneXPaddingBottom } = Theme;
const bottomInset = zeplinSize(iPhoneXPaddingBottom);

/** The filters' own colours, beside those of the app. */
export const FilterColors = {
  ground: '#F8F8F8',
  rule: '#E0E8F3',
  chosen: '#7548E6',
  chosenEnd: '#FF00FF',
  chip: '#F1F1F1',
  chipText: '#888888',
  badge: '#FFC400',
  badgeText: '#292D84',
  link: '#ABABAB',
  track: '#E6E7E8',
};

/** Choices that wait for an answer. */
export const busyStyle = { opacity: 0.5, pointerEvents: 'none' } as const;

/** The sliding panel and its two buttons. */
export const FilterButtonStyles = StyleSheet.create({
  maskStyle: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: '100%',
    backgroundColor: 'rgba(0,0,0,0.2)',
  },
  container: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: zeplinSize(305),
    borderTopLeftRadius: 15,
    borderBottomLeftRadius: 15,
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
  },
  btnArea: {
    flex: 1,
    height: zeplinSize(55) + bottomInset,
    paddingBottom: bottomInset,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  btnText: { fontFamily: Typography.fontFamily.regular, fontSize: Typography.zeplin.font15 },
  btnRest: {
    borderTopLeftRadius: zeplinSize(30),
    borderBottomLeftRadius: 15,
    borderColor: '#FFFFFF',
    backgroundColor: '#FFFFFF',
  },
  btnRestText: { color: '#000000' },
  btnSure: { borderTopLeftRadius: 20, borderColor: '#000000', backgroundColor: '#000000' },
  btnSureText: { color: '#E6E7E8' },
});
