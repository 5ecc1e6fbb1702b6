import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { APP_ENVIRONMENT } from '@/config/build/build-config';
import { marketOf } from '@/config/build/builds';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import { useTopInset } from '@/ui/layout/use-insets';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

const SHOWN_FOR = 3000;

/** Hong Kong names the bank offer of the day at each visit. It lies over the title, where it hides no price. */
export function BankPromotionPopUp() {
  const [text, setText] = useState<string>();
  const top = useTopInset() + Spacing.smaller;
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
    <View role="status" style={[styles.popUp, { top }]}>
      <CustomText variant="caption" color="textOnDark" numberOfLines={2} style={styles.text}>
        {text}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  popUp: {
    position: 'absolute',
    left: 60,
    right: 60,
    zIndex: 20,
    minHeight: Spacing.touch,
    paddingHorizontal: Spacing.small,
    justifyContent: 'center',
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.action,
    pointerEvents: 'none',
  },
  text: { textAlign: 'center' },
});
