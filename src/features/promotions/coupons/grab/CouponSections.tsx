import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { GrabCouponVoucher } from '@/records/coupon';
import { Button } from '@/ui/buttons/Button';
import { Images } from '@/ui/pictures/images';
import { PageImages } from '@/ui/pictures/page-images';
import { EmptyState } from '@/ui/states/EmptyState';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Spacing } from '@/ui/tokens/design-tokens';
import { Coupon } from '../card/Coupon';
import type { CouponSource } from '../grab-coupon';
import { type CouponSection, searchCoupons, sectionsOf } from './grab-rules';

const COLLAPSED_LENGTH = 3;

interface CardProps {
  searchText: string;
  fromPage: CouponSource;
  onClick: (voucher: GrabCouponVoucher) => void;
}

function Section({ title, coupons, ...card }: CouponSection & CardProps) {
  const [isExpanded, setExpanded] = useState(false);
  const isSearch = card.searchText !== '';
  const shown = isSearch || isExpanded ? coupons : coupons.slice(0, COLLAPSED_LENGTH);
  const toggle = I18n.translate(isExpanded ? 'grabCoupon_label_viewLess' : 'grabCoupon_label_viewMore');
  return (
    <View style={styles.section}>
      {!isSearch && <SectionHeading title={I18n.translate(title)} style={styles.heading} />}
      {shown.map((voucher) => (
        <Coupon key={voucher.code} voucher={voucher} isDisplayGrabButton {...card} />
      ))}
      {!isSearch && coupons.length > COLLAPSED_LENGTH && (
        <Button
          kind="plain"
          isSmall
          label={toggle}
          aria-label={`${toggle}, ${I18n.translate(title)}`}
          icon={isExpanded ? Images.grabCouponCouponViewLess() : Images.grabCouponCouponViewMore()}
          onPress={() => setExpanded(!isExpanded)}
        />
      )}
    </View>
  );
}

/** The coupons of a tab by their kind or, during a search, all that match. */
export function CouponSections({ coupons, ...card }: { coupons: GrabCouponVoucher[] } & CardProps) {
  const found = searchCoupons(coupons, card.searchText);
  const sections = sectionsOf(found);
  if (!card.searchText && sections.length === 0) {
    return <EmptyState picture={PageImages.coupon_empty_icon()} text={I18n.translate('grabCoupon_label_empty')} />;
  }
  return (
    <View style={styles.section}>
      {!!card.searchText && (
        <CustomText variant="body" color="textSecondary" aria-live="polite">
          {I18n.translate('grabCoupon_label_searchCouponFound', { R1: found.length, R2: card.searchText })}
        </CustomText>
      )}
      {sections.map((section) => (
        <Section key={section.title} {...section} {...card} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: Spacing.small }, heading: { marginTop: Spacing.smallest } });
