import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { CheckoutPaymentPasswordBottomSheet, TransactionPasswordFlow } from '@/features/wallet';
import { NavigationService } from '@/navigation/navigation-service';
import { askToSignIn } from '@/navigation/sign-in';
import { MemberSession } from '@/session/member-session';
import { dispatch } from '@/store/current-store';
import { LoadingActions } from '@/store/loading/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/layout/ListRow';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { signOut } from '../sign-out';

const openWishList = () => NavigationService.navigate('my_account_wishlistdetail');
const changeTransactionPassword = () =>
  TransactionPasswordFlow.transactionPassword({
    type: TransactionPasswordFlow.TYPE_RESET_TRANSACTIONPASSWORD,
    isEnableBiometric: false,
  });

/** Who is signed in, the way in for a guest and the way out for a member. */
export default function Account() {
  const isLogin = useAppSelector(MemberSession.isLogin);
  const name = useAppSelector(MemberSession.getUserName);
  const hasWallet = useAppSelector(MemberSession.isOrvelle);
  const isLeaving = useRef(false);

  async function onPressLogout(): Promise<void> {
    if (isLeaving.current) return;
    isLeaving.current = true;
    dispatch(LoadingActions.isLoading(true));
    await signOut().catch(() => Dialogs.showLocal('myAccount_setting_logout_failed'));
    dispatch(LoadingActions.isLoading(false));
    isLeaving.current = false;
  }

  return (
    <Screen
      title={I18n.translate('home_button_bottom_myaccount')}
      back="none"
      ground="page"
      isPadded
      overlay={<CheckoutPaymentPasswordBottomSheet />}
    >
      <Card>
        <View style={styles.person}>
          <AppImage source={Images.icon_tolvaryLogo()} style={styles.sign} />
          <View style={styles.texts}>
            <CustomText variant="title" role="heading" shouldUxcamBlur={isLogin}>
              {(isLogin && name) || I18n.translate('login_label_welcome')}
            </CustomText>
            <CustomText variant="body" color="textSecondary">
              {I18n.translate(isLogin ? 'myAccount_label_signed_in' : 'login_label_benefits')}
            </CustomText>
          </View>
        </View>
        {!isLogin && (
          <Button
            label={I18n.translate('login_title_join')}
            onPress={() => askToSignIn(null)}
            testId={TestIds.viewSignUp}
          />
        )}
      </Card>
      <Card isList>
        <ListRow
          icon={Images.icon_product_fav()}
          title={I18n.translate('myAccount_row_wish_list')}
          onPress={isLogin ? openWishList : () => askToSignIn(openWishList)}
        />
        {isLogin && (
          <ListRow
            icon={Images.mapPin()}
            title={I18n.translate('address_title')}
            testId="account-addresses"
            onPress={() => NavigationService.navigate('AddressPage')}
          />
        )}
        {hasWallet && (
          <ListRow
            icon={Images.icon_lock()}
            title={I18n.translate('tolvaryPay_password_title')}
            testId="account-transaction-password"
            onPress={changeTransactionPassword}
          />
        )}
      </Card>
      <Card isList>
        <ListRow
          icon={Images.iconStoreMapView()}
          title={I18n.translate('myAccount_control_button_storeLocation')}
          onPress={() => NavigationService.navigate('store_locator')}
        />
        {BuConfigFlags.isShowStoreService() && (
          <ListRow
            icon={Images.icon_store_2()}
            title={I18n.translate('myAccount_control_button_storeService')}
            onPress={() => NavigationService.navigate('StoreServicePage')}
          />
        )}
      </Card>
      {isLogin && (
        <Button
          kind="secondary"
          label={I18n.translate('myAccount_setting_btn_logout')}
          onPress={onPressLogout}
          testId={TestIds.btnLogout}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: Spacing.base },
  sign: { width: 48, height: 48 },
  texts: { flex: 1 },
});
