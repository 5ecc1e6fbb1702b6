import { StyleSheet } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession, MemberType } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Screen } from '@/ui/layout/Screen';
import { TestIds } from '@/ui/test-ids';
import { Spacing } from '@/ui/tokens/design-tokens';
import { BrandPayBlock } from '../home/BrandPayBlock';
import { EShopperHead, MemberHead } from '../home/MemberHead';
import { StoreCardBlock } from '../home/StoreCardBlock';
import { TicketBlock } from '../home/TicketBlock';
import { CheckoutPaymentPasswordBottomSheet } from '../password/CheckoutPaymentPasswordBottomSheet';

/** The wallet's home. Each block loads what it shows, again whenever the screen comes to the front. */
export default function EWalletCR({ route: { params } }: ScreenProps<'EWalletCR'>) {
  const memberType = useAppSelector(() => MemberSession.getMemberType());
  const isVip = memberType === MemberType.elite;
  return (
    <Screen
      title={I18n.translate('eWallet_EWalletCR_label_myEWallet')}
      tone="aqua"
      back={params?.isBacktoMyAccount ? 'arrow' : 'close'}
      ground="page"
      contentStyle={styles.page}
      scrollProps={TestIds.testID(TestIds.viewEWalletListing)}
      overlay={<CheckoutPaymentPasswordBottomSheet />}
    >
      {memberType === MemberType.eshopper ? <EShopperHead /> : <MemberHead />}
      {BuConfigFlags.isShowWalletCoupons() && <TicketBlock kind="coupons" />}
      {BuConfigFlags.isShowWalletVouchers() && <TicketBlock kind="vouchers" />}
      {BuConfigFlags.isShowTolvaryPay() && <BrandPayBlock isVip={isVip} />}
      {BuConfigFlags.isShowPrepayAndEgift() && <StoreCardBlock isVip={isVip} />}
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: Spacing.extraLarge } });
