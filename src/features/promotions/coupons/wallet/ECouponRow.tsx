import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { htmlToText } from '@/ui/html/html-blocks';
import { Card } from '@/ui/layout/Card';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Spacing } from '@/ui/tokens/design-tokens';
import { ECOUPONSTATUS, type ECouponRowModel } from './e-coupon-row-model';

/** A coupon or voucher with all its details, for markets whose coupons have no page of their own. */
export function ECouponRow({ model }: { model: ECouponRowModel }) {
  const { couponStatus, couponStatusTitle, couponName, couponPrice, couponOrderNo } = model;
  const isOver = couponStatus === ECOUPONSTATUS.USED || couponStatus === ECOUPONSTATUS.EXPIRED;
  const order = couponOrderNo && I18n.translate('myAccount_ratings_label_orderNumber') + couponOrderNo;
  const notes = [model.couponDesc, model.couponUserRecord || model.couponExpireDate, order, model.couponTnc];
  return (
    <Card testID="coupon-row" style={styles.card}>
      <View style={styles.head}>
        <CustomText variant="bodyStrong" color={isOver ? 'textMuted' : 'text'} style={styles.name}>
          {couponName}
        </CustomText>
        {!!couponStatusTitle && <Tag text={couponStatusTitle} tone={isOver ? 'outline' : 'softOffer'} />}
      </View>
      {!!couponPrice && couponPrice !== couponName && (
        <CustomText variant="title" color={isOver ? 'textMuted' : 'price'}>
          {couponPrice}
        </CustomText>
      )}
      {[...new Set(notes.map(htmlToText))].filter(Boolean).map((note) => (
        <CustomText key={note} variant="caption" color="textMuted">
          {note}
        </CustomText>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: Spacing.smallest },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.smaller },
  name: { flex: 1 },
});
