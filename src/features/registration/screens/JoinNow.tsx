/*
 * Shows two answers to the question about a member card, and turns the chosen one into a form
 * definition and a first page. A tap loads the definition that belongs to the answer, then pushes
 * the page with that form at step 0. The invite code and the route to open afterwards are handed
 * on unchanged, so that later pages can still use them. Failures of the request go to
 * `showRegistrationFailure`, and the shopper stays here.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventName } from '@/analytics/fa-event-name';
import { FaTracker } from '@/analytics/fa-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { loadDefinition } from '@/features/dynamic-form';
import { useOneRequest } from '@/flows/use-one-request';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { AppConfigActions } from '@/store/app-config/actions';
import { dispatch } from '@/store/current-store';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { SignType } from '../sign-type';
import { showRegistrationFailure } from '../steps/failures';
import { firstPageOf } from '../steps/next-page';
import { CARD_PAGE } from '../steps/pages';

/**
 * Holds what differs between the two answers, so that `choose` and the rendering below can treat
 * them alike. `title` is a translation key that also serves as React key and `testID`, so it has
 * to be unique.
 */
const answers = [
  {
    signType: SignType.withCard,
    title: 'joinnow_yes_text',
    text: 'joinnow_yes_text1',
    picture: PageImages.welcomeMembershipnew,
    // A function, so that the configuration is read when the shopper taps and not when this module
    // is first imported.
    formId: () => BuConfigFlags.getMemberCardRegistrationFormId(),
    chosenEvent: FaEventName.SIGN_UP_WITH_MEMBERSHIP_CARD,
    openedEvent: FaEventName.SIGN_UP_HAVE_MEMBERCARD,
  },
  {
    signType: SignType.withoutCard,
    title: 'joinnow_no_text',
    text: 'joinnow_no_text1',
    picture: PageImages.image_welcome_eshopper,
    formId: () => BuConfigFlags.getEshopperRegistrationFormId(),
    chosenEvent: FaEventName.SIGN_UP_WITHOUT_MEMBERSHIP_CARD,
    openedEvent: FaEventName.SIGN_UP_HAVE_NO_MEMBERCARD,
  },
];

/** Asks whether the shopper has a member card, and opens the corresponding form. */
export default function JoinNow({ route, navigation }: ScreenProps<'JoinNow' | 'JoinNowPresent'>) {
  // The route may be opened without params; the empty object then leaves both values undefined.
  const { inviteCode, screenName } = route.params ?? {};
  const request = useOneRequest();
  // Runs once when the page mounts. `void` discards the result of `dispatch`, because React would
  // take a returned value for the effect's clean-up function.
  useEffect(() => void dispatch(AppConfigActions.passWaitingRoom('JoinNow')), []);

  const choose = ({ signType, formId, chosenEvent, openedEvent }: (typeof answers)[number]) =>
    request(async () => {
      // The two events mark different moments: this one is logged before the form is requested,
      // `openedEvent` just before its page opens. If loading fails, or the shopper leaves in the
      // meantime, the first is logged without the second.
      FaTracker.setSelectionLog(chosenEvent);
      const formdata = await loadDefinition(formId());
      // The definition can arrive after the shopper has left. Stopping here avoids pushing a form
      // over another page, and logging one as opened that was not.
      if (!navigation.isFocused()) return;
      FaTracker.setSelectionLog(openedEvent);
      // Card holders start on a fixed page. Without a card the first page depends on the form, so
      // it can be chosen only after the definition has loaded.
      const page = signType === SignType.withCard ? CARD_PAGE : firstPageOf(formdata);
      // `signType` travels with the form so that later pages can tell which answer was given;
      // `formStep: 0` starts at the form's first step.
      NavigationService.push(page, { signType, formdata, formStep: 0, inviteCode, screenName });
    }, showRegistrationFailure);

  return (
    <Screen testID="JoinNow" title={I18n.translate('general_register')} isPadded contentStyle={styles.page}>
      <View style={styles.question}>
        <CustomText variant="bodyLarge" color="textSecondary" style={styles.centred}>
          {I18n.translate('joinnow_title_text_1')}
        </CustomText>
        <CustomText role="heading" variant="headline" style={styles.centred}>
          {I18n.translate('joinnow_title_text_2')}
        </CustomText>
      </View>
      <View style={styles.answers}>
        {answers.map((answer) => (
          <CustomTouchableOpacity
            key={answer.title}
            testID={answer.title}
            onPress={() => choose(answer)}
            style={styles.answer}
          >
            <AppImage source={answer.picture()} resizeMode="contain" style={styles.picture} />
            <CustomText variant="headline">{I18n.translate(answer.title)}</CustomText>
            <CustomText variant="body" color="textSecondary" style={styles.centred}>
              {I18n.translate(answer.text)}
            </CustomText>
          </CustomTouchableOpacity>
        ))}
      </View>
    </Screen>
  );
}

/**
 * `flex: 1` on both answers splits the row into equal widths, whatever the length of their texts.
 */
const styles = StyleSheet.create({
  page: {
    justifyContent: 'center',
    gap: Spacing.largest,
    paddingBottom: Spacing.extraLarge,
    backgroundColor: Palette.accentTint,
  },
  question: { gap: Spacing.smaller },
  centred: { textAlign: 'center' },
  answers: { flexDirection: 'row', gap: Spacing.small },
  answer: {
    flex: 1,
    alignItems: 'center',
    gap: Spacing.smallest,
    padding: Spacing.base,
    borderWidth: 1,
    borderColor: Palette.divider,
    borderRadius: Spacing.rounded.base,
    backgroundColor: Palette.surface,
  },
  picture: { width: '100%', height: Theme.zeplinSize(104) },
});
