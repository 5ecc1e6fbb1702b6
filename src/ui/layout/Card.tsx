import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { SectionHeading } from '../text/SectionHeading';
import { Palette, Spacing } from '../tokens/design-tokens';
import { Divider } from './Divider';

interface Props extends ViewProps {
  title?: string;
  /** Placed at the end of the title's line: a `ViewAllLink`, a small button. */
  action?: ReactNode;
  /** Contains rows, which have their own margins, and separates them with lines. */
  isList?: boolean;
}

/** Groups content on white. Cards are placed on a `Screen` with the ground "page". */
export const Card = ({ title, action, isList, children, style, ...others }: Props) => (
  <View {...others} style={[styles.card, !isList && styles.padded, style]}>
    {!!title && (
      <SectionHeading title={title} style={isList && styles.listTitle}>
        {action}
      </SectionHeading>
    )}
    {isList
      ? Children.toArray(children).map((row, index) => (
          <Fragment key={isValidElement(row) ? row.key : index}>
            {index > 0 && <Divider kind="inset" />}
            {row}
          </Fragment>
        ))
      : children}
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: Spacing.rounded.small, backgroundColor: Palette.surface },
  padded: { padding: Spacing.base, gap: Spacing.small },
  listTitle: { padding: Spacing.base, paddingBottom: Spacing.smallest },
});
