import { StyleSheet, View } from 'react-native';
import { DeepLink } from '@/navigation/deep-link';
import type { CmsComponent } from '@/records/cms';
import { HtmlFrame } from '@/ui/html/HtmlFrame';
import { htmlToText } from '@/ui/html/html-blocks';
import { Divider } from '@/ui/layout/Divider';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { BannerStyles } from '../banner-styles';
import type { BlockProps } from '../page-context';
import { Picture } from '../pieces/Banner';

/** Existing content is used, even when it is empty. */
const textOf = (component: CmsComponent | undefined) => htmlToText(component?.content ?? component?.name);

/** The heading of the blocks that follow it. */
const Title = ({ text, testId }: { text: string; testId: string }) => (
  <View {...TestIds.testID(testId)} style={BannerStyles.styles.baseMargin}>
    <SectionHeading title={text} />
  </View>
);

export function BannerSplit_Components({ components: [component] }: BlockProps) {
  const text = textOf(component);
  if (!text) return null;
  return (
    <View style={styles.parted}>
      <Divider />
      <CustomText style={[BannerStyles.styles.baseMargin, styles.text]}>{text}</CustomText>
    </View>
  );
}

export const ShopByRangeSplit_Components = ({ components: [component] }: BlockProps) => (
  <View style={styles.parted}>
    <Divider />
    <Title text={textOf(component)} testId={TestIds.brandLandingTextShopByRange} />
  </View>
);

export function BrandStorySplit_Components({ components: [component] }: BlockProps) {
  const text = textOf(component);
  return text ? <Title text={text} testId={TestIds.brandLandingTextBrandStory} /> : null;
}

const storyStyle = `*{font-family:Rubik,Roboto,'Helvetica Neue',Arial,sans-serif} body{color:${Colors.black}} p{font-size:16px;line-height:1.45;margin:0 0 8px}`;

/** The story is part of the brand's record, not of the page. */
export function BrandStoryParagraph_Components({ page: { brandDetail } }: BlockProps) {
  const story = brandDetail?.ovraDescription;
  if (!story) return null;
  return (
    <View {...TestIds.testID(TestIds.brandLandingTextBrandStoryDescription)} style={BannerStyles.styles.baseMargin}>
      <HtmlFrame html={story} customStyle={storyStyle} onLinkPress={(link) => DeepLink.follow(link)} />
    </View>
  );
}

/** A tall picture with a title and a paragraph over it. */
export const BrandPromotionParagraph_Components = ({ components: [first = {}, second] }: BlockProps) => (
  <View style={styles.promotion}>
    <Picture component={first} />
    {first.title && <CustomText style={styles.promotionTitle}>{first.title}</CustomText>}
    {second?.content && <CustomText style={styles.promotionText}>{htmlToText(second.content)}</CustomText>}
  </View>
);

const styles = StyleSheet.create({
  text: { fontSize: Typography.zeplin.font14, color: Colors.black },
  parted: { gap: Theme.zeplinSize(16) },
  promotion: { width: '100%', aspectRatio: 52 / 97 },
  promotionTitle: {
    marginTop: 27,
    marginLeft: 18,
    marginRight: Theme.zeplinSize(57),
    fontSize: 40,
    fontFamily: Typography.fontFamily.medium,
    color: Colors.white,
  },
  promotionText: { marginTop: 10, marginLeft: 18, marginRight: 12, fontSize: 16, color: Colors.white },
});
