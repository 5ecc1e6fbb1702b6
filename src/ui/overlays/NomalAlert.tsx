import { Modal, StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { CustomText } from '../text/CustomText';
import { Colors, Theme, Typography } from '../tokens/design-tokens';

const { zeplinSize, deviceWidth } = Theme;

interface Props {
  displayAlert: boolean;
  title?: string;
  message?: string;
  /** Labels, from left to right. */
  buttonText: string[];
  onPress: (label: string, index: number) => void;
}

/** An alert that a screen keeps in its own state: it hides when the screen says so. */
export function NomalAlert({ displayAlert, title, message, buttonText, onPress }: Props) {
  const isSplit = buttonText.length > 1;
  return (
    <Modal transparent visible={displayAlert} animationType="fade" statusBarTranslucent>
      <View style={styles.layer}>
        <View style={styles.card}>
          {[title, message].map((text, index) =>
            text ? (
              <View key={index === 0 ? 'title' : 'message'} style={styles.row}>
                <CustomText role={index === 0 ? 'heading' : undefined} style={styles.text}>
                  {text}
                </CustomText>
              </View>
            ) : null,
          )}
          <View style={styles.buttons}>
            {buttonText.map((label, index) => {
              const isQuiet = isSplit && index === 0;
              return (
                <CustomTouchableOpacity
                  key={label}
                  onPress={() => onPress(label, index)}
                  style={[styles.button, isSplit && (isQuiet ? styles.quiet : styles.main)]}
                >
                  <CustomText style={[styles.label, isQuiet && styles.quietLabel]}>{label}</CustomText>
                </CustomTouchableOpacity>
              );
            })}
          </View>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.black50 },
  card: {
    width: deviceWidth * 0.9,
    justifyContent: 'space-between',
    backgroundColor: Colors.white,
    borderTopStartRadius: 30,
    borderBottomRightRadius: 30,
  },
  row: { width: '100%', paddingTop: zeplinSize(26) },
  text: {
    textAlign: 'center',
    fontSize: Typography.zeplin.font16,
    color: Colors.black,
    marginHorizontal: zeplinSize(20),
  },
  buttons: { width: '100%', flexDirection: 'row', paddingTop: zeplinSize(16) },
  button: {
    width: '100%',
    height: zeplinSize(50),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black,
    borderBottomRightRadius: 30,
  },
  quiet: { width: '30%', backgroundColor: Colors.white },
  main: { width: '70%', borderTopStartRadius: 30 },
  label: { fontSize: Typography.zeplin.font14, color: Colors.white },
  quietLabel: { color: Colors.black },
});
