import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Button } from '@/ui/buttons/Button';
import { SideScroll } from '@/ui/layout/SideScroll';
import { failureText, type Load } from '@/ui/states/page-load';
import { Skeleton, SkeletonBox } from '@/ui/states/Skeleton';
import { useRetryOnReconnect } from '@/ui/states/use-retry-on-reconnect';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading, ViewAllLink } from '@/ui/text/SectionHeading';
import { Spacing } from '@/ui/tokens/design-tokens';
import { TILE_HEIGHT } from './CardTiles';

interface Props {
  title: string;
  linkText?: string;
  /** Without it the text is not a link. */
  onLink?: () => void;
  load?: Load;
  children?: ReactNode;
  testID?: string;
}

/** A title with its link, above a row of tiles. Each block loads, and fails, independently. */
export function WalletBlock({ title, linkText, onLink, load, children, testID }: Props) {
  useRetryOnReconnect(load?.status === 'failed' && !load.isFault ? load.reload : undefined);
  return (
    <View testID={testID} style={styles.block}>
      <SectionHeading title={title} style={styles.inset}>
        {!!linkText && <ViewAllLink of={title} text={linkText} isDisabled={!onLink} onPress={() => onLink?.()} />}
      </SectionHeading>
      {load?.status === 'failed' && (
        <View style={[styles.inset, styles.failure]}>
          <CustomText role="alert" variant="caption" color="textSecondary" style={styles.reason}>
            {I18n.translate(failureText(load.isFault))}
          </CustomText>
          <Button
            isSmall
            kind="secondary"
            label={I18n.translate('shell_loadFailed_button_retry')}
            onPress={load.reload}
          />
        </View>
      )}
      {load?.status === 'loading' ? (
        <Skeleton style={styles.inset}>
          <SkeletonBox height={TILE_HEIGHT} />
        </Skeleton>
      ) : (
        <SideScroll contentContainerStyle={[styles.inset, styles.tiles]}>{children}</SideScroll>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacing.small, paddingTop: Spacing.large },
  inset: { paddingHorizontal: Spacing.base },
  failure: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  reason: { flex: 1 },
  tiles: { gap: Spacing.small },
});
