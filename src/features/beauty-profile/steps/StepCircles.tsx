import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import type { RoutineStep } from '../routes';
import { CircleBox } from '../sections/CircleBox';

const CIRCLE = Theme.zeplinSize(87);
const ARROW = Theme.zeplinSize(18);

interface Props {
  steps: RoutineStep[];
  /** The steps show the member's own products, not placeholders. */
  isOwn: boolean;
  ink?: string;
  onPress?: (step: RoutineStep) => void;
}

/** The three basic steps in a row, numbered. */
export function StepCircles({ steps, isOwn, ink = Palette.text, onPress }: Props) {
  return (
    <View style={styles.steps}>
      {steps.map((step, at) => {
        const { image } = step.product;
        const Box = onPress ? CustomTouchableOpacity : View;
        return (
          <Fragment key={step.label}>
            {at > 0 && (
              <AppImage
                source={Images.glowscan_beautyProfil_skincare_right_blue()}
                tintColor={ink === Palette.text ? 'rgba(43, 128, 173, 1)' : ink}
                style={styles.arrow}
              />
            )}
            <Box {...(onPress && { 'aria-label': step.label, onPress: () => onPress(step) })} style={styles.step}>
              <CircleBox
                source={typeof image === 'string' ? { uri: image } : image}
                size={CIRCLE}
                shrink={isOwn ? 0.3 : 0.1}
              />
              <View style={styles.number}>
                <CustomText variant="captionStrong" color="textOnDark">
                  {at + 1}
                </CustomText>
              </View>
              <CustomText variant="captionStrong" style={[styles.label, { color: ink }]}>
                {step.label}
              </CustomText>
            </Box>
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  steps: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: Spacing.smallest },
  step: { width: CIRCLE, gap: Spacing.smaller },
  arrow: { width: ARROW, height: ARROW, marginTop: (CIRCLE - ARROW) / 2 },
  number: {
    position: 'absolute',
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: Palette.accent,
  },
  label: { textAlign: 'center' },
});
