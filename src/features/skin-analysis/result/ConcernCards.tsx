import { StyleSheet, View } from 'react-native';
import type { SkinConcern } from '@/records/skin-analysis';
import { Card } from '@/ui/layout/Card';
import { Pager } from '@/ui/layout/Pager';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { ViewAllLink } from '@/ui/text/SectionHeading';
import { Tag } from '@/ui/text/Tag';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import {
  getFindOutStrengthMessage,
  getLabelByConcernCode,
  getLearnMoreLabel,
  getOverallTitleLeft,
  getOverallTitleRight,
  getPrioritiesMessage,
} from '../helper/catalogue';
import { TwoToneTitle } from './TwoToneTitle';
import { iconOf, overallText } from './words';

const kinds = {
  STRENGTH: { color: 'accent', textOf: getFindOutStrengthMessage },
  FOCUS: { color: 'warning', textOf: getPrioritiesMessage },
} as const;

interface Props {
  kind: keyof typeof kinds;
  concerns: SkinConcern[];
  onChoose: (concern: SkinConcern) => void;
}

/** The strengths or the priorities, one card at a time. */
export function ConcernCards({ kind, concerns, onChoose }: Props) {
  if (concerns.length === 0) return null;
  const { color, textOf } = kinds[kind];
  return (
    <View style={styles.section}>
      <TwoToneTitle
        plain={getOverallTitleLeft(`${kind}_TITLE`)}
        marked={getOverallTitleRight(`${kind}_TITLE`)}
        color={color}
      />
      <CustomText variant="body" color="textSecondary">
        {overallText(`${kind}_DESCRIPTION`)}
      </CustomText>
      <Pager dotColor={Palette[color]} style={styles.pager}>
        {concerns.map((concern, at) => {
          const label = getLabelByConcernCode(concern.concernCode);
          return (
            <Card key={concern.concernCode} style={styles.card}>
              <View style={styles.head}>
                <AppImage source={iconOf(concern)} style={styles.icon} />
                <CustomText variant="heading" color={color} style={styles.grows}>
                  {label}
                </CustomText>
                {kind === 'FOCUS' && <Tag tone="warning" text={`${overallText('FOCUS_AREA')} #${at + 1}`} />}
              </View>
              <CustomText variant="body" style={styles.text}>
                {textOf(concern.concernCode)}
              </CustomText>
              <ViewAllLink text={getLearnMoreLabel()} of={label} onPress={() => onChoose(concern)} />
            </Card>
          );
        })}
      </Pager>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Spacing.smallest },
  pager: { marginTop: Spacing.smaller, marginHorizontal: -Spacing.base },
  card: { flexGrow: 1, marginHorizontal: Spacing.base },
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  icon: { width: 44, height: 44 },
  grows: { flex: 1 },
  text: { flexGrow: 1 },
});
