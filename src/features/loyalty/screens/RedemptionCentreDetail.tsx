import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MainBigImageModule } from '@/features/product-detail';
import { shareProduct } from '@/flows/share-product';
import type { ScreenProps } from '@/navigation/routes';
import { withoutBasePrefix } from '@/rules/product/codes';
import { Screen } from '@/ui/layout/Screen';
import { Images } from '@/ui/pictures/images';
import { useLoad } from '@/ui/states/page-load';
import { SkeletonBanner, SkeletonList } from '@/ui/states/Skeleton';
import { formatPoints } from '@/ui/text/format-points';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { Points } from '../points/Points';
import { ComponentRedemptionProductList } from '../redemption/ComponentRedemptionProductList';
import { Info } from '../redemption/detail/Info';
import { Description, RedemptionMethod, TermsAndConditions } from '../redemption/detail/TextBlocks';
import { useRewardPage } from '../redemption/detail/use-reward-page';
import { searchRewards } from '../redemption/requests';
import { pointsOf, similarQuery } from '../redemption/reward-rules';

function SimilarPoints({ points, productCode }: { points: number; productCode: string }) {
  const load = useLoad(async () => {
    // Configurations also contain numbers as texts.
    const rate = Number(BuConfigFlags.getRedemptionShowSimilarPointRate());
    const reply = await searchRewards(similarQuery(points, rate), 0, 5);
    return (reply.products ?? []).filter(
      ({ code }) => code && withoutBasePrefix(code) !== withoutBasePrefix(productCode),
    );
  }, points);
  return <ComponentRedemptionProductList title={I18n.translate('redemptionProduct_label_similarPoints')} load={load} />;
}

const Placeholder = () => (
  <>
    <SkeletonBanner height={Theme.deviceWidth} />
    <SkeletonList count={2} style={styles.cards} />
  </>
);

const Total = ({ points }: { points: number }) => (
  <View style={styles.total}>
    <Points
      points={points}
      variant="heading"
      text={I18n.translate('redemptionProduct_label_total', { R1: formatPoints(points) })}
    />
  </View>
);

/** One product that can be redeemed for points, and the button that does it. */
export default function RedemptionCentreDetail(props: ScreenProps<'RedemptionCentreDetail'>) {
  const { load, shown, button } = useRewardPage(props);
  const points = pointsOf(shown?.product);
  const share = {
    icon: Images.icon_share(),
    label: I18n.translate('pdp_button_share'),
    onPress: () => shareProduct(shown?.product),
  };
  return (
    <Screen
      title={I18n.translate('redemptionCentreHome_navTitle_redemptionCentre')}
      ground="page"
      actions={shown && [share]}
      load={load}
      placeholder={<Placeholder />}
      contentStyle={styles.page}
      footer={!!points && <Total points={points} />}
      button={
        shown && {
          label: I18n.translate(`redemptionProduct_label_${button.name}`),
          disabled: button.isOff,
          onPress: button.press,
        }
      }
    >
      {shown && (
        <>
          <MainBigImageModule
            pdpData={shown.product}
            promotionData={shown.promotions}
            isShowLiveStream={false}
            scrollEnabled={false}
          />
          <View style={styles.cards}>
            <Info product={shown.product} />
            {!!shown.terms.howToUse && <RedemptionMethod text={shown.terms.howToUse} />}
            {!!shown.product.description && <Description product={shown.product} />}
            {!!shown.terms.tnC && <TermsAndConditions text={shown.terms.tnC} />}
          </View>
          {!!points && <SimilarPoints points={points} productCode={props.route.params.productCode} />}
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: Spacing.base },
  cards: { padding: Spacing.base, gap: Spacing.small },
  total: { alignItems: 'flex-end' },
});
