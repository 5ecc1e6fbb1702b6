import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { isTab } from '@/navigation/tabs';
import { ScreenBar } from '@/ui/layout/ScreenBar';
import { LoadFailed, type LoadFailedProps } from '@/ui/states/LoadFailed';
import { Palette } from '@/ui/tokens/design-tokens';

/** Shown in place of a screen that could not be opened. Its bar leads back. */
export const ScreenFailed = (props: LoadFailedProps) => (
  <View style={styles.page}>
    <ScreenBar title="" back={isTab(useRoute().name) ? 'none' : 'arrow'} />
    <LoadFailed hasPicture {...props} />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Palette.surface } });
