import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { SubscriptionOffer } from '@/records/product';
import { Button } from '@/ui/buttons/Button';
import { ChoiceRow } from '@/ui/inputs/RadioRows';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';
import { giftText, offerTitle } from './offer-texts';
import { SubscriptionExample } from './SubscriptionExample';

const textsOf = (offer: SubscriptionOffer | undefined) => ({
  display: offer ? offerTitle(offer) : I18n.translate('pdp_option_title_one_time'),
  message: offer?.subscriptionInstance?.name ? I18n.translate('subsciption_one_front') : undefined,
});

/** Buy once, or subscribe to one of the offers. The page stores the choice. */
export function SubscriptionModule({ page: { variant, variantCode, subscribeOption, actions } }: BlockProps) {
  const offers = variant.subscriptionOfferList ?? [];
  const choices = variant.ovraSubscriptionMode === 'ONE_OFF' ? offers : [undefined, ...offers];
  const gifts = giftText(subscribeOption);
  const howItWorks = I18n.translate('pdp_label_subscription_description');
  return (
    <Block testID="pdp-subscription" style={styles.list}>
      <View role="radiogroup" aria-label={I18n.translate('pdp_label_subscription_choices')} style={styles.list}>
        {choices.map((offer, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: offers have no code
          <View key={at} style={[styles.choice, offer === subscribeOption && styles.chosen]}>
            <ChoiceRow
              row={textsOf(offer)}
              look="mark"
              isChosen={offer === subscribeOption}
              onPress={() => actions.chooseSubscription(offer)}
            />
          </View>
        ))}
      </View>
      {!!gifts && (
        <View style={styles.gifts}>
          <Tag text={I18n.translate('pdp_label_subscription_free_text')} tone="offer" />
          <CustomText variant="body" style={styles.fills}>
            {gifts}
          </CustomText>
        </View>
      )}
      <Button
        kind="plain"
        isSmall
        label={howItWorks}
        onPress={() => actions.openInfoSheet(howItWorks, <SubscriptionExample productCode={variantCode} />)}
      />
    </Block>
  );
}

const styles = StyleSheet.create({
  list: { gap: Spacing.smaller },
  choice: { borderWidth: 1, borderColor: Palette.border, borderRadius: Spacing.rounded.tiny },
  chosen: { borderColor: Palette.accent, backgroundColor: Palette.accentTint },
  gifts: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  fills: { flex: 1 },
});
