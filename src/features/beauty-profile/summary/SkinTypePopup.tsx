import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { say } from '../page/catalogue';
import { CircleBox } from '../sections/CircleBox';
import { skinTypeIcon, skinTypeText } from './skin-type';

interface Props {
  isVisible: boolean;
  skinType: string | undefined;
  shouldClose: () => void;
}

/** What the member's skin type means. */
export function SkinTypePopup({ isVisible, skinType = '', shouldClose }: Props) {
  const name = skinTypeText(skinType);
  return (
    <ModalSheet
      isOpen={isVisible}
      title={say('BP_mainpage_skin_type_title', I18n.translate('beautyProfile_type_title'))}
      onClose={shouldClose}
    >
      <View style={styles.panel}>
        <CircleBox source={skinTypeIcon(name)} size={96} shrink={0.3} />
        <CustomText variant="headline">{name}</CustomText>
        <CustomText variant="body" color="textSecondary" style={styles.centred}>
          {I18n.find(`beautyProfile_type_text_${skinType}`)}
        </CustomText>
      </View>
    </ModalSheet>
  );
}

const styles = StyleSheet.create({
  panel: {
    padding: Spacing.larger,
    alignItems: 'center',
    gap: Spacing.smaller,
    borderRadius: Spacing.rounded.base,
    backgroundColor: Palette.accentTint,
  },
  centred: { textAlign: 'center' },
});
