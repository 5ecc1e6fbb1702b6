import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { StaticContentLookup } from '@/config/language/static-content-lookup';
import { UnusedMCoupon } from '@/features/promotions';
import { NavigationService } from '@/navigation/navigation-service';
import type { Routes } from '@/navigation/routes';
import { raiseBrightness } from '@/platform/brightness';
import { MemberSession } from '@/session/member-session';
import { dispatch } from '@/store/current-store';
import { McouponActions } from '@/store/mcoupon/actions';
import { ProfileActions } from '@/store/profile/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { Barcode } from '@/ui/codes/Barcode';
import { QrCode } from '@/ui/codes/QrCode';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { scene } from '@/ui/pictures/compose';
import * as icons from '@/ui/pictures/page-icons';
import { CustomText } from '@/ui/text/CustomText';
import { formatPoints } from '@/ui/text/format-points';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { CopyRow } from '../CopyRow';
import { CardFace } from '../member-card/CardFace';
import { loadPoints, pointBalance } from '../member-card/points';
import { tillNumber } from '../member-card/till-number';

/** The coupons that a member can show at the till: their number under the card, their list on a sheet. */
function StoreCoupons({ count, onChange }: { count: number; onChange: () => void }) {
  const [isOpen, setIsOpen] = useState(false);
  const title = `${I18n.translate('promotion_main_tabButton_storeCoupon')} (${count})`;
  return (
    <>
      <Button kind="secondary" label={title} onPress={() => setIsOpen(true)} />
      <ModalSheet isOpen={isOpen} title={title} isPadded={false} onClose={() => setIsOpen(false)}>
        <UnusedMCoupon callbk={onChange} />
      </ModalSheet>
    </>
  );
}

const noCard = scene(icons.idCard);

/** The card that a member shows at the till. Its codes need no connection. */
export default function OrvelleCardQRCodePage({ route }: { route: { params?: Routes['OrvelleCardQRCodePage'] } }) {
  const { isFromSplash, isFromSplashFail } = route.params ?? {};
  const profile = useAppSelector(MemberSession.getUserProfile);
  const number = useAppSelector(({ store }) => tillNumber(profile?.loyaltyInformation, store.region));
  const token = useAppSelector(() => MemberSession.getUser()?.access_token);
  const balance = useAppSelector(pointBalance);
  // Only counted once the unused coupons have loaded: at other times the store may hold the used ones.
  const [coupons, setCoupons] = useState(0);
  const countCoupons = useCallback(() => setCoupons(StaticContentLookup.getMCouponCount() ?? 0), []);
  const isInFront = useIsInFront();
  const isOnShow = isInFront && number !== '';

  useEffect(() => (isOnShow ? raiseBrightness() : undefined), [isOnShow]);
  useEffect(() => {
    if (isOnShow) dispatch(McouponActions.postCouponList(false, countCoupons));
  }, [isOnShow, countCoupons]);
  // At the app's start the first request may be sent with a token that is about to be refreshed.
  useEffect(() => {
    if (token && !isFromSplashFail) loadPoints();
  }, [token, isFromSplashFail]);
  // Here the start may not have asked for the profile yet, and the card may have been replaced.
  useEffect(() => {
    if (isFromSplash) dispatch(ProfileActions.getUsersUserId('current', 'ASIA_DEFAULT'));
  }, [isFromSplash]);

  const memberNumber = profile?.loyaltyInformation?.memberNumber;
  const restart = () => NavigationService.reset({ index: 0, routes: [{ name: 'SplashPage' }] });
  return (
    <Screen
      testID="OrvelleCardQRCodePage"
      title={I18n.translate('myAccount_card_title')}
      back="close"
      onBack={isFromSplash ? restart : undefined}
      ground="page"
      isPadded
      isEmpty={!number}
      empty={{ picture: noCard, text: I18n.translate('myAccount_card_none') }}
      footer={coupons > 0 && <StoreCoupons count={coupons} onChange={countCoupons} />}
    >
      <CardFace>
        <CustomText variant="title" color="textOnDark" shouldUxcamBlur>
          {profile?.name}
        </CustomText>
        {balance && BuConfigFlags.isShowPointBalance() && (
          <CustomText variant="body" color="textOnDark" shouldUxcamBlur>
            {I18n.translate('myAccount_card_points', { points: formatPoints(balance.overallPointsBalance) })}
          </CustomText>
        )}
      </CardFace>
      <Card>
        <View style={styles.codes}>
          <CustomText variant="caption" color="textSecondary" style={styles.hint}>
            {I18n.translate('myAccount_card_hint')}
          </CustomText>
          <QrCode isForTill value={number} size={Theme.zeplinSize(200)} />
          <Barcode value={number} />
          <CustomText variant="bodyStrong" shouldUxcamBlur style={styles.number}>
            {number}
          </CustomText>
        </View>
      </Card>
      {!!memberNumber && (
        <Card>
          <CopyRow label={I18n.translate('localized_member_text')} sign="#" value={memberNumber} />
        </Card>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  codes: { alignItems: 'center', gap: Spacing.smaller },
  hint: { textAlign: 'center' },
  number: { letterSpacing: 2 },
});
