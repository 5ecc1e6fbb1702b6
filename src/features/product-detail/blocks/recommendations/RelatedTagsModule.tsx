import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { RecommendInfo, RelatedTag } from '@/records/product-page';
import { ask } from '@/store/ask';
import { PdpActions } from '@/store/pdp/actions';
import { Button } from '@/ui/buttons/Button';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Spacing } from '@/ui/tokens/design-tokens';
import { Block } from '../../layout/Block';
import type { BlockProps, PageExtras } from '../../page/types';
import { GradientFrame } from './GradientFrame';
import { resultOf } from './load-recommendations';
import { PictureLink } from './ProductPicture';
import { codesOf, PICTURES_OF_A_TAG, randomLogic, type TagCard, tagCards } from './recommendation-rules';
import { useImpressions } from './use-impressions';

const SHOWN_TAGS = 3;
const SIDE = 80;

type AskedFor = NonNullable<PageExtras['tagsAskedFor']>;

async function openTagList({ original: tag = '' }: RelatedTag, askedFor: AskedFor): Promise<void> {
  const from = NavigationService.currentRouteName();
  const answer = await ask((done, failed) =>
    PdpActions.getRelatedTagsProductList({ ...askedFor, tag }, done, failed),
  ).catch(() => undefined);
  if (from !== NavigationService.currentRouteName()) return;
  const entry = answer?.[`tags_${askedFor.lang}`]?.[0];
  const fullQuery = codesOf({ recommends: entry?.products }).join(' ');
  if (fullQuery) NavigationService.push('GeneralProductListPage', { fullQuery, title: entry?.display });
  else Toast.show(I18n.translate('general_default_error_message'));
}

interface Props {
  cards: TagCard[];
  askedFor: AskedFor;
  recommendInfo: RecommendInfo | undefined;
}

function Tags({ cards, askedFor, recommendInfo }: Props) {
  const [shown, setShown] = useState(() => randomLogic(cards, SHOWN_TAGS));
  const ref = useImpressions(
    shown.flatMap(({ products }) => products),
    recommendInfo,
  );
  const row = useRef<ScrollView>(null);
  const isOpening = useRef(false);
  const title = I18n.translate('recommendation_relatedTags_title');

  function drawAnew() {
    setShown(randomLogic(cards, SHOWN_TAGS));
    row.current?.scrollTo({ x: 0 });
  }
  async function open(tag: RelatedTag) {
    if (isOpening.current) return;
    isOpening.current = true;
    await openTagList(tag, askedFor);
    isOpening.current = false;
  }

  return (
    <View ref={ref} collapsable={false} role="group" aria-label={title}>
      <SectionHeading title={title} style={styles.heading}>
        <Button
          kind="plain"
          isSmall
          icon={Images.icon_change()}
          label={I18n.translate('recommendation_relatedTags_change_button')}
          onPress={drawAnew}
        />
      </SectionHeading>
      <SideScroll ref={row} contentContainerStyle={styles.cards}>
        {shown.map(({ tag, products }) => (
          <GradientFrame key={tag.original} style={styles.card}>
            <CustomTouchableOpacity role="link" onPress={() => open(tag)} style={styles.name}>
              <CustomText variant="bodyStrong" numberOfLines={1} style={styles.text}>
                {tag.display}
              </CustomText>
              <AppImage source={Images.icon_arrow_right_black()} style={styles.arrow} />
            </CustomTouchableOpacity>
            <View style={styles.pictures}>
              {products.map((one) => (
                <PictureLink key={one.code} product={one} side={SIDE} recommendInfo={recommendInfo} />
              ))}
            </View>
          </GradientFrame>
        ))}
      </SideScroll>
    </View>
  );
}

/** A few random tags of the product, each with pictures of its products. */
export function RelatedTagsModule({ page }: BlockProps) {
  const { originalTags, data, recommendInfo } = resultOf(page, 'RelatedTags') ?? {};
  const cards = tagCards(originalTags, data);
  const askedFor = page.extras.tagsAskedFor;
  if (cards.length === 0 || !askedFor) return null;
  return (
    <Block isFullWidth>
      <Tags cards={cards} askedFor={askedFor} recommendInfo={recommendInfo} />
    </Block>
  );
}

const GAP = Spacing.smaller;
const styles = StyleSheet.create({
  heading: { paddingLeft: Spacing.base, paddingRight: Spacing.smaller, marginBottom: Spacing.smallest },
  cards: { gap: GAP, paddingHorizontal: Spacing.base },
  card: { width: PICTURES_OF_A_TAG * (SIDE + GAP) + GAP, padding: GAP, paddingTop: 0 },
  name: { minHeight: Spacing.touch, flexDirection: 'row', alignItems: 'center', gap: GAP },
  text: { flex: 1 },
  arrow: { width: 16, height: 16 },
  pictures: { flexDirection: 'row', gap: GAP },
});
