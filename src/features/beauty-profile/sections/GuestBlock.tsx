/*
 * Shows a card with a catalogue picture for the current weather behind a title, a short text and a
 * sign-in button. The theme number completes the picture's code, so theme 3 reads
 * `BP_BEAUTY_PROFILE_LOGIN_BLUR_3`. The picture is rendered first and fills the card, which puts
 * the words on top of it.
 */
import { StyleSheet } from 'react-native';
import { askToSignIn } from '@/navigation/sign-in';
import { Button } from '@/ui/buttons/Button';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing, Typography } from '@/ui/tokens/design-tokens';
import { ProfileCard } from '../cards/ProfileCard';
import { BoldPhrase } from '../page/BoldPhrase';
import { CataloguePicture } from '../page/CataloguePicture';
import { messageOrCode } from '../page/catalogue';

/** Invites a guest to sign in; the page then shows their profile. */
export const GuestBlock = ({ weatherTheme }: { weatherTheme: number | undefined }) => (
  <ProfileCard style={styles.card}>
    <CataloguePicture
      code={`BP_BEAUTY_PROFILE_LOGIN_BLUR_${weatherTheme}`}
      resizeMode="cover"
      style={StyleSheet.absoluteFill}
    />
    <CustomText role="heading" variant="title" style={[styles.centred, styles.title]}>
      <BoldPhrase
        text={messageOrCode('BP_BEAUTY_PROFILE_TITLE')}
        phrase={messageOrCode('BP_BEAUTY_PROFILE_TITLE_BOLD')}
      />
    </CustomText>
    <CustomText variant="body" color="textSecondary" style={styles.centred}>
      {messageOrCode('BP_ASK_FOR_LOGIN_DESC')}
    </CustomText>
    <Button label={messageOrCode('BP_LOGIN_NOW')} onPress={() => askToSignIn(null)} />
  </ProfileCard>
);

/**
 * The title is set back to the regular font so that the phrase picked out by `BoldPhrase` stands
 * out from the rest of it.
 */
const styles = StyleSheet.create({
  card: { padding: Spacing.larger },
  centred: { textAlign: 'center' },
  title: { fontFamily: Typography.fontFamily.regular },
});
