import { StyleSheet } from 'react-native';
import type { PageComponentVO } from '@/records/page-component';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { openEntry, pressItem } from './open-entry';
import { Section } from './Section';

/** The articles of one subject. */
export const BlogSection = ({ section }: { section: PageComponentVO }) => (
  <Section title={section.title ?? ''} onViewAll={section.landingTarget ? () => openEntry(section) : undefined}>
    {section.subComponent?.map((entry, at) => (
      <CustomTouchableOpacity
        // biome-ignore lint/suspicious/noArrayIndexKey: entries need not have an id
        key={at}
        {...TestIds.testID(TestIds.discoverViewContent)}
        role="link"
        aria-label={entry.title}
        onPress={() => pressItem(entry)}
        style={styles.tile}
      >
        <AppImage source={{ uri: entry.image }} style={styles.picture} />
        <CustomText variant="bodyStrong" numberOfLines={2} style={styles.title}>
          {entry.title}
        </CustomText>
      </CustomTouchableOpacity>
    ))}
  </Section>
);

const styles = StyleSheet.create({
  tile: {
    width: Theme.zeplinSize(200),
    overflow: 'hidden',
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
  },
  picture: { height: Theme.zeplinSize(112) },
  title: { margin: Spacing.small },
});
