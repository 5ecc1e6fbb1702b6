import type { ComponentType } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { useShopChanges } from '@/session/use-shop-changes';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { useTopInset } from '@/ui/layout/use-insets';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { lazyComponent } from '@/ui/states/lazy-component';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { ExpressButton } from './ExpressButton';
import { SearchField } from './SearchField';
import { SearchIconButton } from './SearchIconButton';

const ExpressHeader: ComponentType<HeaderProps> = lazyComponent(() => import('./ExpressHeader'));

export interface HeaderProps {
  bgColor: string;
  /** Can be read on that ground: a campaign may make it dark. */
  textColor: string;
  isExpress: boolean;
  /** The market has express delivery. */
  isEnableEpxressMode: boolean;
  onHomePageModeChange: () => void;
  onSearchTextPress: () => void;
  onFocus: () => void;
  onCameraBtnClick: () => void;
  onScanAndGoBtnClick: () => void;
  onCardIconPress: () => void;
  /** `place` 0 is home delivery, 1 a store. */
  onDeliveryChange: (index?: number) => void;
  /** The chosen address is not served by express. */
  onUnsupportDeliveryChange: () => void;
}

function MemberCardButton({ onPress, color }: { onPress: () => void; color: string }) {
  return (
    <CustomTouchableOpacity hitSlop={9} onPress={onPress} style={styles.card}>
      <AppImage source={Images.icon_membercard()} style={styles.cardIcon} resizeMode="contain" />
      <CustomText numberOfLines={1} style={[styles.cardLabel, { color }]}>
        {I18n.translate('home_button_memberCard')}
      </CustomText>
    </CustomTouchableOpacity>
  );
}

/** The header of the home: the delivery, the search, the member card and the switch to the other home. */
export function Header(props: HeaderProps) {
  const { bgColor, textColor, isExpress, isEnableEpxressMode, onHomePageModeChange, onCardIconPress } = props;
  useShopChanges();
  const paddingTop = useTopInset() + zeplinSize(6);
  const isInFront = useIsInFront();
  const isExpressLayout = isExpress && BuConfigFlags.isEnableHKExpressLayout();
  const hasExpressButton = isEnableEpxressMode && !isExpress;

  return (
    <View style={[styles.header, { paddingTop, backgroundColor: bgColor }]}>
      {isInFront && <StatusBar barStyle="dark-content" animated />}
      {isExpress ? (
        <View style={isExpressLayout ? styles.expressLayout : styles.express}>
          <ExpressHeader {...props} />
        </View>
      ) : (
        <View style={styles.top}>
          <AppImage
            source={Images.tolvaryToolbarLogo()}
            tintColor={textColor}
            style={styles.logo}
            resizeMode="contain"
          />
          <MemberCardButton color={textColor} onPress={onCardIconPress} />
        </View>
      )}
      {!isExpressLayout && (
        <View style={styles.search}>
          <SearchField
            placeholder={I18n.translate('home_label_search')}
            onPress={props.onSearchTextPress}
            onCameraPress={props.onCameraBtnClick}
            style={[styles.field, hasExpressButton && styles.beforeButton]}
          >
            <SearchIconButton
              isExpress={isExpress}
              onFocus={props.onFocus}
              onScanAndGoBtnClick={props.onScanAndGoBtnClick}
            />
          </SearchField>
          {hasExpressButton && (
            <CustomTouchableOpacity aria-label={I18n.translate('home_button_express')} onPress={onHomePageModeChange}>
              <ExpressButton />
            </CustomTouchableOpacity>
          )}
        </View>
      )}
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  header: { paddingBottom: zeplinSize(8) },
  top: {
    height: zeplinSize(40),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: zeplinSize(12),
    paddingHorizontal: Spacing.base,
  },
  logo: { height: zeplinSize(26) },
  card: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(6) },
  cardIcon: { width: zeplinSize(26), height: zeplinSize(26) },
  cardLabel: {
    fontSize: Typography.zeplin.font12,
    fontFamily: Typography.fontFamily.medium,
  },
  search: { flexDirection: 'row', alignItems: 'center', marginTop: zeplinSize(4) },
  field: { flex: 1, marginHorizontal: Spacing.base },
  beforeButton: { marginRight: zeplinSize(8) },
  // The place of its content, which may still load.
  express: { minHeight: zeplinSize(40) },
  expressLayout: { minHeight: zeplinSize(114) },
});
