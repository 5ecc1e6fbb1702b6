import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { ShareHelper } from '@/flows/share-helper';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { askToSignIn } from '@/navigation/sign-in';
import type { CmsComponent, CmsPage } from '@/records/cms';
import { componentsOf } from '@/rules/content/landing-component-ids';
import { cmsImageAddress } from '@/rules/content/landing-image';
import { MemberSession } from '@/session/member-session';
import { AppDecorateActions } from '@/store/app-decorate/actions';
import { ask } from '@/store/ask';
import { dispatch } from '@/store/current-store';
import { ProfileActions } from '@/store/profile/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { HtmlFrame } from '@/ui/html/HtmlFrame';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/layout/ListRow';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { useLoad } from '@/ui/states/page-load';
import { Spacing } from '@/ui/tokens/design-tokens';

const VOP_USE_COMPONENTS = {
  banner: 'R7VopPromotionMainBannerSlot',
  button: 'R7VopPromotionEnrolBtnSlot',
  features: 'R7VopPromotionFeatureSlot',
};

const loadPage = (pageLabelOrId: string) =>
  ask<CmsPage | undefined>((done, failed) =>
    AppDecorateActions.getCmsPages({ fields: 'FULL', pageType: 'ContentPage', pageLabelOrId }, done, failed),
  );

const openLinkCard = () => NavigationService.navigate('BankPromotionLinkCard');

/** A block of the landing page that explains the programme, in the bank's own markup. */
function FeaturesModule({ data: { content } }: { data: CmsComponent }) {
  if (!content) return null;
  const style = MessageCatalogue.getMessage('bankPromotion.landingFeaturesStyle');
  return (
    <HtmlFrame
      testID="bank-features"
      aria-label={I18n.translate('bankPromotion_landing_title')}
      html={`${MessageCatalogue.getMessage('bankPromotion.landingFeaturesStyleFontLink')}\n${content}`}
      customStyle={`* { font-family: 'Rubik', sans-serif; } ${style}`}
    />
  );
}

/** Explains the partner bank's programme, and opens the linking of a card. */
export default function BankPromotionLanding({ route }: ScreenProps<'BankPromotionLanding'>) {
  const code = route.params?.code ?? '/vop/enrollment';
  const load = useLoad(() => loadPage(code), code);
  const isLogin = useAppSelector(MemberSession.isLogin);
  const isEnrolled = useAppSelector(MemberSession.isEnrolledHSBCBankPromotion);
  const shareDomain = useAppSelector(({ app }) => app.mShareDomain);
  // The card may have been linked in the web shop.
  useEffect(() => {
    if (isLogin) dispatch(ProfileActions.getUserCustomerGroups());
  }, [isLogin]);

  const slots = load.data?.contentSlots?.contentSlot ?? [];
  const inSlot = (id: string) => componentsOf(slots.find(({ slotId }) => slotId === id));
  const [banner] = inSlot(VOP_USE_COMPONENTS.banner);
  const bannerUri = cmsImageAddress(banner?.mediaForMobile?.url || banner?.media?.url);
  const enrol = inSlot(VOP_USE_COMPONENTS.button)[0]?.linkName || I18n.translate('bank_promotion_btn_enroll_now');
  const title = load.data?.title || I18n.translate('bankPromotion_landing_title');
  const share = {
    icon: Images.icon_share(),
    label: I18n.translate('content_landing_share'),
    onPress: () => ShareHelper.openShare(`${shareDomain?.replace(/\/$/, '')}${code}`, title),
  };

  return (
    <Screen
      title={title}
      actions={shareDomain ? [share] : undefined}
      load={load}
      ground="page"
      isPadded
      button={{
        label: isEnrolled ? I18n.translate('bank_promotion_link_card') : enrol,
        onPress: isLogin ? openLinkCard : () => askToSignIn(openLinkCard),
      }}
    >
      {!!bannerUri && <AppImage source={{ uri: bannerUri }} aria-label={banner?.name} style={styles.banner} />}
      {isEnrolled && (
        <Card isList>
          <ListRow
            icon={Images.citi_pay_success()}
            title={I18n.translate('bank_promotion_label_enrolled')}
            description={I18n.translate('bankPromotion_linked_text')}
          />
        </Card>
      )}
      {inSlot(VOP_USE_COMPONENTS.features).map((feature) => (
        <FeaturesModule key={feature.uid} data={feature} />
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', aspectRatio: 2.81, borderRadius: Spacing.rounded.base, overflow: 'hidden' },
});
