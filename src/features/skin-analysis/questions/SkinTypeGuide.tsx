import { StyleSheet, View } from 'react-native';
import type { GlowscanQuestion } from '@/records/skin-analysis';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { scaleColors } from './SkinTypeScale';

/** How each skin type feels. */
export const SkinTypeGuide = ({ question, onClose }: { question: GlowscanQuestion; onClose: () => void }) => (
  <ModalSheet isOpen title={question.title ?? ''} onClose={onClose}>
    {question.answer?.map(({ title, description }, at) => (
      <View key={title} style={[styles.type, { borderColor: scaleColors[at] }]}>
        <CustomText variant="heading">{title}</CustomText>
        <CustomText variant="body" color="textSecondary">
          {description}
        </CustomText>
      </View>
    ))}
  </ModalSheet>
);

const styles = StyleSheet.create({ type: { paddingLeft: Spacing.small, borderLeftWidth: 5 } });
