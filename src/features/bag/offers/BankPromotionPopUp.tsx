import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { APP_ENVIRONMENT } from '@/config/build/build-config';
import { marketOf } from '@/config/build/builds';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import { Images } from '@/ui/pictures/images';
import { OfferRow } from '../footer/LoyaltyCardRows';

const SHOWN_FOR = 3000;

/** Hong Kong shows the bank offer of the day at each visit, above the total that it would reduce. */
export function BankPromotionPopUp() {
  const [text, setText] = useState<string>();
  useFocusEffect(
    useCallback(() => {
      if (marketOf(APP_ENVIRONMENT) !== 'hk') return undefined;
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
