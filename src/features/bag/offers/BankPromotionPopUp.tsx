import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import { Images } from '@/ui/pictures/images';
import { OfferRow } from '../footer/LoyaltyCardRows';

const SHOWN_FOR = 3000;

/** Shows the bank offer of the day at each visit, above the total that it would reduce. */
export function BankPromotionPopUp() {
  const [text, setText] = useState<string>();
  useFocusEffect(
    useCallback(() => {
      if (!marketFacts().hasCardProgramme || !BuConfigFlags.isShowBankPromotionInBag()) return undefined;
      let isLeft = false;
      let timer: ReturnType<typeof setTimeout>;
      dispatch(
        CartActions.getPromotionBannerList({}, (answer) => {
          if (isLeft) return;
          setText(answer?.banners?.[0]?.description);
          timer = setTimeout(() => setText(undefined), SHOWN_FOR);
        }),
      );
      return () => {
        isLeft = true;
        clearTimeout(timer);
        setText(undefined);
      };
    }, []),
  );
  if (!text) return null;
  return (
    <View role="status">
      <OfferRow icon={Images.icon_promotionCode()} text={text} />
    </View>
  );
}
