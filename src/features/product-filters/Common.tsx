import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { FilterColors } from './filter-styles';

interface Props {
  title?: string;
  /** What is chosen, from `Common.hintTemplate`. */
  hint?: ReactNode;
  /** The link below the values, which shows the rest of them. */
  more?: { desc: string; click: () => void };
  isShowTitle?: boolean;
  hideBottomLine?: boolean;
  children: ReactNode;
}

function Section({ title, hint, more, isShowTitle = true, hideBottomLine = false, children }: Props) {
  return (
    <View style={[styles.section, !hideBottomLine && styles.rule]}>
      {isShowTitle && (
        <View style={styles.header}>
          <CustomText role="heading" style={styles.title}>
            {title}
          </CustomText>
          {hint}
        </View>
      )}
      {children}
      {more?.desc ? (
        <CustomTouchableOpacity onPress={more.click} hitSlop={10} style={styles.more}>
          <CustomText style={styles.moreText}>{more.desc}</CustomText>
        </CustomTouchableOpacity>
      ) : null}
    </View>
  );
}

/** How many values are chosen, and which. */
function hintTemplate(count: number, text: string): ReactNode {
  if (count === 0) return null;
  return (
    <View style={styles.hint}>
      <View style={styles.badge}>
        <CustomText style={styles.count}>{count}</CustomText>
      </View>
      <CustomText numberOfLines={1} style={styles.chosen}>
        {text}
      </CustomText>
    </View>
  );
}

/** The frame of a filter's section. */
export const Common = Object.assign(Section, { hintTemplate });

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  section: { paddingVertical: zeplinSize(16), backgroundColor: Colors.white },
  rule: { borderBottomWidth: 1, borderBottomColor: FilterColors.rule },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.smaller,
    marginBottom: zeplinSize(10),
    paddingHorizontal: zeplinSize(20),
  },
  title: {
    flexShrink: 0,
    maxWidth: '60%',
    fontFamily: Typography.fontFamily.medium,
    fontSize: Typography.zeplin.font15,
  },
  hint: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  badge: {
    width: zeplinSize(18),
    height: zeplinSize(18),
    borderRadius: zeplinSize(9),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: FilterColors.badge,
  },
  count: { fontSize: Typography.zeplin.font12, fontWeight: '400', color: FilterColors.badgeText },
  chosen: { flexShrink: 1, marginHorizontal: zeplinSize(5), fontSize: 12 },
  more: { alignSelf: 'flex-start', marginTop: 10, marginLeft: 20 },
  moreText: { fontSize: Typography.zeplin.font14, color: FilterColors.link, textDecorationLine: 'underline' },
});
