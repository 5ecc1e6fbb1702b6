import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { useOneRequest } from '@/flows/use-one-request';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { FoundationFinderBrand } from '@/records/foundation-finder';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { askForBrand } from '../brands/ask-for-brand';
import { BrandButton } from '../brands/BrandButton';
import { FinderScreen } from '../look/FinderScreen';
import { FinderImages } from '../look/pictures';

type Props = ScreenProps<'FoundationFinderBrandSelectionPage'>;

/** The brands in which the shopper's shade can be found as well. */
export default function FoundationFinderBrandSelectionPage({ route: { params }, navigation }: Props) {
  const { brands = [], selectedBrand } = params;
  const once = useOneRequest();
  const choose = (brand?: FoundationFinderBrand) =>
    once(
      async () => {
        const result = await askForBrand(params, brand);
        if (navigation.isFocused()) NavigationService.push('FoundationFinderResultPage', result);
      },
      () => Dialogs.showApiError(),
    );

  const heading = I18n.translate('foundationFinder_brandSelectionPage_heading1');
  return (
    <FinderScreen isPadded>
      <AppImage source={FinderImages.landing()} resizeMode="contain" style={styles.picture} />
      <View>
        <CustomText role="heading" variant="headline">
          {heading}
        </CustomText>
        <CustomText variant="bodyLarge" color="textSecondary">
          {I18n.translate('foundationFinder_brandSelectionPage_heading2')}
        </CustomText>
      </View>
      <View role="radiogroup" aria-label={heading} style={styles.tiles}>
        {brands.map((brand) => (
          <BrandButton
            key={brand.id}
            brand={brand}
            selected={!!selectedBrand && brand.name === selectedBrand.name}
            onPress={choose}
          />
        ))}
        <BrandButton selected={!selectedBrand} onPress={choose} />
      </View>
    </FinderScreen>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 180 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.small },
});
