import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { NavigationService } from '@/navigation/navigation-service';
import type { OrderedEntryWsDTO, OrderRecord } from '@/records/order';
import { ProductUtils } from '@/rules/product/product-utils';
import { Button } from '@/ui/buttons/Button';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { needsHelpWithRest, refundOf, returnOffersOf } from './return-offer';

const refunds = {
  arranged: {
    title: 'orderHistory_refund_title',
    question: 'orderHistory_refund_msg_title',
    text: 'orderHistory_refund_msg',
  },
  failed: {
    title: 'orderHistory_refund_failed_title',
    question: 'orderHistory_refund_failed_msg_title',
    text: 'orderHistory_refund_failed_msg',
  },
} as const;

function Refund({ outcome }: { outcome: keyof typeof refunds }) {
  const [isExplained, setIsExplained] = useState(false);
  const { title, question, text } = refunds[outcome];
  return (
    <>
      <View style={styles.row}>
        <Tag tone={outcome === 'failed' ? 'warning' : 'outline'} text={I18n.translate(title)} />
        <CustomTouchableOpacity
          aria-expanded={isExplained}
          hitSlop={Spacing.small}
          onPress={() => setIsExplained(!isExplained)}
        >
          <CustomText variant="caption" color="accent" style={styles.link}>
            {I18n.translate(question)}
          </CustomText>
        </CustomTouchableOpacity>
      </View>
      {isExplained && (
        <CustomText variant="caption" color="textSecondary" style={styles.explanation}>
          {I18n.translate(text)}
        </CustomText>
      )}
    </>
  );
}

/** The state of a line's return, and what can be done about it. Few markets support returns in the app. */
export function ReturnControl({ order, line }: { order: OrderRecord; line: OrderedEntryWsDTO }) {
  const refund = refundOf(order, line);
  const isReturned = !refund && line.returnStatus?.toLowerCase() === 'success';
  const offers = marketFacts().returnsInApp && !isReturned ? returnOffersOf(order, line) : [];
  return (
    <>
      {refund && <Refund outcome={refund} />}
      {isReturned && (
        <Tag tone="warning" text={I18n.translate('orderHistory_detail_label_return_success')} style={styles.own} />
      )}
      {offers.length > 0 && (
        <View style={styles.row}>
          {offers.map(({ labelKey, ...params }) => (
            <Button
              key={labelKey}
              isSmall
              kind="secondary"
              label={I18n.translate(labelKey)}
              aria-label={`${I18n.translate(labelKey)}, ${ProductUtils.getPDPProductName(line.product)}`}
              testId="order-line-return"
              onPress={() =>
                NavigationService.navigate('my_account_history_returnitemspaystore', {
                  orderDetailsData: order,
                  entryNumber: line.entryNumber,
                  ...params,
                })
              }
            />
          ))}
        </View>
      )}
      {marketFacts().returnsInApp && needsHelpWithRest(order, line) && (
        <CustomText variant="caption" color="textSecondary">
          {I18n.translate('orderHistory_return_label_rest')}
        </CustomText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.smaller },
  link: { textDecorationLine: 'underline' },
  explanation: { padding: Spacing.small, borderRadius: Spacing.rounded.tiny, backgroundColor: Palette.page },
  own: { alignSelf: 'flex-start' },
});
