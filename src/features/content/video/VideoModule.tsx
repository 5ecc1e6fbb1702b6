/*
 * Draws a card with a video on top and, where there is any, a title and a description below it.
 * The address reaches the video module only while the card has focus; otherwise that module gets
 * undefined in place of a video.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { ScreenDimensions } from '@/ui/tokens/screen-dimensions';
import { NewVideoModule } from './NewVideoModule';

interface Props {
  title?: string;
  description?: string;
  /** The address of the video's player. */
  video_url?: string;
  /** Off while another screen covers this one: the video stops. */
  isFocus?: boolean;
}

/**
 * A 16:9 picture as wide as the screen less 32 design units: a width of 343 gives 343 * 9 / 16,
 * about 193. It is worked out once, when the module loads.
 */
const height = ((ScreenDimensions.screenWidth - Theme.zeplinSize(32)) * 9) / 16;

/** A video with its description. */
export const VideoModule = ({ title, description, video_url, isFocus = true }: Props) => (
  <View style={styles.card}>
    <NewVideoModule video={isFocus ? { content: video_url } : undefined} playerHeight={height} />
    {(title || description) && (
      <View style={styles.texts}>
        {title && <CustomText style={styles.title}>{title}</CustomText>}
        {description && <CustomText style={styles.description}>{description}</CustomText>}
      </View>
    )}
  </View>
);

/**
 * Declared after the height, which therefore has to go through Theme.
 */
const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  card: { borderRadius: Spacing.rounded.small, backgroundColor: Colors.whiteTwo, overflow: 'hidden' },
  texts: { gap: zeplinSize(4), padding: zeplinSize(12) },
  title: { fontSize: Typography.zeplin.font14, fontFamily: Typography.fontFamily.medium },
  description: { fontSize: Typography.zeplin.font12, color: Colors.brownishGrey },
});
