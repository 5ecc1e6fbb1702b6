import { useMemo } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Spacing, Theme } from '../tokens/design-tokens';
import { VideoFrame } from '../video/VideoFrame';
import { HtmlParagraph, type TagsStyles } from './HtmlParagraph';
import { HtmlPicture } from './HtmlPicture';
import { type HtmlBlock, htmlBlocks } from './html-blocks';
import { openLink } from './links';

interface Props {
  /** A piece of HTML. Its own styles and scripts are dropped: if it needs its styles, use `HtmlFrame`. */
  source?: string | null;
  /** The maximum number of lines of each paragraph; 0 for all. */
  numberOfLines?: number;
  textStyle?: StyleProp<TextStyle>;
  tagsStyles?: TagsStyles;
  /** Reduces the space between paragraphs. */
  isRedemptionCentre?: boolean;
  /** By default the app's own links are followed and web addresses open outside. */
  onLinkPress?: (url: string) => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

const PLAYER_HEIGHT = ((Theme.deviceWidth - 2 * Spacing.base) * 9) / 16;
const ITEM_GAP = 4;

const isInList = (block?: HtmlBlock) => block?.kind === 'text' && block.depth > 0;

/** Short markup rendered with the app's own texts and images. */
export function HtmlContentView({
  source,
  tagsStyles = {},
  isRedemptionCentre,
  onLinkPress = openLink,
  testID,
  style,
  ...texts
}: Props) {
  const blocks = useMemo(() => htmlBlocks(source ?? ''), [source]);
  const gap = isRedemptionCentre ? Spacing.smaller : Spacing.base;

  function draw(block: HtmlBlock) {
    if (block.kind === 'frame') return <VideoFrame address={block.src} height={PLAYER_HEIGHT} />;
    if (block.kind === 'image') return <HtmlPicture key={block.src} {...block} onLinkPress={onLinkPress} />;
    return <HtmlParagraph {...texts} block={block} tagsStyles={tagsStyles} onLinkPress={onLinkPress} />;
  }

  return (
    <View testID={testID} style={style}>
      {blocks.map((block, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: blocks have nothing but their order
          key={index}
          style={index > 0 && { marginTop: isInList(block) && isInList(blocks[index - 1]) ? ITEM_GAP : gap }}
        >
          {draw(block)}
        </View>
      ))}
    </View>
  );
}
