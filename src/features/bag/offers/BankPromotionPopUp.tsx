import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { Images } from '@/ui/pictures/images';
import { OfferRow } from '../footer/LoyaltyCardRows';

const SHOWN_FOR = 3000;

const hasOffers = () => Boolean(marketFacts().hasCardProgramme && BuConfigFlags.isShowBankPromotionInBag());

/** Shows the bank offer of the day at each visit, above the total that it would reduce. */
export function BankPromotionPopUp() {
  /** Empty while it loads: a row that came late would cover a line's buttons. */
  const [text, setText] = useState(() => (hasOffers() ? '' : undefined));
  useFocusEffect(
    useCallback(() => {
      if (!hasOffers()) return undefined;
      let isLeft = false;
      let timer: ReturnType<typeof setTimeout>;
      const show = (offer?: string) => {
        if (isLeft) return;
        setText(offer || undefined);
        timer = setTimeout(() => setText(undefined), SHOWN_FOR);
      };
      setText('');
      ask((onSuccess) => CartActions.getPromotionBannerList({}, onSuccess)).then(
        (answer) => show(answer?.banners?.[0]?.description),
        () => show(),
      );
      return () => {
        isLeft = true;
        clearTimeout(timer);
        setText(undefined);
      };
    }, []),
  );
  if (text === undefined) return null;
  if (text === '') return <View style={styles.place} />;
  return (
    <View role="status">
      <OfferRow icon={Images.icon_promotionCode()} text={text} />
    </View>
  );
}

const styles = StyleSheet.create({ place: { height: 24 } });
