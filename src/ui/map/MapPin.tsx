import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { CustomText } from '../text/CustomText';
import { Palette } from '../tokens/design-tokens';

export const PIN = { width: 44, height: 52 };
export const USER_DOT = { width: 38, height: 38 };
const SHAPE = 'M22 50C16 42 4 32 4 20a18 18 0 0 1 36 0c0 12-12 22-18 30z';

/** A marker. Its tip is the middle of its lower edge. */
export const MapPin = ({ label, isSelected }: { label?: string; isSelected?: boolean }) => (
  <View style={PIN}>
    <View style={!isSelected && styles.small}>
      <Svg {...PIN}>
        <Path d={SHAPE} fill={isSelected ? Palette.price : Palette.accent} stroke={Palette.surface} strokeWidth={2.5} />
        {!label && <Circle cx={22} cy={20} r={6} fill={Palette.surface} />}
      </Svg>
      <View style={styles.head}>
        <CustomText variant="heading" color="textOnDark">
          {label}
        </CustomText>
      </View>
    </View>
  </View>
);

/** Marks the middle of the map below it. */
export const CentrePin = () => (
  <View testID="map-centre-pin" style={styles.centre}>
    <MapPin isSelected />
  </View>
);

/** The shopper's position. */
export const UserDot = () => (
  <View style={styles.halo}>
    <View style={styles.dot} />
  </View>
);

const styles = StyleSheet.create({
  small: { transformOrigin: 'bottom', transform: [{ scale: 0.78 }] },
  head: { position: 'absolute', width: PIN.width, height: 40, alignItems: 'center', justifyContent: 'center' },
  centre: {
    position: 'absolute',
    left: '50%',
    top: '50%',
    marginLeft: -PIN.width / 2,
    marginTop: -PIN.height,
    pointerEvents: 'none',
  },
  // The blue that is commonly used on maps for "you are here".
  halo: { padding: 10, borderRadius: 19, backgroundColor: 'rgba(26, 115, 232, 0.18)' },
  dot: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 3,
    borderColor: Palette.surface,
    backgroundColor: '#1A73E8',
  },
});
