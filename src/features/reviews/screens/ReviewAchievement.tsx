import { useRef } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { grouped } from '@/rules/product/currency';
import { MemberSession } from '@/session/member-session';
import { dispatch } from '@/store/current-store';
import { OrderReviewActions } from '@/store/order-review/actions';
import { IconButton } from '@/ui/buttons/IconButton';
import { useTopInset } from '@/ui/layout/use-insets';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { PageImages } from '@/ui/pictures/page-images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { OrderReviewIcons } from '../pictures';

/** The same in all markets, also where prices have points there. */
const numberWithCommas = (value: number | string) => grouped(String(value), ',');

/** The medal for a round number of reviews written, or of likes received. */
export default function ReviewAchievement({ route, navigation }: ScreenProps<'ReviewAchievement'>) {
  const { value = 0, achievementType } = route.params;
  const kind = achievementType === 'REVIEW_CREATION' ? 'submit' : 'like';
  const number = numberWithCommas(value);
  const isClosed = useRef(false);

  /** The page does not wait for its report: an unreported medal is only shown once more. */
  function close(): void {
    if (isClosed.current) return;
    isClosed.current = true;
    dispatch(OrderReviewActions.postCustomerAchievement({ type: achievementType, value }));
    navigation.goBack();
  }

  return (
    <View testID={TestIds.popupAd} style={styles.page}>
      <StatusBar barStyle="dark-content" />
      <View style={styles.card}>
        <AppImage source={PageImages.orderReview_icon3()} resizeMode="contain" style={styles.stars} />
        <AppImage source={PageImages.orderReview_icon4()} resizeMode="contain" style={styles.trophy} />
        <CustomText role="heading" variant="display" color="accent" style={styles.number}>
          {kind === 'submit' ? number : `${number} +`}
        </CustomText>
        <CustomText variant="heading" color="accent" style={styles.centred}>
          {I18n.translate(`rating_reviews_medallion_${kind}_value`)}
        </CustomText>
        <CustomText variant="bodyStrong" shouldUxcamBlur style={[styles.centred, styles.greeting]}>
          {`${I18n.translate('rating_reviews_medallion_greeting')} ${MemberSession.getUserName() ?? ''},`}
        </CustomText>
        <CustomText variant="body" style={styles.centred}>
          {I18n.translate(`rating_reviews_medallion_${kind}`, { xxx: number })}
        </CustomText>
      </View>
      <AppImage source={OrderReviewIcons.orderReview_bg} resizeMode="stretch" style={styles.confetti} />
      <IconButton
        icon={Images.orderReview_cross()}
        label={I18n.translate('ui_button_close')}
        testId={TestIds.closeAdsBtn}
        onPress={close}
        style={[styles.close, { top: Math.max(60, useTopInset()) }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Palette.surface },
  card: {
    width: 300,
    minHeight: 376,
    padding: Spacing.larger,
    paddingTop: 30,
    alignItems: 'center',
    borderRadius: Spacing.rounded.base,
    backgroundColor: '#CEF1EB',
  },
  stars: { width: 101, height: 20 },
  trophy: { width: 95, height: 65, marginTop: Spacing.larger },
  number: { fontSize: 52, lineHeight: 68 },
  greeting: { marginTop: Spacing.large },
  centred: { textAlign: 'center' },
  confetti: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  close: { position: 'absolute', left: 6 },
});
