/*
 * Renders the inputs of a review without keeping any of their values: each input reports its
 * change as a complete new draft, and the parent must pass that draft back for it to show. The
 * caller's children stand between the comment and the keywords.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Input } from '@/ui/inputs/Input';
import { InputWithCounter } from '@/ui/inputs/InputWithCounter';
import { Rating } from '@/ui/inputs/Rating';
import { Switch } from '@/ui/inputs/Switch';
import { useDraftGuard } from '@/ui/inputs/use-draft-guard';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { COMMENT_LIMIT, type Draft, withPhrase } from './draft';
import { Phrases } from './Phrases';

/**
 * Turning the name off hides its input but leaves `showName` in the draft, so it returns when the
 * switch is turned on again.
 */
export interface DraftProps {
  draft: Draft;
  onChange(draft: Draft): void;
}

interface Props extends DraftProps {
  /**
   * A keyword is added with two spaces after it. "Good" and then "Soft" give "Good  Soft  ", as
   * `withPhrase` adds no space of its own after a blank.
   */
  hasKeywords?: boolean;
  /** Shown under the comment. */
  children?: ReactNode;
}

/**
 * A function, so that the texts are translated when rendered and not once when the module loads.
 */
const keywords = () => [1, 2, 3, 4, 5, 6].map((number) => I18n.translate(`rating_reviews_keyword_${number}`));

/** The fields of every review: stars, a comment, and the name to show. Place it in a `Card`. */
export function ReviewFields({ draft, onChange, hasKeywords, children }: Props) {
  // Merges into the draft of this render, so a second call before the next render would undo the
  // first.
  const change = (fields: Partial<Draft>) => onChange({ ...draft, ...fields });
  // Only the stars and the switch are part of this string, "5 false" for a new draft; typing in
  // the comment or the name leaves it the same.
  useDraftGuard(`${draft.rating} ${draft.isShowName}`);
  return (
    <>
      <View style={styles.stars}>
        <CustomText variant="body">{I18n.translate('myAccount_ratings_label_yourRateStar')}</CustomText>
        <Rating
          isSelectable
          showTriangleView
          size={Spacing.touch}
          defaultSelectableNumber={draft.rating}
          onPress={(rating) => change({ rating })}
        />
        <CustomText variant="bodyStrong" aria-live="polite" style={styles.verdict}>
          {I18n.translate(`rating_reviews_rate_star_${draft.rating}`)}
        </CustomText>
      </View>
      <InputWithCounter
        title={I18n.translate('myAccount_ratings_label_comments')}
        placeholder={I18n.translate('myAccount_ratings_placeholder_comments')}
        value={draft.comment}
        maxTextLength={COMMENT_LIMIT}
        onChange={(comment) => change({ comment })}
      />
      {children}
      {hasKeywords && (
        <Phrases
          title={I18n.translate('rating_reviews_label_keywords')}
          phrases={keywords()}
          onPress={(keyword) => change({ comment: withPhrase(draft.comment, `${keyword}  `) })}
        />
      )}
      <Switch
        label={I18n.translate('myAccount_ratings_label_showMyName')}
        isOn={draft.isShowName}
        onChange={(isShowName) => change({ isShowName })}
      />
      {draft.isShowName && (
        <Input
          label={I18n.translate('myAccount_ratings_label_shownName')}
          value={draft.showName}
          onChange={(showName) => change({ showName })}
        />
      )}
    </>
  );
}

/**
 * The verdict stretches across the centred column, and `overflow` clips its background to the
 * rounded corners.
 */
const styles = StyleSheet.create({
  stars: { alignItems: 'center', gap: Spacing.smaller },
  verdict: {
    alignSelf: 'stretch',
    padding: Spacing.smaller,
    overflow: 'hidden',
    borderRadius: Spacing.rounded.small,
    textAlign: 'center',
    backgroundColor: Palette.fill,
  },
});
