import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/ui/CustomText';
import { Colors, Theme, Typography } from '@/ui/design-tokens';

const SHOWN_FOR = 5000;

/** A few words that point at the header and go by themselves. */
export function Bubble({ text, isPrivate, onEnd }: { text: string; isPrivate?: boolean; onEnd: () => void }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: its time runs once
  useEffect(() => {
    const timer = setTimeout(onEnd, SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View role="status" style={styles.bubble}>
      <CustomText shouldUxcamBlur={isPrivate} style={styles.text}>
        {text}
      </CustomText>
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  bubble: {
    maxWidth: zeplinSize(280),
    paddingVertical: zeplinSize(8),
    paddingHorizontal: zeplinSize(14),
    borderRadius: zeplinSize(16),
    backgroundColor: Colors.deepBlue,
  },
  text: { fontSize: Typography.zeplin.font13, color: Colors.white },
});
