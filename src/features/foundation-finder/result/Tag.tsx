import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/ui/media/AppImage';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { FinderColors } from '../look/colors';
import { FinderImages } from '../look/pictures';

/** A property of a shade or a shopper, with a tick; or, when not `active`, one that does not apply. */
export const Tag = ({ tag, active = true, testId }: { tag: string; active?: boolean; testId: string }) => (
  <View {...TestIds.testID(testId)} style={[styles.tag, !active && styles.inactive]}>
    {active && <AppImage source={FinderImages.tickMark()} style={styles.tick} />}
    <CustomText variant="captionStrong" color={active ? 'textOnDark' : 'warning'} style={styles.text}>
      {tag}
    </CustomText>
  </View>
);

export const tagRow = { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.smaller } as const;

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    gap: Spacing.smallest,
    paddingHorizontal: Spacing.small,
    paddingVertical: Spacing.smallest,
    borderRadius: Spacing.rounded.base,
    backgroundColor: FinderColors.plum,
  },
  inactive: { backgroundColor: Palette.warningTint },
  tick: { width: 12, height: 12 },
  text: { flexShrink: 1 },
});
