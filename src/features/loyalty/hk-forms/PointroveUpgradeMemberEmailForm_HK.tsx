import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { useStaticContent } from '@/features/dynamic-form';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/use-app-selector';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { OutsideLink } from './OutsideLink';
import { profileForLink, usePlainProfile } from './temporary-profile';
import { useUpgradeToken } from './use-upgrade-token';

const keyOf = (name: string) => `pointrove.forceupgrade.email.${name}`;
const words = (name: string) => MessageCatalogue.getMessage(keyOf(name), true);

/** Tells a member who must upgrade to check their mailbox, and handles the link from there. */
export default function PointroveUpgradeMemberEmailForm_HK({ route, navigation }: ScreenProps<'QX1_FORCE_UPGRADE'>) {
  const { formId = BuConfigFlags.getPointroveFormIdByLoginResultType(route.name) } = route.params ?? {};
  const hasLink = Boolean(route.params?.upgradeToken);
  const profile = useAppSelector((state) => (hasLink ? profileForLink(state) : state.user.tempUserProfile));
  const email = usePlainProfile(profile)?.defaultAddress?.email;
  const find = useStaticContent();
  const retry = useUpgradeToken(formId, route.params, (verified) => {
    if (navigation.isFocused()) NavigationService.navigate('/register/linkcard/verify', { upgradeToken: verified });
  });

  const [banner, terms] = [find(keyOf('img3')), find(keyOf('tnc'))];
  return (
    <Screen
      testID={route.name}
      title={I18n.translate('pointrove_qx1ForceUpgradeForm_title')}
      load={retry && { status: 'failed', reload: retry }}
      isPadded
    >
      <View style={styles.texts}>
        <CustomText role="heading" variant="headline" style={styles.centred}>
          {words('text1')}
        </CustomText>
        <Line text={words('text2')} />
        {!!email && (
          <CustomText variant="bodyStrong" color="accent" shouldUxcamBlur style={styles.centred}>
            {email}
          </CustomText>
        )}
        <Line text={words('text3')} />
      </View>
      <Line text={words('text4')} />
      <View style={styles.benefits}>
        {['img1', 'img2'].map((name) => {
          const { image, title = '' } = find(keyOf(name)) ?? {};
          return (
            <View key={name} style={styles.benefit}>
              <AppImage source={image ? { uri: image } : Images.ic_image()} resizeMode="contain" style={styles.icon} />
              <Line text={title} />
            </View>
          );
        })}
      </View>
      {banner && (
        <View style={styles.banner}>
          {!!banner.image && <AppImage source={{ uri: banner.image }} style={StyleSheet.absoluteFill} />}
          <CustomText variant="bodyStrong" style={styles.bannerText}>
            {banner.title}
          </CustomText>
        </View>
      )}
      <OutsideLink text={terms?.title} address={terms?.value} />
    </Screen>
  );
}

const Line = ({ text }: { text: string }) => (
  <CustomText variant="body" color="textSecondary" style={styles.centred}>
    {text}
  </CustomText>
);

const styles = StyleSheet.create({
  texts: { gap: Spacing.smaller, paddingVertical: Spacing.smaller },
  centred: { textAlign: 'center' },
  benefits: { flexDirection: 'row', gap: Spacing.base },
  benefit: { flex: 1, alignItems: 'center', gap: Spacing.smaller },
  icon: { width: 64, height: 64 },
  banner: {
    minHeight: 96,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: Spacing.rounded.smaller,
    backgroundColor: Palette.fill,
  },
  bannerText: { width: '60%', padding: Spacing.base },
});
