import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { I18n } from '@/config/language/i18n';
import type { MemberType } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { disc, twoTone } from '@/ui/pictures/compose';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Palette, Spacing } from '@/ui/tokens/design-tokens';
import { headerBackground, isTopTier } from '../member-look';
import { badgeText, type MenuBlock, type MenuEntry, pressEntry, shownEntries } from './entry';

interface Props {
  block: MenuBlock;
  memberType: MemberType;
}

function EntryButton({ block, memberType, entry, columns }: Props & { entry: MenuEntry; columns: number }) {
  const badge = useAppSelector((state) => badgeText(entry.badge?.(state)));
  const label = I18n.translate(entry.label);
  const ink = isTopTier(memberType) ? Colors.muddyBrown : Palette.accent;
  return (
    <CustomTouchableOpacity
      {...TestIds.testID(TestIds.viewToolsFunc)}
      aria-label={badge ? `${label}, ${badge}` : label}
      onPress={() => pressEntry(block, entry)}
      style={[styles.entry, { width: `${100 / columns}%` }]}
    >
      <View>
        {block.isRound ? (
          <AppImage source={disc(entry.icon, headerBackground(memberType), ink)} style={styles.disc} />
        ) : (
          <AppImage source={twoTone(entry.icon)} style={styles.icon} />
        )}
        {!!badge && (
          <CustomText variant="tag" color="textOnDark" style={styles.badge}>
            {badge}
          </CustomText>
        )}
      </View>
      <CustomText variant="caption" style={styles.label}>
        {label}
      </CustomText>
    </CustomTouchableOpacity>
  );
}

/** A block of the menu: its title over a grid of icons. */
export function MenuBlockView(props: Props) {
  const entries = useAppSelector((state) => shownEntries(props.block, props.memberType, state), shallowEqual);
  const columns = entries.length === 3 ? 3 : 4;
  return (
    <Card title={I18n.translate(props.block.title)}>
      <View style={styles.grid}>
        {entries.map((entry) => (
          <EntryButton key={entry.label} {...props} entry={entry} columns={columns} />
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Spacing.base, marginHorizontal: -Spacing.small },
  // On a small phone the longest word, "Penggunaan", would break if its place were narrower.
  entry: { alignItems: 'center', gap: 6, paddingHorizontal: 1 },
  disc: { width: 44, height: 44 },
  icon: { width: 28, height: 28 },
  label: { maxWidth: '100%', textAlign: 'center' },
  badge: {
    position: 'absolute',
    top: -4,
    right: -8,
    minWidth: 18,
    overflow: 'hidden',
    paddingVertical: 1,
    paddingHorizontal: 5,
    borderRadius: 9,
    textAlign: 'center',
    backgroundColor: Palette.price,
  },
});
