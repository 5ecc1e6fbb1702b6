import { StyleSheet, View } from 'react-native';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  /** The catalogue's code of the label. */
  labelCode: string;
  isChecked: boolean;
  onChange(isChecked: boolean): void;
}

/** For shoppers who already have an account of the loyalty programme: they sign in with it. */
export const HaveAccountRow = ({ labelCode, ...box }: Props) => (
  <View style={styles.row}>
    <Checkbox {...box} label={MessageCatalogue.getMessage(labelCode)} testId="haveAccount" style={styles.box} />
    <AppImage source={Images.icon_pointrove_green()} resizeMode="contain" style={styles.logo} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    marginHorizontal: Spacing.base,
    marginTop: Spacing.base,
    paddingHorizontal: Spacing.small,
    paddingVertical: Spacing.smallest,
    borderRadius: Spacing.rounded.smaller,
    backgroundColor: Palette.fill,
  },
  box: { flex: 1 },
  logo: { width: 28, height: 28 },
});
