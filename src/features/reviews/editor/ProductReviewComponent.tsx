/*
 * Combines the shared review fields with a prompt about the comment's length and with topics for
 * the product's category. The draft comes from the parent; its comment length drives both the
 * prompt and the bar, and a pressed topic goes back through `onChange` as a new draft. The topics
 * are loaded separately, so the editor can be used before they arrive.
 */
import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { labelled } from '@/config/language/punctuation';
import type { FieldOption } from '@/records/app-config';
import type { ProductWsDTO } from '@/records/product';
import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';
import { Card } from '@/ui/layout/Card';
import { ProgressBar } from '@/ui/states/ProgressBar';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { ProductLine } from '../ProductLine';
import { type Configuration, commentProgress, rewardPrompt, rewardTerms } from '../rewards';
import { withPhrase } from './draft';
import { Phrases } from './Phrases';
import { type DraftProps, ReviewFields } from './ReviewFields';

interface Props extends DraftProps {
  product: ProductWsDTO | undefined;
  configuration?: Configuration;
  /** This review can still earn the points. */
  isRewardAvailable?: boolean;
  /**
   * Not read here: it travels to `ReviewFields` within `fields`.
   */
  hasKeywords?: boolean;
}

/** Topics for a review in a category: texture, scent. */
async function loadAspects(category: string | undefined): Promise<string[]> {
  // Without this return the requested key would end in "undefined".
  if (!category) return [];
  const answer = await ask<{ fieldOptions?: FieldOption[] }>((done, failed) =>
    AppConfigActions.getFieldOption(`REVIEW_CAT_LABEL/${category}`, done, failed),
  );
  // Options without a label add nothing, because an empty array disappears in `flatMap`.
  return answer.fieldOptions?.flatMap(({ label }) => label || []) ?? [];
}

/** The editor of one product's review, which encourages a longer comment. Its parent keeps the draft and submits it. */
export function ProductReviewComponent({ product, configuration, isRewardAvailable = false, ...fields }: Props) {
  // The two are only read here; `fields` still holds them and is passed on whole.
  const { draft, onChange } = fields;
  // The first category level alone decides which topics are asked for.
  const category = product?.categoryNameLevels?.[0]?.code;
  // Until there is data the list is empty, which hides the whole row of topics.
  const aspects = useLoad(() => loadAspects(category), category).data ?? [];
  const terms = rewardTerms(configuration);
  // Spaces count too, as the comment is not trimmed.
  const { length } = draft.comment;
  // `value` fills the {{R1}} of the translated text, and `isEnough` takes the prompt out of its
  // error colour.
  const { key, value, isEnough } = rewardPrompt(length, terms, isRewardAvailable);
  // Drawn against a maximum of 100.
  const progress = commentProgress(length, terms, BuConfigFlags.getReviewEarnPointCharacter());

  return (
    <Card>
      <ProductLine product={product} />
      <ReviewFields {...fields}>
        <View style={styles.prompt}>
          <View aria-hidden>
            <ProgressBar progress={progress} max={100} progressBarColor={Palette.accent} />
          </View>
          <CustomText variant="caption" color={isEnough ? 'text' : 'error'} aria-live="polite">
            {I18n.translate(key).replace('{{R1}}', String(value))}
          </CustomText>
        </View>
        {aspects.length > 0 && (
          <Phrases
            title={I18n.translate('rating_reviews_label_aspects')}
            phrases={aspects}
            onPress={(aspect) => onChange({ ...draft, comment: withPhrase(draft.comment, labelled(aspect, '')) })}
          />
        )}
      </ReviewFields>
    </Card>
  );
}

const styles = StyleSheet.create({ prompt: { gap: Spacing.smallest } });
