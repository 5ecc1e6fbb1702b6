import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { SystemBack } from '@/platform/system-back';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { useTopInset } from '@/ui/layout/use-insets';
import { AppImage } from '@/ui/media/AppImage';
import { SheetWindow } from '@/ui/overlays/SheetWindow';
import { useSystemBack } from '@/ui/overlays/use-system-back';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import type { ButtonPosition } from './Draggable';

export type ListKind = 'isBuyAgain' | 'isWishList';

const entries = [
  { type: 'isBuyAgain', image: Images.buy_again_btn, label: 'buy_again_title', color: Colors.darkBlueGreen },
  { type: 'isWishList', image: Images.wish_list_btn, label: 'wish_list_title', color: Colors.homePageWishListBtn },
] as const;

interface Props {
  /** The position of the button that opened it. */
  position: ButtonPosition;
  onChoose: (type: ListKind) => void;
  onClose: () => void;
}

/** The member's lists, beside the button. */
export function ListMenu({ position, onChoose, onClose }: Props) {
  useSystemBack(onClose);
  const top = Math.max(useTopInset() + 8, position.top - 100);
  const left = Math.max(8, Math.min(position.left - 120, Theme.deviceWidth - WIDTH - 8));
  return (
    <SheetWindow aria-label={I18n.translate('shop_from_my_list')} onRequestClose={SystemBack.closeTopLayer}>
      {/* For touch and mouse only. Keyboards and screen readers use the close button. */}
      <View
        {...TestIds.testID(TestIds.btnShopMyList)}
        accessible={false}
        aria-hidden
        onStartShouldSetResponder={() => true}
        onResponderRelease={onClose}
        style={styles.backdrop}
      />
      <View {...TestIds.testID(TestIds.viewShopMyList)} accessible={false} style={[styles.panel, { left, top }]}>
        <View role="menu" style={styles.entries}>
          {entries.map(({ type, image, label, color }) => (
            <CustomTouchableOpacity
              key={type}
              {...TestIds.testID(TestIds.btnJumpTo)}
              role="menuitem"
              onPress={() => onChoose(type)}
              style={styles.entry}
            >
              <AppImage source={image()} style={styles.picture} />
              <CustomText style={[styles.label, { color }]}>{I18n.translate(label)}</CustomText>
            </CustomTouchableOpacity>
          ))}
        </View>
        <CustomTouchableOpacity
          {...TestIds.testID(TestIds.btnCloseList)}
          aria-label={I18n.translate('home_popup_button_close')}
          hitSlop={11}
          onPress={onClose}
          style={styles.cancel}
        >
          <AppImage source={Images.component_wishlist_expanse_cancel()} style={styles.cross} />
        </CustomTouchableOpacity>
      </View>
    </SheetWindow>
  );
}

const { zeplinSize } = Theme;
const WIDTH = 200;
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, 0.7)' },
  panel: {
    position: 'absolute',
    width: WIDTH,
    gap: zeplinSize(12),
    padding: zeplinSize(14),
    borderRadius: zeplinSize(16),
    backgroundColor: Colors.white,
    boxShadow: '0 4px 16px rgba(12, 51, 58, 0.25)',
  },
  entries: { gap: zeplinSize(12) },
  entry: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(10) },
  picture: { width: zeplinSize(40), height: zeplinSize(40) },
  label: { flex: 1, fontSize: Typography.zeplin.font14, fontFamily: Typography.fontFamily.medium },
  cancel: { alignSelf: 'flex-end' },
  cross: { width: 22, height: 22 },
});
