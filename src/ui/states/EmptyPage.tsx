import { StyleSheet } from 'react-native';
import type { ImageSource } from '../media/image-source';
import { PageImages } from '../pictures/page-images';
import { Spacing } from '../tokens/design-tokens';
import { EmptyState } from './EmptyState';

interface Props {
  emptyText?: string;
  imageSource?: ImageSource;
}

/**
 * Lies over a page that has nothing to list, and lets touches through to the controls of the page. A page that renders
 * its list or nothing uses `EmptyState`.
 */
export const EmptyPage = ({ emptyText, imageSource = PageImages.coupon_empty_icon() }: Props) => (
  <EmptyState picture={imageSource} text={emptyText} style={styles.layer} />
);

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: Spacing.smaller,
    bottom: 0,
    width: '100%',
    backgroundColor: 'transparent',
    pointerEvents: 'none',
  },
});
