import { type ReactNode, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { ScreenDimensions } from '@/ui/tokens/screen-dimensions';

export const easeLayout = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);

interface Props {
  /** Without a title the section can't be collapsed. */
  title?: string;
  /** Names of the chosen values. */
  chosen?: string[];
  children: ReactNode;
}

/** A section that collapses under its title. */
export function OptionSection({ title, chosen = [], children }: Props) {
  const [isExpanded, setIsExpanded] = useState(true);
  const toggle = () => {
    easeLayout();
    setIsExpanded(!isExpanded);
  };
  return (
    <View style={styles.section}>
      {title !== undefined && (
        <CustomTouchableOpacity aria-label={title} aria-expanded={isExpanded} onPress={toggle} style={styles.header}>
          <CustomText style={styles.title}>{title}</CustomText>
          {chosen.length > 0 && (
            <>
              <CustomText numberOfLines={1} style={styles.chosen}>
                {chosen.join(', ')}
              </CustomText>
              <View style={styles.badge}>
                <CustomText style={styles.count}>{chosen.length}</CustomText>
              </View>
            </>
          )}
          <AppImage
            source={Images.icon_arrow_down_brown()}
            tintColor={Colors.black}
            style={[styles.arrow, isExpanded && styles.up]}
          />
        </CustomTouchableOpacity>
      )}
      {isExpanded && title !== undefined && <View style={styles.line} />}
      {isExpanded && children}
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  section: { borderBottomWidth: zeplinSize(7), borderBottomColor: Colors.seashell },
  header: { minHeight: zeplinSize(50), flexDirection: 'row', alignItems: 'center', paddingHorizontal: zeplinSize(20) },
  title: { flex: 1, fontFamily: Typography.fontFamily.medium, fontSize: Typography.zeplin.font15 },
  chosen: {
    maxWidth: ScreenDimensions.screenWidth * 0.22,
    fontSize: Typography.zeplin.font12,
    color: Colors.brownishGrey,
  },
  badge: {
    width: zeplinSize(15),
    height: zeplinSize(15),
    marginHorizontal: zeplinSize(6),
    borderRadius: zeplinSize(8),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.sunflowerYellow,
  },
  count: { fontSize: Typography.zeplin.font11 },
  arrow: { width: zeplinSize(15), height: zeplinSize(15) },
  up: { transform: [{ rotate: '180deg' }] },
  line: { height: 1, marginLeft: zeplinSize(20), marginRight: zeplinSize(32), backgroundColor: Colors.seashell },
});
