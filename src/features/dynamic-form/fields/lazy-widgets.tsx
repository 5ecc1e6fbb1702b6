import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { lazyComponent } from '@/ui/states/lazy-component';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import type { AttachmentProps } from './AttachmentComponent';
import type { MiniMapProps } from './FormViewMiniMap';

// The map and the photo picker are only loaded with a form that shows them. Until then their space is reserved.

export const FormViewMiniMap: ComponentType<MiniMapProps> = lazyComponent(
  () => import('./FormViewMiniMap'),
  () => <View style={[styles.room, styles.map]} />,
);

export const AttachmentComponent: ComponentType<AttachmentProps> = lazyComponent(
  () => import('./AttachmentComponent'),
  () => <View style={[styles.room, styles.photo]} />,
);

const styles = StyleSheet.create({
  room: { borderRadius: Spacing.rounded.smaller, backgroundColor: Palette.fill },
  map: { height: 120, marginBottom: Spacing.small },
  photo: { width: 76, height: 76, marginVertical: Spacing.smaller },
});
