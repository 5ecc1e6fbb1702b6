import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { useAppSelector } from '@/store/use-app-selector';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { EdgeButton } from './EdgeButton';
import { useAnimatedOffset } from './use-animated-offset';

const OUT_OF_SIGHT = 500;
const IN_PLACE = 0;

/** Scrolls a shopper who is among the products back to the top of the page. */
export function GoToTopButton({ onPress }: { onPress: () => void }) {
  const isWanted = useAppSelector((state) => state.home.homeTabBarHiddenAction);
  const { y, slideTo } = useAnimatedOffset(OUT_OF_SIGHT);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it moves when the wish changes
  useEffect(() => {
    slideTo(isWanted ? IN_PLACE : OUT_OF_SIGHT);
  }, [isWanted]);

  return (
    <Animated.View aria-hidden={!isWanted} style={[styles.place, { transform: [{ translateY: y }] }]}>
      <EdgeButton
        {...TestIds.testID(TestIds.buttonGoTop)}
        aria-label={I18n.translate('home_button_toTop')}
        picture={Images.icon_home_top()}
        disabled={!isWanted}
        onPress={onPress}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', right: 0, bottom: 10 } });
