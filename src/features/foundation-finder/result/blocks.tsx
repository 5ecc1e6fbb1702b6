import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { labelled, quoted } from '@/config/language/punctuation';
import { askToSignIn } from '@/navigation/sign-in';
import type { FoundationFinderBrand } from '@/records/foundation-finder';
import { Button } from '@/ui/buttons/Button';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { mediaPicture } from '../addresses';
import { Avater } from '../look/Avater';
import { FinderColors } from '../look/colors';
import { FinderImages } from '../look/pictures';
import type { ChosenAnswer } from '../questions/answers';
import { Tag, tagRow } from './Tag';

// The small blocks of the result page.

export const Greeting = ({ selfie }: { selfie?: string }) => (
  <View style={styles.row}>
    {!!selfie && <Avater image={selfie} size={72} />}
    <CustomText role="heading" variant="headline" style={styles.fills}>
      {I18n.translate('foundation_result_heading')}
    </CustomText>
  </View>
);

export const BrandBanner = ({ brand, onChange }: { brand: FoundationFinderBrand; onChange: () => void }) => (
  <Card style={[styles.row, styles.banner]}>
    <View style={styles.fills}>
      <CustomText variant="caption" color="textOnDark">
        {I18n.translate('foundationFinder_resultPage_brandRecommendationHeading')}
      </CustomText>
      <CustomText role="heading" variant="title" color="textOnDark">
        {brand.name}
      </CustomText>
      <CustomTouchableOpacity onPress={onChange} hitSlop={Spacing.small} style={styles.change}>
        <CustomText variant="bodyStrong" color="textOnDark" style={styles.link}>
          {I18n.translate('foundationFinder_resultPage_changeBrand')}
        </CustomText>
      </CustomTouchableOpacity>
    </View>
    <AppImage source={mediaPicture(brand.img_url)} resizeMode="contain" style={styles.logo} />
  </Card>
);

export const OtherBrandButton = ({ onPress }: { onPress: () => void }) => (
  <CustomTouchableOpacity {...TestIds.testID(TestIds.foundationBtnAnotherBrand)} onPress={onPress}>
    <Card style={styles.row}>
      <AppImage source={FinderImages.otherBrands()} style={styles.icon} />
      <View style={styles.fills}>
        <CustomText variant="bodyStrong">{I18n.translate('foundationFinder_resultPage_wantOtherBrand1')}</CustomText>
        <CustomText variant="caption" color="textSecondary">
          {I18n.translate('foundationFinder_resultPage_wantOtherBrand2')}
        </CustomText>
      </View>
      <AppImage source={Images.icon_arrow_right_w()} tintColor={Palette.text} style={styles.arrow} />
    </Card>
  </CustomTouchableOpacity>
);

export const Choices = ({ chosen }: { chosen: ChosenAnswer[] }) => (
  <Card
    {...TestIds.testID(TestIds.foundationTextChoicesTitle)}
    title={I18n.translate('foundationFinder_resultPage_your_unique_choices')}
  >
    <View style={tagRow}>
      {chosen.map(({ question, answer }) => (
        <Tag
          key={answer.id}
          tag={labelled(question.type ?? '', answer.title ?? '')}
          testId={TestIds.foundationViewChoices}
        />
      ))}
    </View>
  </Card>
);

export const ArtistTip = ({ tip, picture }: { tip: string; picture?: string }) => (
  <Card style={styles.row}>
    {!!picture && <AppImage source={{ uri: picture }} style={styles.artist} />}
    <CustomText variant="body" style={styles.fills}>
      {quoted(tip)}
    </CustomText>
  </Card>
);

export const SignInOffer = () => (
  <Card style={styles.row}>
    <CustomText variant="body" style={styles.fills}>
      {I18n.translate('foundation_result_signInOffer')}
    </CustomText>
    <Button isSmall label={I18n.translate('foundation_result_signIn')} onPress={() => askToSignIn(null)} />
  </Card>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  fills: { flex: 1 },
  banner: { backgroundColor: FinderColors.plum },
  change: { alignSelf: 'flex-start' },
  link: { textDecorationLine: 'underline' },
  logo: { width: 96, height: 60, borderRadius: Spacing.rounded.tiny, backgroundColor: Palette.surface },
  icon: { width: 32, height: 32 },
  arrow: { width: 20, height: 20 },
  artist: { width: 56, height: 56, borderRadius: 28 },
});
