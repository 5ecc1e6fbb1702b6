/*
 * Puts a heading over a chip group in the shared panel style; the panel and its title take
 * separate test ids, and either may be left out.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ChipGroup } from '@/ui/inputs/Chip';
import { CustomText } from '@/ui/text/CustomText';
import { panelStyles } from './panel-styles';

interface Props {
  title: string;
  testID?: string;
  titleTestID?: string;
  /** Chips. */
  children: ReactNode;
}

/** Words to press, under a title. */
export const KeywordPanel = ({ title, testID, titleTestID, children }: Props) => (
  <View testID={testID} style={panelStyles.panel}>
    <CustomText testID={titleTestID} role="heading" variant="heading">
      {title}
    </CustomText>
    <ChipGroup>{children}</ChipGroup>
  </View>
);
