import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { EdenredVoucher } from '@/records/wallet';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { IconButton } from '@/ui/buttons/IconButton';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { ticketLook } from '../vouchers/ticket-look';
import { faceValue, titleOf } from '../vouchers/voucher-rules';
import { expiryLine, spokenName } from '../vouchers/wording';

interface Props {
  voucher: EdenredVoucher;
  isCoupon: boolean;
  onPress(): void;
  /** Set when it can be given to another member. */
  onShare?: () => void;
}

/** A coupon or a voucher on the wallet's home. */
export function TicketTile({ voucher, isCoupon, onPress, onShare }: Props) {
  const { ink } = ticketLook(isCoupon);
  const use = I18n.translate('eWallet_EWalletCR_label_getCoupon');
  return (
    <View testID="wallet-ticket" style={styles.tile}>
      <CustomTouchableOpacity aria-label={`${use}, ${spokenName(voucher)}`} onPress={onPress} style={styles.grows}>
        <View style={[styles.grows, styles.texts]}>
          <View style={[styles.grows, onShare && styles.besideIcon]}>
            <CustomText variant="bodyStrong" numberOfLines={4}>
              {titleOf(voucher)}
            </CustomText>
            <CustomText variant="caption" color="textSecondary" numberOfLines={2}>
              {voucher.discountValue}
            </CustomText>
          </View>
          <CustomText variant="headline" style={{ color: ink }}>
            {faceValue([voucher])}
          </CustomText>
          <CustomText variant="caption" color="textSecondary">
            {expiryLine(voucher)}
          </CustomText>
        </View>
        <CustomText variant="bodyStrong" color="textOnDark" style={[styles.strip, { backgroundColor: ink }]}>
          {use}
        </CustomText>
      </CustomTouchableOpacity>
      {onShare && (
        <IconButton
          icon={Images.icon_share()}
          label={`${I18n.translate('eWallet_EWalletCR_label_transfer_coupon')}, ${titleOf(voucher)}`}
          tintColor={ink}
          onPress={onShare}
          style={styles.share}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: Theme.zeplinSize(200),
    overflow: 'hidden',
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
  },
  grows: { flexGrow: 1 },
  texts: { padding: Spacing.small },
  besideIcon: { paddingRight: Spacing.touch - Spacing.small },
  strip: { padding: Spacing.smaller, textAlign: 'center' },
  share: { position: 'absolute', top: 0, right: 0 },
});
