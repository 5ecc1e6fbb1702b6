import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { SideScroll } from '@/ui/layout/SideScroll';
import { TestIds } from '@/ui/test-ids';
import { SectionHeading, ViewAllLink } from '@/ui/text/SectionHeading';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  title: string;
  onViewAll?: () => void;
  children: ReactNode;
}

/** A title with its link above a strip of cards. */
export const Section = ({ title, onViewAll, children }: Props) => (
  <View style={styles.section}>
    <View {...TestIds.testID(TestIds.discoverTextTitle)} style={styles.heading}>
      <SectionHeading title={title}>
        {onViewAll && (
          <ViewAllLink
            of={title}
            text={I18n.translate('discover_view_all')}
            testId={TestIds.discoverBtnViewAll}
            onPress={onViewAll}
          />
        )}
      </SectionHeading>
    </View>
    <SideScroll contentContainerStyle={styles.strip}>{children}</SideScroll>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: Spacing.small },
  heading: { paddingHorizontal: Spacing.base },
  strip: { gap: Spacing.small, paddingHorizontal: Spacing.base },
});
