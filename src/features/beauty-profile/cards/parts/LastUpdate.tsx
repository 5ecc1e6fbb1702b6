import { StyleSheet, View } from 'react-native';
import { DateUtils } from '@/basics/date-utils';
import { Button } from '@/ui/buttons/Button';
import { CustomText } from '@/ui/text/CustomText';
import { Palette } from '@/ui/tokens/design-tokens';

interface Props {
  label: string;
  /** MM/DD/YYYY, as the middleware writes it. Shown with the day first in every market. */
  date: string | undefined;
  again: string;
  onAgain: () => void;
  isOnDark?: boolean;
}

/** The foot of a card: the date of its result, and a link to a new one. */
export const LastUpdate = ({ label, date, again, onAgain, isOnDark }: Props) => (
  <View style={styles.foot}>
    <CustomText variant="caption" color={isOnDark ? 'textOnDark' : 'textMuted'}>
      {label} {DateUtils.convertDateStringToNewFormat(date, 'MM/DD/YYYY', 'DD/MM/YYYY')}
    </CustomText>
    <Button kind="plain" isSmall label={again} inkColor={isOnDark ? Palette.textOnDark : undefined} onPress={onAgain} />
  </View>
);

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
});
