import { Animated, StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/navigation-service';
import { Button } from '@/ui/buttons/Button';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { say } from '../page/catalogue';

const explain = () =>
  NavigationService.push('Webview', { url: say('BP_COLUD_BUTTON_URL'), title: say('BP_HOW_IT_WORK_TITLE') });

/** A speech bubble that says what the profile is, with a link to more. */
export const SelfClickPopup = ({ fadeAnim }: { fadeAnim: Animated.Value }) => (
  <Animated.View role="status" style={[styles.bubble, { opacity: fadeAnim }]}>
    <View style={styles.tip} />
    <CustomText variant="caption" numberOfLines={3} style={styles.words}>
      {say('BP_COLUD_INTRO_TEXT')}
    </CustomText>
    <Button
      kind="plain"
      isSmall
      label={say('BP_COLUD_BUTTON_TEXT')}
      inkColor="#9747FF"
      onPress={explain}
      style={styles.link}
      labelStyle={styles.underlined}
    />
  </Animated.View>
);

const styles = StyleSheet.create({
  bubble: {
    width: 210,
    padding: Spacing.small,
    paddingBottom: Spacing.smallest,
    borderRadius: Spacing.base,
    backgroundColor: Palette.surface,
    boxShadow: '0 4px 16px rgba(12, 51, 58, 0.2)',
  },
  tip: {
    position: 'absolute',
    top: -5,
    right: 16,
    width: 12,
    height: 12,
    transform: [{ rotate: '45deg' }],
    backgroundColor: Palette.surface,
  },
  words: { color: '#0452C8' },
  link: { alignSelf: 'flex-start', marginLeft: -Spacing.smaller },
  underlined: { textDecorationLine: 'underline' },
});
