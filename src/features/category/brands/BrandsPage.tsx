import { StyleSheet } from 'react-native';
import { EnvConstants } from '@/config/build/build-config';
import { NavigationService } from '@/navigation/navigation-service';
import type { BrandListEntry } from '@/records/catalogue';
import { LandingPageType } from '@/rules/content/landing-page-type';
import { useAppSelector } from '@/store/use-app-selector';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { LetterList } from './LetterList';

const open = ({ code, name }: BrandListEntry) =>
  NavigationService.navigate('LandingPage', { code, name, landingPageType: LandingPageType.Brand });

const Row = ({ name, smallLogo }: BrandListEntry) => (
  <>
    <AppImage
      source={smallLogo?.url ? { uri: EnvConstants.TOLVARY_IMAGE() + smallLogo.url } : Images.icon_default_square()}
      resizeMode="contain"
      style={styles.logo}
    />
    <CustomText numberOfLines={1} style={styles.name}>
      {name}
    </CustomText>
  </>
);

/** All brands of the market, from A to Z. */
export default function BrandsPage() {
  const brandList = useAppSelector((state) => state.brand.brandList);
  return <LetterList entries={brandList} rowHeight={zeplinSize(60)} renderRow={Row} onPress={open} />;
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  logo: { width: zeplinSize(60), height: zeplinSize(40) },
  name: { flex: 1, fontSize: Typography.zeplin.font14, color: Colors.black },
});
