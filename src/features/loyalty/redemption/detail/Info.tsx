import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { useServerNow } from '@/config/use-server-now';
import { MemberLabelModule } from '@/features/product-detail';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { useAppSelector } from '@/store/use-app-selector';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { Points } from '../../points/Points';
import { deadlineOf, pointsOf, statusOf } from '../reward-rules';
import { StatusTag } from '../StatusTag';

/** The countdown of days starts with this many. */
const LAST_DAYS = 10;

const text = (name: string, value?: string | number) =>
  I18n.translate(`redemptionProduct_label_${name}`, value === undefined ? undefined : { R1: value });

/** The provider of the reward. */
function sourceOf(product: ProductWsDTO): string | undefined {
  if (ProductUtils.getIsSDD(product)) return product.supplierName;
  return text(ProductUtils.getIsVirtualProduct(product) ? 'tolvaryEstoreRewards' : 'tolvaryPhysicalStoreRewards');
}

const Note = ({ children }: { children: string }) => (
  <CustomText variant="caption" color="textSecondary" style={styles.centred}>
    {children}
  </CustomText>
);

/** The product's name, price, conditions and period. */
export function Info({ product }: { product: ProductWsDTO }) {
  const topTen = useAppSelector(({ cart }) => cart.top10OrderedMemberRedemptionProducts);
  const status = statusOf(product, topTen);
  const tag = BuConfigFlags.isStoreStockAvailabilityEnabled() === false ? 'none' : status;
  const deadline = deadlineOf(product, new Date(useServerNow()));
  const countsDown = BuConfigFlags.isShowRedemptionDayLeft() && status !== 'outOfStock';
  const days = countsDown && deadline && deadline.days <= LAST_DAYS ? deadline.days : undefined;
  const logo = ProductUtils.getPDPBrandImage(product);
  const price = BuConfigFlags.isShowRedemptionRefPrice() && product.ovraPrice?.formattedValue;
  const points = pointsOf(product);
  const source = sourceOf(product);
  const isForMembers = marketFacts().redeemsForMembersOnly || ProductUtils.getPDPMemberPrice(product);
  return (
    <Card style={styles.card}>
      {(tag !== 'none' || days !== undefined) && (
        <View style={styles.tags}>
          <StatusTag status={tag} />
          {days !== undefined && (
            <Tag tone="softOffer" text={text(days < 2 ? 'dayLeft' : 'daysLeft', days)} style={styles.days} />
          )}
        </View>
      )}
      {logo && <AppImage source={logo} resizeMode="contain" style={styles.logo} />}
      <CustomText role="heading" variant="title" style={styles.centred}>
        {`${ProductUtils.getPDPBrandName(product)} ${ProductUtils.getPDPProductName(product)}`}
      </CustomText>
      {!!price && <Note>{text('refPrice', price)}</Note>}
      {deadline && <Note>{text('redemptionTill', deadline.date)}</Note>}
      {!!points && <Points points={points} variant="headline" color="price" />}
      {!!source && (
        <View style={styles.source}>
          <AppImage source={Images.icon_cvs_store()} style={styles.shop} />
          <Note>{source}</Note>
        </View>
      )}
      <MemberLabelModule
        isRedemption
        memberLabelText={isForMembers && text('tolvaryMember')}
        eliteLabelText={ProductUtils.getPDPElitePrice(product) && text('eliteMember')}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: Spacing.smaller },
  tags: { alignSelf: 'stretch', flexDirection: 'row' },
  days: { marginLeft: 'auto' },
  logo: { width: Theme.deviceWidth * 0.487, height: Theme.zeplinSize(50) },
  centred: { flexShrink: 1, textAlign: 'center' },
  source: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smallest },
  shop: { width: 20, height: 20 },
});
