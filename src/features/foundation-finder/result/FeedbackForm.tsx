/*
 * Collects a rating and a comment, posts them through a store action and then gives way to a
 * thank-you card. The input lives in local state, and nothing here sets isSent back, so the form
 * returns only with a new mount. A failure shows a toast and leaves the input untouched, so the
 * shopper can simply press again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { ask } from '@/store/ask';
import { FoundationFinderActions } from '@/store/foundation-finder/actions';
import { Button } from '@/ui/buttons/Button';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { useBusy } from '@/ui/buttons/use-busy';
import { InputWithCounter } from '@/ui/inputs/InputWithCounter';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { FinderImages } from '../look/pictures';

/**
 * Each number is at once the rating that is sent, the React key and the figure in the spoken
 * label.
 */
const hearts = [1, 2, 3, 4, 5];

/**
 * Hearts up to the rate are coloured, but only the one equal to it is checked, as a radio group
 * allows a single choice. With a rate of 3, hearts 1 to 3 are coloured and a screen reader finds
 * just the third selected.
 */
const SatisfactionRater = ({ rate, onPress }: { rate: number; onPress: (rate: number) => void }) => (
  <View
    role="radiogroup"
    aria-label={I18n.translate('foundationFinder_resultPage_ratingQuestion')}
    style={styles.hearts}
  >
    {hearts.map((heart) => (
      <CustomTouchableOpacity
        key={heart}
        role="radio"
        aria-checked={heart === rate}
        aria-label={I18n.translate('foundation_feedback_hearts', { R1: heart })}
        onPress={() => onPress(heart)}
        style={styles.touch}
      >
        <AppImage
          source={FinderImages.heart()}
          tintColor={heart <= rate ? Palette.price : Palette.border}
          style={styles.heart}
        />
      </CustomTouchableOpacity>
    ))}
  </View>
);

/** The shopper's rating of the suggestion: hearts and a comment, sent once. */
export function FeedbackForm() {
  // Starts at the full score, so a form sent without touching the hearts posts 5.
  const [rating, setRating] = useState(5);
  const [comment, setComment] = useState('');
  const [isSent, setSent] = useState(false);
  const [send, isSending] = useBusy(async () => {
    try {
      // The comment is optional: it is posted as it stands, without a check.
      const feedback = { dislike: false, rating, comment };
      // The action reports through two callbacks; ask makes them a promise, so that a failed
      // request ends in the catch below.
      await ask((done, failed) => FoundationFinderActions.postFoundationFinderFeedback(feedback, done, failed));
      setSent(true);
    } catch {
      Toast.show(I18n.translate('general_default_error_message'));
    }
  });

  // Replaces the whole form, button included, which prevents a second post from this mount. The
  // alert role has the thanks announced although the focused button is gone.
  if (isSent) {
    return (
      <Card style={styles.thanks}>
        <AppImage source={FinderImages.thankYouTickMark()} resizeMode="contain" style={styles.tick} />
        <CustomText {...TestIds.testID(TestIds.textThankYou)} role="alert" variant="title" style={styles.centred}>
          {I18n.translate('foundationFinder_resultPage_reviewThankYouMessage')}
        </CustomText>
      </Card>
    );
  }
  return (
    <Card title={I18n.translate('foundationFinder_resultPage_ratingQuestion')}>
      <SatisfactionRater rate={rating} onPress={setRating} />
      <InputWithCounter
        testID={TestIds.foundationInputComment}
        placeholder={I18n.translate('foundation_resultPage_commentsPlaceholder')}
        hideMaxTextLength
        value={comment}
        onChange={setComment}
      />
      <Button
        label={I18n.translate('general_apply')}
        testId={TestIds.foundationBtnApply}
        isBusy={isSending}
        onPress={send}
        style={styles.apply}
      />
    </Card>
  );
}

/**
 * Each heart is centred in a touch square of its own size; the negative margin pulls the row left
 * to make up for the empty rim of the first square.
 */
const styles = StyleSheet.create({
  hearts: { flexDirection: 'row', marginLeft: -Spacing.smaller },
  touch: { width: Spacing.touch, height: Spacing.touch, alignItems: 'center', justifyContent: 'center' },
  heart: { width: 28, height: 28 },
  apply: { alignSelf: 'flex-end', minWidth: 120 },
  thanks: { alignItems: 'center', paddingVertical: Spacing.larger },
  tick: { width: 150, height: 70 },
  centred: { textAlign: 'center' },
});
