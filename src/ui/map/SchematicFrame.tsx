import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { IconButton } from '../buttons/IconButton';
import { Images } from '../pictures/images';
import { CustomText } from '../text/CustomText';
import { Palette, Spacing } from '../tokens/design-tokens';
import { CentrePin } from './MapPin';
import type { AppMapProps } from './map-props';

interface Props extends Pick<AppMapProps, 'hasCentrePin' | 'isStill' | 'style' | 'testID'> {
  onLayout: (event: LayoutChangeEvent) => void;
  zoom: (factor: number) => void;
  /** The plan with its markers. */
  children: ReactNode;
}

/** What lies over a schematic map: the pin in its middle, the note that it is one, and the buttons to zoom. */
export const SchematicFrame = ({ hasCentrePin, isStill, style, testID, onLayout, zoom, children }: Props) => (
  <View testID={testID} style={[styles.box, style]} onLayout={onLayout}>
    {children}
    {hasCentrePin && <CentrePin />}
    <CustomText variant="tag" color="textSecondary" style={styles.note}>
      {I18n.translate('map_label_schematic')}
    </CustomText>
    {!isStill && (
      <View style={styles.zoom}>
        <IconButton icon={Images.icon_plus()} label={I18n.translate('map_button_zoomIn')} onPress={() => zoom(2)} />
        <IconButton icon={Images.icon_less()} label={I18n.translate('map_button_zoomOut')} onPress={() => zoom(0.5)} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: Palette.fill },
  note: {
    position: 'absolute',
    left: Spacing.smaller,
    bottom: Spacing.smaller,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: Palette.surface,
    pointerEvents: 'none',
  },
  zoom: {
    position: 'absolute',
    top: Spacing.smaller,
    right: Spacing.smaller,
    borderRadius: Spacing.touch / 2,
    backgroundColor: Palette.surface,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.2)',
  },
});
