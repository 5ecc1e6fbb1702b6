import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { NavigationService } from '@/navigation/navigation-service';
import type { OrderedEntryWsDTO, OrderRecord } from '@/records/order';
import { Button } from '@/ui/buttons/Button';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { isRefunded, returnOfferOf } from './return-offer';

function Refunded() {
  const [isExplained, setIsExplained] = useState(false);
  return (
    <>
      <View style={styles.row}>
        <Tag tone="outline" text={I18n.translate('orderHistory_refund_title')} />
        <CustomTouchableOpacity
          aria-expanded={isExplained}
          hitSlop={Spacing.small}
          onPress={() => setIsExplained(!isExplained)}
        >
          <CustomText variant="caption" color="accent" style={styles.link}>
            {I18n.translate('orderHistory_refund_msg_title')}
          </CustomText>
        </CustomTouchableOpacity>
      </View>
      {isExplained && (
        <CustomText variant="caption" color="textSecondary" style={styles.explanation}>
          {I18n.translate('orderHistory_refund_msg')}
        </CustomText>
      )}
    </>
  );
}

/** The state of a line's return. Few markets support returns in the app. */
export function ReturnControl({ order, line }: { order: OrderRecord; line: OrderedEntryWsDTO }) {
  if (isRefunded(order, line)) return <Refunded />;
  if (line.returnStatus?.toLowerCase() === 'success') {
    return <Tag tone="warning" text={I18n.translate('orderHistory_detail_label_return_success')} style={styles.own} />;
  }
  const offer = marketFacts().returnsInApp && returnOfferOf(order, line);
  if (!offer) return null;
  const { labelKey, ...params } = offer;
  return (
    <Button
      isSmall
      kind="secondary"
      label={I18n.translate(labelKey)}
      testId="order-line-return"
      onPress={() =>
        NavigationService.navigate('my_account_history_returnitemspaystore', {
          orderDetailsData: order,
          entryNumber: line.entryNumber,
          ...params,
        })
      }
      style={styles.own}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.smaller },
  link: { textDecorationLine: 'underline' },
  explanation: { padding: Spacing.small, borderRadius: Spacing.rounded.tiny, backgroundColor: Palette.page },
  own: { alignSelf: 'flex-start' },
});
