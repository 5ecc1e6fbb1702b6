import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { TestIds } from '../test-ids';
import { Theme } from '../tokens/design-tokens';
import { CustomTouchableOpacity } from './CustomTouchableOpacity';

const { zeplinSize } = Theme;

interface Props {
  style?: StyleProp<ViewStyle>;
  /** Shows a close icon instead of the arrow. */
  isClose?: boolean;
  color?: string;
  /** Runs after going back. */
  closeCallback?: () => void;
  /** Runs instead of going back. */
  onPress?: () => void;
}

export function BackButton({ style, isClose = false, color, closeCallback, onPress }: Props) {
  const navigation = useContext(NavigationContext) ?? NavigationService;
  const press = () => {
    if (onPress) return onPress();
    navigation.goBack();
    closeCallback?.();
  };
  return (
    <CustomTouchableOpacity
      {...TestIds.testID(TestIds.back)}
      aria-label={I18n.translate(isClose ? 'ui_button_close' : 'ui_button_back')}
      onPress={press}
      style={[styles.area, style]}
    >
      <AppImage
        source={isClose ? Images.icon_close() : Images.icon_arrow_back()}
        style={styles.icon}
        tintColor={color}
      />
    </CustomTouchableOpacity>
  );
}

const styles = {
  area: { width: zeplinSize(50), height: zeplinSize(60), alignItems: 'center', justifyContent: 'center' },
  icon: { width: zeplinSize(20), height: zeplinSize(20) },
} as const;
