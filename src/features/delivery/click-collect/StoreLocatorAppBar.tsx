import { StyleSheet } from 'react-native';
import { Input } from '@/ui/inputs/Input';
import { Spacing } from '@/ui/tokens/design-tokens';

/** The search field under the bar of the click-and-collect pages. It has no function. */
export const StoreLocatorAppBar = ({ hint }: { hint: string }) => <Input label={hint} style={styles.field} />;

const styles = StyleSheet.create({ field: { marginHorizontal: Spacing.base } });
