import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { CategoryRecord, TopicProducts } from '@/records/catalogue';
import { MemberSession } from '@/session/member-session';
import { CategoryActions } from '@/store/category/actions';
import { currentStore, dispatch } from '@/store/current-store';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { Skeleton, SkeletonBox } from '@/ui/states/Skeleton';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import type { InterestTag } from './interest-tags';

const SHOWN = 3;

interface Props {
  category: CategoryRecord;
  /** Undefined while they load: their space is reserved, so that nothing below moves. */
  tags?: InterestTag[];
}

/** Topics of a category, three at a time. Each leads to the products that fit the shopper. */
export function YouMayInterestedItemView({ category, tags }: Props) {
  const [shown, setShown] = useState(tags);
  useEffect(() => setShown(tags), [tags]);
  /** The tag whose products are being loaded; forgotten when the shopper presses another one or goes elsewhere. */
  const asked = useRef<InterestTag>(undefined);
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) return undefined;
    return () => {
      asked.current = undefined;
    };
  }, [isInFront]);

  const open = (tag: InterestTag) => {
    asked.current = tag;
    const take = () => {
      const isWanted = asked.current === tag;
      if (isWanted) asked.current = undefined;
      return isWanted;
    };
    const own = MemberSession.isLogin() && currentStore.state()?.category.youMayInterestList?.category_id;
    const params = { categoryCode: own || category.categoryCode, categoryName: tag.original };
    const onSuccess = (answer: TopicProducts) => {
      if (!take()) return;
      NavigationService.navigate('CategoryDetailPage', {
        subCategoryLv2: category.subCategoryList,
        selectedCategory: category,
        showSubCategoryBar: false,
        isFromYouMayInterested: true,
        title: tag.display,
        original: tag.original.toLowerCase(),
        totalItem: answer[`tag_${answer.lang}`]?.total,
      });
    };
    const onFailure = () => take() && Toast.show(I18n.translate('plp_failed_title'));
    dispatch(CategoryActions.getPersonalizedProductId(params, onSuccess, onFailure));
  };
  const shuffle = () => {
    if (!tags) return;
    const order = new Map(tags.map((tag) => [tag, Math.random()]));
    setShown([...tags].sort((one, other) => (order.get(one) ?? 0) - (order.get(other) ?? 0)));
  };

  const title = I18n.translate('you_may_interested');
  return (
    <View role="group" aria-label={title} style={styles.block}>
      <SectionHeading title={title} />
      {shown ? (
        <SideScroll contentContainerStyle={styles.tags}>
          {shown.slice(0, SHOWN).map((tag, at) => (
            <CustomTouchableOpacity
              key={tag.original + tag.display}
              role="link"
              hitSlop={{ top: TAGS_TOP }}
              onPress={() => open(tag)}
              style={[styles.tag, { backgroundColor: grounds[at] }]}
            >
              <CustomText numberOfLines={1} style={styles.word}>
                {tag.display}
              </CustomText>
            </CustomTouchableOpacity>
          ))}
          <CustomTouchableOpacity onPress={shuffle} hitSlop={{ top: TAGS_TOP }} style={styles.change}>
            <AppImage source={Images.change_Item()} style={styles.changeIcon} />
            <CustomText style={styles.changeText}>{I18n.translate('Change')}</CustomText>
          </CustomTouchableOpacity>
        </SideScroll>
      ) : (
        <Skeleton style={[styles.row, styles.tags]}>
          {grounds.map((ground) => (
            <SkeletonBox key={ground} width="auto" height={TAG_HEIGHT} style={styles.placeholder} />
          ))}
        </Skeleton>
      )}
    </View>
  );
}

const { zeplinSize } = Theme;
const { font12, font13 } = Typography.zeplin;
const TAG_HEIGHT = zeplinSize(34);
const TAGS_TOP = zeplinSize(10);
const grounds = [Colors.aqua, Colors.pink, Colors.veryLightBrown];
const styles = StyleSheet.create({
  block: { marginTop: zeplinSize(14) },
  change: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(4), height: TAG_HEIGHT },
  changeIcon: { width: zeplinSize(20), height: zeplinSize(20) },
  changeText: { fontSize: font13 },
  tags: { flexGrow: 1, gap: zeplinSize(6), paddingTop: TAGS_TOP },
  tag: {
    flexGrow: 1,
    height: TAG_HEIGHT,
    paddingHorizontal: zeplinSize(6),
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: Spacing.rounded.small,
    borderBottomRightRadius: Spacing.rounded.small,
  },
  row: { flexDirection: 'row' },
  placeholder: { flex: 1 },
  word: { fontSize: font12, color: Colors.black },
});
