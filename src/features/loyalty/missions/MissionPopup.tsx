import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { IconButton } from '@/ui/buttons/IconButton';
import { DialogPage } from '@/ui/overlays/DialogPage';
import { Images } from '@/ui/pictures/images';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  /** Its name, for screen readers. */
  label: string;
  children: ReactNode;
  onClose: () => void;
}

/** The frame of the mission pages, which are drawn over the dimmed app. */
export const MissionPopup = ({ label, children, onClose }: Props) => (
  <DialogPage label={label} style={styles.scrim}>
    <ScrollView contentContainerStyle={styles.content}>
      {children}
      <IconButton
        icon={Images.icon_close()}
        label={I18n.translate('ui_button_close')}
        onPress={onClose}
        style={styles.close}
      />
    </ScrollView>
  </DialogPage>
);

const styles = StyleSheet.create({
  scrim: { flex: 1, backgroundColor: Palette.scrim },
  content: { flexGrow: 1, justifyContent: 'center', padding: Spacing.larger, gap: Spacing.base },
  close: { alignSelf: 'center', borderRadius: Spacing.touch / 2, backgroundColor: Palette.surface },
});
