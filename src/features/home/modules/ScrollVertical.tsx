import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { CustomText } from '@/ui/text/CustomText';

const SHOWN_FOR = 4000;
const MOVES_FOR = 300;

interface Props {
  data: string[];
  /** The index of the text that is shown from now on. */
  onChange: (index: number) => void;
  scrollStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Shows one text after the other, each scrolling up to replace the last. */
export function ScrollVertical({ data, onChange, scrollStyle, textStyle }: Props) {
  const [turns, setTurns] = useState(0);
  const height = useRef(0);
  const [y] = useState(() => new Animated.Value(0));
  const report = useRef(onChange);
  report.current = onChange;
  const count = data.length;
  const shown = count > 0 ? turns % count : 0;

  useEffect(() => {
    if (count < 2) return;
    const timer = setInterval(() => setTurns((last) => last + 1), SHOWN_FOR);
    return () => clearInterval(timer);
  }, [count]);

  useEffect(() => {
    if (count > 0) report.current(shown);
    // The first text appears without an animation.
    if (turns === 0) return;
    y.setValue(height.current);
    Animated.timing(y, { toValue: 0, duration: MOVES_FOR, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [turns, shown, count, y]);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    height.current = nativeEvent.layout.height;
  };
  return (
    <View style={[styles.window, scrollStyle]} onLayout={measure}>
      <Animated.View style={{ transform: [{ translateY: y }] }}>
        <CustomText numberOfLines={2} style={textStyle}>
          {data[shown]}
        </CustomText>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ window: { overflow: 'hidden', justifyContent: 'center' } });
