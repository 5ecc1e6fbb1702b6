import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '../buttons/Button';
import { CustomText } from '../text/CustomText';
import { Palette, Spacing, Theme } from '../tokens/design-tokens';

interface Props {
  picture?: ReactNode;
  title?: string;
  text: string;
  /** The button of the page. A secondary one is for what the shopper should rather not do. */
  button?: { label: string; onPress: () => void; isQuiet?: boolean };
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A page with a single message. */
export const MessagePage = ({ picture, title, text, button, style, testID }: Props) => (
  <View testID={testID} style={[styles.page, style]}>
    {picture && <View style={styles.picture}>{picture}</View>}
    {title !== undefined && (
      <CustomText role="heading" variant="title" style={styles.centred}>
        {title}
      </CustomText>
    )}
    {text !== '' && (
      <CustomText variant="body" color="textSecondary" style={styles.centred}>
        {text}
      </CustomText>
    )}
    {button && (
      <Button
        label={button.label}
        kind={button.isQuiet ? 'plain' : 'primary'}
        onPress={button.onPress}
        style={styles.button}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.smaller,
    padding: Theme.zeplinSize(32),
    backgroundColor: Palette.surface,
  },
  picture: { marginBottom: Spacing.small },
  centred: { textAlign: 'center' },
  button: { minWidth: Theme.zeplinSize(140), marginTop: Spacing.base },
});
