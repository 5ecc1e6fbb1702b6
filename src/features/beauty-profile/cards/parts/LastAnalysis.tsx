import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/navigation-service';
import { Button } from '@/ui/buttons/Button';
import { CustomText } from '@/ui/text/CustomText';
import { say } from '../../page/catalogue';

const dayFirst = (date: string) => date.replace(/^(\d+)\/(\d+)/, '$2/$1');

export const analyse = (visit: { firstTime: true } | { revisit: true }) =>
  NavigationService.push('SkinAnalyzerPage', { ...visit, fromBeautyProfile: true });

/** When the skin was last analysed (`date` is MM/DD/YYYY), and the way to do it again. */
export const LastAnalysis = ({ date }: { date: string }) => (
  <View style={styles.foot}>
    <CustomText variant="caption" color="textMuted">
      {say('BP_GLOWSCAN_LAB_LAST_UPDATED', 'Last Update')} {dayFirst(date)}
    </CustomText>
    <Button
      kind="plain"
      isSmall
      label={say('BP_DO_GLOWSCAN_LAB_AGAIN', 'Do Glowscan Lab again')}
      onPress={() => analyse({ revisit: true })}
    />
  </View>
);

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
});
