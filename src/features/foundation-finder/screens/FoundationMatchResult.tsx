import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { FinderScreen } from '../look/FinderScreen';
import { FinderImages } from '../look/pictures';

/** No shade matches the selected foundation. The campaign's texts are English everywhere. */
export default function FoundationMatchResult({ route: { params } }: ScreenProps<'FoundationMatchResult'>) {
  const button = {
    label: 'Add More',
    onPress: () => NavigationService.push('FoundationMatch', { productCode: params?.productCode }),
    secondary: { label: 'Back', onPress: NavigationService.goBack },
  };
  return (
    <FinderScreen isPadded contentStyle={styles.middle} button={button}>
      <Card>
        <AppImage
          source={FinderImages.plasticBagWithExpressionlessFace()}
          resizeMode="contain"
          style={styles.picture}
        />
        <CustomText role="heading" variant="headline" style={styles.centred}>
          Sorry Darling.
        </CustomText>
        <View>
          <CustomText variant="body" style={styles.centred}>
            We couldn’t find a match with
          </CustomText>
          <CustomText variant="bodyStrong" style={styles.centred}>
            {params?.productName ?? 'Make Up For Ever Ultra HD Invisible Cover Foundation'}
          </CustomText>
          <CustomText variant="body" style={styles.centred}>
            and the shade you entered.
          </CustomText>
        </View>
        <CustomText variant="body" color="textSecondary" style={styles.centred}>
          You can try adding another foundation.
        </CustomText>
      </Card>
    </FinderScreen>
  );
}

const styles = StyleSheet.create({
  middle: { justifyContent: 'center' },
  picture: { width: '100%', height: 200 },
  centred: { textAlign: 'center' },
});
