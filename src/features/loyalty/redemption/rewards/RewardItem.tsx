import { StyleSheet, View } from 'react-native';
import { EnvConstants } from '@/config/build/build-config';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { ShareHelper } from '@/flows/share-helper';
import { redemptionText } from '@/flows/share-product';
import { NavigationService } from '@/navigation/navigation-service';
import type { RewardVoucher } from '@/records/coupon';
import { isOver, isReady, standingOf } from '@/rules/coupons/coupon-status';
import { Button } from '@/ui/buttons/Button';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { IconButton } from '@/ui/buttons/IconButton';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { Points } from '../../points/Points';
import { shortDate, stockStatus } from '../reward-rules';
import { StatusTag } from '../StatusTag';

const text = (name: string, values?: { R1: string }) => I18n.translate(`redemption_member_my_reward_${name}`, values);

interface Props {
  reward: RewardVoucher;
  /** The member wants to see its code, for the till of a store. */
  onShowCode: (reward: RewardVoucher) => void;
}

/** One reward that the member has redeemed. */
export function RewardItem({ reward, onShowCode }: Props) {
  const { memberRewardProduct: product, rewardPoint } = reward;
  const canBeUsed = isReady(reward);
  const title = product?.name || reward.description || '';
  const brand = product?.masterBrand?.name;
  const picture = product?.images?.[0]?.url;
  const productCode = product?.code ?? '';

  const share = () => {
    const link = BuConfigFlags.getMShareDomain(BuConfigFlags.mShareRedemptionPD, productCode);
    ShareHelper.openShare(redemptionText(title, String(rewardPoint ?? ''), link));
  };
  return (
    <Card role="group" aria-label={title} style={styles.row}>
      <CustomTouchableOpacity
        role="link"
        aria-label={title}
        disabled={!productCode}
        onPress={() => NavigationService.push('RedemptionCentreDetail', { productCode })}
      >
        <AppImage
          source={picture ? { uri: EnvConstants.TOLVARY_IMAGE() + picture } : Images.icon_default_square()}
          resizeMode="contain"
          style={styles.picture}
        />
        <StatusTag status={stockStatus(product) ?? 'hot'} style={styles.tag} />
      </CustomTouchableOpacity>
      <View style={styles.facts}>
        <View style={styles.head}>
          <View style={styles.names}>
            {!!brand && (
              <CustomText variant="captionStrong" numberOfLines={1}>
                {brand}
              </CustomText>
            )}
            <CustomText variant="body" numberOfLines={2}>
              {title}
            </CustomText>
          </View>
          {canBeUsed ? (
            <IconButton icon={Images.icon_share()} label={I18n.translate('pdp_button_share')} onPress={share} />
          ) : (
            <Tag tone="outline" text={text(standingOf(reward) === 'expired' ? 'lbl_expired' : 'lbl_used')} />
          )}
        </View>
        {!!reward.endDate && (
          <CustomText variant="caption" color="textMuted">
            {text(isOver(reward) ? 'lbl_reward_expired' : 'lbl_reward_use', { R1: shortDate(reward.endDate) })}
          </CustomText>
        )}
        <View style={styles.foot}>
          {!!rewardPoint && <Points points={rewardPoint} color="price" />}
          {reward.offlineUsage && (
            <Button
              isSmall
              kind={canBeUsed ? 'primary' : 'secondary'}
              label={text(canBeUsed ? 'btn_use' : 'btn_open')}
              onPress={() => onShowCode(reward)}
              style={styles.button}
            />
          )}
        </View>
      </View>
    </Card>
  );
}

const PICTURE = Theme.zeplinSize(92);
const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: Spacing.small },
  picture: { width: PICTURE, height: PICTURE, borderRadius: Spacing.rounded.tiny },
  tag: { position: 'absolute', maxWidth: PICTURE },
  facts: { flex: 1, gap: Spacing.smallest },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.smallest },
  names: { flex: 1 },
  foot: { flexDirection: 'row', alignItems: 'center' },
  button: { marginLeft: 'auto' },
});
