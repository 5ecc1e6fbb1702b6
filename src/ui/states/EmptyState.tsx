import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { AppImage } from '../media/AppImage';
import type { ImageSource } from '../media/image-source';
import { Images } from '../pictures/images';
import { Theme } from '../tokens/design-tokens';
import { MessagePage } from './MessagePage';

export interface EmptyStateProps {
  picture?: ImageSource;
  title?: string;
  /** A page without title or text says that there is nothing here yet. */
  text?: string;
  /** What the shopper can do next. */
  button?: { label: string; onPress: () => void };
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Replaces an empty list. */
export const EmptyState = ({
  picture = Images.noResult(),
  title,
  text = title ? '' : I18n.translate('empty_page_title'),
  ...others
}: EmptyStateProps) => (
  <MessagePage
    picture={<AppImage source={picture} resizeMode="contain" style={styles.picture} />}
    title={title}
    text={text}
    {...others}
  />
);

const styles = StyleSheet.create({ picture: { width: Theme.zeplinSize(160), height: Theme.zeplinSize(160) } });
