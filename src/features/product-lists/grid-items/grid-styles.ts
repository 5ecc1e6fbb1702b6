import { StyleSheet } from 'react-native';
import { Colors, Theme } from '@/ui/tokens/design-tokens';

/** The white boxes of brands and categories. */
export const gridStyles = StyleSheet.create({
  cell: {
    width: '100%',
    height: 45,
    marginTop: Theme.zeplinSize(12),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: Colors.white,
    boxShadow: `0 2px 6px ${Colors.black20}`,
  },
  half: { width: '48%' },
});
