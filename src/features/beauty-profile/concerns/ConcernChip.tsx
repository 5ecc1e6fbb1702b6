import { StyleSheet } from 'react-native';
import type { BeautyProfileConcern } from '@/records/beauty-profile';
import { Chip } from '@/ui/inputs/Chip';
import { AppImage } from '@/ui/media/AppImage';

interface Props {
  concern: BeautyProfileConcern;
  isSelected?: boolean;
  onPress?: () => void;
}

export const ConcernChip = ({ concern: { text, image }, ...choice }: Props) => (
  <Chip {...choice} label={text} leading={!!image && <AppImage source={{ uri: image }} style={styles.icon} />} />
);

const styles = StyleSheet.create({
  icon: { width: 26, height: 26, marginLeft: -7 },
});
