import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ImageSource } from '../media/image-source';
import { Images } from '../pictures/images';
import { Theme } from '../tokens/design-tokens';
import { EmptyState } from './EmptyState';

interface Props {
  emptyText?: string;
  imageSource?: ImageSource;
}

/** Lies over a page that has nothing to list. Touches go through to the page's controls. */
export function EmptyPage({
  emptyText = I18n.translate('empty_page_title'),
  imageSource = Images.coupon_empty_icon(),
}: Props) {
  return <EmptyState picture={imageSource} text={emptyText} style={styles.page} />;
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  page: {
    position: 'absolute',
    top: zeplinSize(50),
    bottom: 0,
    width: '100%',
    backgroundColor: 'transparent',
    pointerEvents: 'none',
  },
});
