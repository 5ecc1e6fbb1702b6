import { StyleSheet, View } from 'react-native';
import type { CmsComponent } from '@/records/cms';
import { Pager } from '@/ui/layout/Pager';
import { Theme } from '@/ui/tokens/design-tokens';
import { Banner } from './Banner';

interface Props {
  banners: CmsComponent[];
  /** Height in a design where a banner is 343 wide. */
  height: 143 | 150 | 207;
  testId?: string;
}

/** Banners across the page, one at a time. */
export const BannerPager = ({ banners, height, testId }: Props) =>
  banners.length > 0 && (
    <Pager dotsStyle={pagerStyles.dots}>
      {banners.map((banner, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a banner may be listed twice
        <View key={at} style={pagerStyles.page}>
          <Banner banner={banner} height={height} testId={testId} />
        </View>
      ))}
    </Pager>
  );

export const pagerStyles = StyleSheet.create({
  /** The pager would clip the banners' shadow. */
  page: { paddingVertical: 5 },
  dots: { position: 'absolute', bottom: Theme.zeplinSize(8), alignSelf: 'center' },
});
