import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DockedButton, type DockedButtonProps } from '../buttons/DockedButton';
import { Palette, Spacing } from '../tokens/design-tokens';
import { useBottomInset } from './use-insets';

export interface DockedFootProps {
  /** The main action, docked at the foot and above the keyboard. */
  button?: DockedButtonProps | false;
  /** Docked above the button or instead of it: a total, terms to agree to. */
  footer?: ReactNode;
}

interface Props extends DockedFootProps {
  /** Without a background, for a page with its own colour. */
  isBare?: boolean;
}

/** The foot of a page or a sheet. Without content, it only keeps the page clear of the home bar. */
export function DockedFoot({ button, footer, isBare }: Props) {
  const inset = useBottomInset();
  return (
    <View style={(!!footer || (!!button && !isBare)) && styles.ground}>
      {!!footer && <View style={[styles.footer, !!button && styles.aboveButton]}>{footer}</View>}
      {button ? <DockedButton {...button} /> : <View style={{ height: inset }} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { borderTopWidth: Spacing.hairline, borderTopColor: Palette.divider, backgroundColor: Palette.surface },
  footer: { paddingVertical: Spacing.small, paddingHorizontal: Spacing.base, gap: Spacing.smaller },
  aboveButton: { paddingBottom: 0 },
});
