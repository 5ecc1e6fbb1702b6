import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

/** The light blue gradient behind the top of a page. */
export const TopGradient = () => (
  <LinearGradient colors={['rgba(181, 221, 231, 0.4)', 'rgba(181, 221, 231, 0)']} style={styles.wash} />
);

const styles = StyleSheet.create({ wash: { position: 'absolute', top: 0, left: 0, right: 0, height: 380 } });
