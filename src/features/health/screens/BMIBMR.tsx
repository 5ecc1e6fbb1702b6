import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { Chip, ChipGroup } from '@/ui/inputs/Chip';
import { Screen } from '@/ui/layout/Screen';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { CustomText } from '@/ui/text/CustomText';
import { Colors } from '@/ui/tokens/colors';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { commit, ranges } from '../calculator/formulas';
import { BlockTitle, blockStyle, NumberBlock } from '../calculator/NumberBlock';
import { Ruler } from '../calculator/Ruler';

const looks = {
  bmi: { ground: Palette.accent, button: Colors.cyan, ruler: Palette.action, pointer: Colors.darkCream },
  female: { ground: Colors.strongPink, button: Colors.bubblegumPink, ruler: Colors.wine, pointer: Colors.sky },
  male: { ground: Colors.azure, button: Colors.sky, ruler: Colors.deepSeaBlue, pointer: Colors.bubblegumPink },
};

/** The input for the body-mass index or the basal metabolic rate. Nothing is stored or sent. */
export default function BMIBMR() {
  const [isBMI, setBMI] = useState(false);
  const [gender, setGender] = useState<'female' | 'male'>('female');
  const [typedAge, setAge] = useState('26');
  const [typedWeight, setWeight] = useState('55');
  const [height, setHeight] = useState(165);
  const colors = looks[isBMI ? 'bmi' : gender];

  // On a phone the button takes no focus, so a field may still be focused.
  function calculate(): void {
    FaEventLog.sendBmiBmrEventLog();
    const [age, weight] = [commit(typedAge, ranges.age), commit(typedWeight, ranges.weight)];
    setAge(String(age));
    setWeight(String(weight));
    if (isBMI) NavigationService.navigate('my_account_bmibmr_bmiresult', { weight, height });
    else
      NavigationService.navigate('my_account_bmibmr_bmrresult', { weight, height, age, isFemale: gender === 'female' });
  }

  function chooseTab(index: number): void {
    LayoutAnimation.easeInEaseOut();
    setBMI(index === 1);
  }

  const heightTitle = I18n.translate('health_input_height');
  return (
    <Screen
      title={I18n.translate('myAccount_control_button_bmiBmr')}
      header={<TabsStrip titles={['BMR', 'BMI']} selected={isBMI ? 1 : 0} onSelect={chooseTab} />}
      button={{ label: I18n.translate(isBMI ? 'health_button_bmi' : 'health_button_bmr'), onPress: calculate }}
      isPadded
    >
      <CustomText variant="body" color="textSecondary">
        {I18n.translate(isBMI ? 'health_text_bmi' : 'health_text_bmr')}
      </CustomText>
      {!isBMI && (
        <ChipGroup role="radiogroup" aria-label={I18n.translate('health_input_gender')}>
          {(['female', 'male'] as const).map((one) => (
            <Chip
              key={one}
              role="radio"
              label={I18n.translate(`health_input_${one}`)}
              isSelected={gender === one}
              onPress={() => setGender(one)}
            />
          ))}
        </ChipGroup>
      )}
      <View style={styles.measures}>
        <View style={styles.numbers}>
          {!isBMI && (
            <NumberBlock
              title={I18n.translate('health_input_age')}
              text={typedAge}
              range={ranges.age}
              colors={colors}
              onChange={setAge}
            />
          )}
          <NumberBlock
            title={I18n.translate('health_input_weight')}
            unit={I18n.translate('health_input_weight_kg')}
            text={typedWeight}
            range={ranges.weight}
            colors={colors}
            onChange={setWeight}
          />
        </View>
        <View style={[blockStyle, styles.height, { backgroundColor: colors.ruler }]}>
          <BlockTitle title={heightTitle} unit={I18n.translate('health_input_height_cm')} />
          <CustomText variant="display" color="textOnDark" shouldUxcamBlur>
            {height}
          </CustomText>
          <Ruler
            label={heightTitle}
            value={height}
            range={ranges.height}
            indicatorColor={colors.pointer}
            onChangeValue={setHeight}
          />
        </View>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  measures: { flexGrow: 1, flexDirection: 'row', gap: Spacing.small, maxHeight: 460 },
  numbers: { flex: 3, gap: Spacing.small },
  height: { flex: 2, alignItems: 'center' },
});
