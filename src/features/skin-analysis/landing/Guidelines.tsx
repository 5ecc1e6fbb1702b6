/*
 * Shows the advice for a good selfie above two buttons, one for the camera and one for the
 * gallery. The words and the background come from a content record, while the icons are bundled
 * with the app. What the buttons and the back arrow do is left to usePhotoWays. Until the record
 * is loaded, a loading state takes the place of the page and its buttons, but the header with its
 * way back stays.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { catalogueText, useContent } from '../content';
import type { SkinAnalyzerParams } from '../routes';
import { RunImages } from '../stage/pictures';
import { Stage, StageButton, StageColors, StageFoot, StageLoading } from '../stage/Stage';
import { usePhotoWays } from './use-photo-ways';

/**
 * Pairs a field of the content record with its icon. The order here is the order on the page, and
 * the field also serves as the React key, so it must be unique.
 */
const guidelines = [
  { field: 'guidelinesFirstStep', icon: RunImages.noGlasses },
  { field: 'guidelinesSecondStep', icon: RunImages.hairBack },
  { field: 'guidelinesThirdStep', icon: RunImages.faceCamera },
  { field: 'guidelinesFourthStep', icon: RunImages.daylight },
];

/** The second step: how to take a good selfie, and the two ways to do it. */
export function Guidelines({ params }: { params: SkinAnalyzerParams | undefined }) {
  const { isLoaded, text, picture } = useContent('GLOWSCAN_GUIDELINES');
  // Used for the button and, through usePhotoWays, for the same choice in the alert about a
  // refused camera, so both read alike.
  const uploadLabel = text('guidelinesFooterPictureButton');
  // Called before the check of isLoaded, since hooks must run in the same order on each render and
  // the back arrow needs `leave` during loading too.
  const ways = usePhotoWays(params, uploadLabel);
  return (
    <Stage
      title={catalogueText('glowscan_landing_header_label')}
      onBack={ways.leave}
      picture={picture('guidelinesBackgroundImage')}
    >
      {isLoaded ? (
        <>
          <ScrollView contentContainerStyle={styles.page}>
            <CustomText role="heading" variant="headline" color="textOnDark" style={styles.centred}>
              {text('guidelinesTitle')}
            </CustomText>
            <CustomText variant="body" style={[styles.centred, styles.soft]}>
              {text('headerStripInformation')}
            </CustomText>
            <View role="list" style={styles.tiles}>
              {guidelines.map(({ field, icon }) => (
                <View key={field} role="listitem" style={styles.tile}>
                  <AppImage source={icon} style={styles.tileIcon} />
                  <CustomText variant="bodyStrong" color="textOnDark" style={styles.centred}>
                    {text(field)}
                  </CustomText>
                </View>
              ))}
            </View>
            <View style={styles.promise}>
              <AppImage source={RunImages.privacy} style={styles.promiseIcon} />
              <CustomText variant="caption" style={styles.soft}>
                {text('headerStripSecondInformation')}
              </CustomText>
            </View>
          </ScrollView>
          <StageFoot>
            <StageButton
              isMain
              label={text('guidelinesFooterSelfieButton')}
              icon={RunImages.camera}
              onPress={ways.takeSelfie}
            />
            <StageButton label={uploadLabel} icon={RunImages.gallery} isBusy={ways.isUploading} onPress={ways.upload} />
          </StageFoot>
        </>
      ) : (
        <StageLoading />
      )}
    </Stage>
  );
}

/**
 * With a basis of 40% two tiles fit in a row and a third would need 120%, so the four guidelines
 * wrap into two rows, and flexGrow fills the width that is left. In `soft`, flexShrink lets the
 * text beside the privacy icon wrap within its row, as React Native's views don't shrink by
 * default.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: Spacing.small,
    paddingHorizontal: Spacing.larger,
    paddingTop: Spacing.base,
  },
  centred: { textAlign: 'center' },
  soft: { flexShrink: 1, color: StageColors.softText },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.small, marginVertical: Spacing.smaller },
  tile: {
    flexGrow: 1,
    flexBasis: '40%',
    alignItems: 'center',
    gap: Spacing.small,
    paddingVertical: Spacing.base,
    paddingHorizontal: Spacing.tiny,
    borderWidth: 1,
    borderColor: StageColors.line,
    borderRadius: Spacing.rounded.base,
    backgroundColor: StageColors.glass,
  },
  tileIcon: { width: 52, height: 52 },
  promise: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.smaller },
  promiseIcon: { width: 18, height: 18 },
});
