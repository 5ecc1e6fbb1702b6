import { useEffect, useState } from 'react';
import { Animated, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { SystemBack } from '@/platform/system-back';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { useIsInFront } from '../layout/use-is-in-front';
import { CustomText } from '../text/CustomText';
import { Colors, Theme, Typography } from '../tokens/design-tokens';
import { SheetWindow } from './SheetWindow';
import { useSystemBack } from './use-system-back';

interface Props {
  displayAlert: boolean;
  title?: string;
  message?: string;
  /** The labels of the buttons, from left to right. */
  buttonText: string[];
  /** Back and Escape press the only button. */
  onPress: (label: string, index: number) => void;
}

/** An alert that a screen keeps in its own state: it stays until the screen hides it. Others use `AlertEvents`. */
export function NomalAlert({ displayAlert, ...alert }: Props) {
  const { title, message, buttonText, onPress } = alert;
  const isShown = useIsInFront() && displayAlert;
  const [onlyLabel, ...others] = buttonText;
  useSystemBack(() => onlyLabel !== undefined && others.length === 0 && onPress(onlyLabel, 0), isShown);
  if (!isShown) return null;
  return (
    <SheetWindow aria-label={title || message} onRequestClose={SystemBack.closeTopLayer}>
      <Card {...alert} />
    </SheetWindow>
  );
}

function Card({ title, message, buttonText, onPress }: Omit<Props, 'displayAlert'>) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 300, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [opacity]);
  const isSplit = buttonText.length > 1;
  return (
    <Animated.View style={[styles.layer, { opacity }]}>
      <View style={styles.card}>
        {/* Scrolls, so that no message can push the buttons off the screen. */}
        <ScrollView alwaysBounceVertical={false} style={styles.texts}>
          {!!title && (
            <CustomText role="heading" style={styles.text}>
              {title}
            </CustomText>
          )}
          {!!message && <CustomText style={styles.text}>{message}</CustomText>}
        </ScrollView>
        <View style={styles.buttons}>
          {buttonText.map((label, index) => {
            const isFirstOfSeveral = isSplit && index === 0;
            return (
              <CustomTouchableOpacity
                // biome-ignore lint/suspicious/noArrayIndexKey: a button is identified by its position
                key={index}
                onPress={() => onPress(label, index)}
                style={[styles.button, isSplit && (isFirstOfSeveral ? styles.first : styles.other)]}
              >
                <CustomText style={[styles.label, isFirstOfSeveral && styles.firstLabel]}>{label}</CustomText>
              </CustomTouchableOpacity>
            );
          })}
        </View>
      </View>
    </Animated.View>
  );
}

const { zeplinSize, deviceWidth } = Theme;
const { font14, font16 } = Typography.zeplin;

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#00000088' },
  card: {
    width: deviceWidth * 0.9,
    maxHeight: '85%',
    overflow: 'hidden',
    justifyContent: 'space-between',
    backgroundColor: Colors.white,
    borderTopStartRadius: 30,
    borderBottomRightRadius: 30,
  },
  texts: { flexGrow: 0 },
  text: { paddingTop: zeplinSize(26), marginHorizontal: zeplinSize(20), textAlign: 'center', fontSize: font16 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: zeplinSize(16) },
  button: {
    width: '100%',
    minHeight: zeplinSize(50),
    paddingVertical: zeplinSize(16),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black,
    borderBottomRightRadius: 30,
  },
  first: { width: '30%', backgroundColor: Colors.white },
  other: { width: '70%', borderTopStartRadius: 30 },
  label: { textAlign: 'center', fontSize: font14, color: Colors.white },
  firstLabel: { color: Colors.black },
});
