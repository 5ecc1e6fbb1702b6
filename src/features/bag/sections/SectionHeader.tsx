/*
 * Draws the heading above a group of bag lines: a row with the title and the fee badge, then one
 * caption line per note. The wording arrives finished in the heading, so the code here decides
 * only which parts appear and whether the title can be pressed. A supplier name makes the title a
 * link to that supplier's products where `canLeave` allows it. Otherwise the title is plain and
 * may have a tooltip button.
 */
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/navigation-service';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { NoticeButton } from '@/ui/overlays/NoticeButton';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import type { Heading, Note } from './section-heading';

/**
 * The plain text of a note is the React key of its line, so the notes of one heading must differ
 * in text: ['a', { strong: 'b' }] and ['ab'] would collide.
 */
const plain = (note: Note) => note.map((part) => (typeof part === 'string' ? part : part.strong)).join('');

/**
 * Strings in a React array need no key, but elements do. The highlighted parts of one note must
 * therefore differ from each other.
 */
const NoteLine = ({ note }: { note: Note }) => (
  <CustomText variant="caption" color="textSecondary">
    {note.map((part) =>
      typeof part === 'string' ? (
        part
      ) : (
        <CustomText key={part.strong} variant="captionStrong" color="price">
          {part.strong}
        </CustomText>
      ),
    )}
  </CustomText>
);

/** The title of a group of lines, with its delivery fee and what there is to say about its delivery. */
export function SectionHeader({ heading, canLeave }: { heading: Heading; canLeave: boolean }) {
  const { title, notes, fee, toolTip, supplierName } = heading;
  const name = (
    <CustomText role="heading" variant="heading" style={styles.title}>
      {title}
    </CustomText>
  );
  // A heading with both a supplier name and a tooltip shows the tooltip only when `canLeave` is
  // false. The `!!` keeps an empty fee or tooltip from ending up as a bare string outside a text
  // element.
  return (
    <View style={styles.header}>
      <View style={styles.top}>
        {supplierName && canLeave ? (
          <CustomTouchableOpacity
            role="link"
            hitSlop={Spacing.small}
            onPress={() => NavigationService.push('GeneralProductListPage', { supplierName, title: supplierName })}
            style={styles.name}
          >
            {name}
            <AppImage source={Images.icon_arrow_gray()} style={styles.chevron} />
          </CustomTouchableOpacity>
        ) : (
          <View style={styles.name}>
            {name}
            {!!toolTip && <NoticeButton text={toolTip} position="top" />}
          </View>
        )}
        {!!fee && (
          <CustomText variant="tag" color="textSecondary" style={styles.fee}>
            {fee}
          </CustomText>
        )}
      </View>
      {notes.map((note) => (
        <NoteLine key={plain(note)} note={note} />
      ))}
    </View>
  );
}

/**
 * The row wraps, so a badge that does not fit beside a long title moves below it. The title may
 * shrink within the full width, which leaves room for the arrow or the tooltip button.
 */
const styles = StyleSheet.create({
  header: { paddingVertical: Spacing.small, paddingHorizontal: Spacing.base, gap: Spacing.smallest },
  top: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.smallest,
  },
  name: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: Spacing.smallest },
  title: { flexShrink: 1 },
  chevron: { width: 16, height: 16 },
  fee: {
    paddingVertical: 2,
    paddingHorizontal: Spacing.smaller,
    borderWidth: Spacing.hairline,
    borderColor: Palette.border,
    borderRadius: Spacing.rounded.tiny,
  },
});
