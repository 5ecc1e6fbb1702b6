import { StyleSheet } from 'react-native';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';

const { zeplinSize } = Theme;

/** The aspect ratio of a banner that is 343 wide and this high in the design. */
export const bannerShape = (height: number) => ({ aspectRatio: 343 / height });

/** The look that the banners of all content pages share. */
export const BannerStyles = {
  styles: StyleSheet.create({
    baseMargin: { marginHorizontal: zeplinSize(16) },
    baseShadow: { boxShadow: `0 1px 5px ${Colors.black20}` },
    baseShadowUp: { boxShadow: `0 -3px 5px -3px ${Colors.black20}` },
    sliderContentContainer: { boxShadow: `0 3px 6px ${Colors.black20}` },
    pagination: {
      position: 'absolute',
      right: zeplinSize(20),
      bottom: 0,
      paddingHorizontal: 4,
      borderRadius: 7,
      backgroundColor: Colors.white,
      boxShadow: `0 2px 6px ${Colors.black20}`,
    },
    paginationText: { fontSize: Typography.zeplin.font12, lineHeight: zeplinSize(16), color: Colors.black },
  }),
};
