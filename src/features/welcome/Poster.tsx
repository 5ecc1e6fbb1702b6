import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NavigationService } from '@/navigation/navigation-service';
import { useBottomButtonHeight } from '@/ui/buttons/BottomButton';
import { HtmlFrame } from '@/ui/html/HtmlFrame';
import type { Drawing } from '@/ui/pictures/drawing';
import { PagePicture } from '@/ui/states/PagePicture';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';

interface Props {
  /** The picture from the backend; `own` is shown without one. */
  image?: string;
  own: Drawing;
  html: string;
  /** The text's name for screen readers. */
  label: string;
  /** The text is black, not white. */
  isLight?: boolean;
  /** The space between the text and the page's `BottomButton`. */
  foot?: number;
  style?: StyleProp<ViewStyle>;
}

// The sizes are scaled to the window like the picture, so that the text stays on the picture's plain bottom.
const lettering = (color: string, linkColor: string) =>
  `body{font-family:Rubik,Helvetica,Arial,sans-serif;color:${color};text-align:center;text-wrap:balance}` +
  `a{color:${linkColor};display:inline-block}h2{margin:0;font-size:${Typography.normalize(22)}px;line-height:1.3}p{margin:8px 0 0;font-size:${Typography.normalize(16)}px;line-height:1.4}`;

function openLink(url: string): void {
  if (url.startsWith('http')) NavigationService.navigate('Webview', { url, title: '' });
}

/** A full-page picture with a formatted text at its bottom. A text that is too long for the page scrolls. */
export function Poster({ image, own, html, label, isLight = false, foot = 0, style }: Props) {
  const marginBottom = useBottomButtonHeight() + foot;
  return (
    <View style={[{ backgroundColor: isLight ? Colors.white : Colors.deepBlue }, style]}>
      <PagePicture uri={image} own={own} />
      <ScrollView style={{ marginBottom }} contentContainerStyle={styles.text}>
        <HtmlFrame
          html={html}
          aria-label={label}
          customStyle={isLight ? lettering(Colors.black, Colors.secondary) : lettering(Colors.white, Colors.aquaBlue)}
          onLinkPress={openLink}
        />
      </ScrollView>
    </View>
  );
}

/** The usual dark button would be invisible on a poster's dark bottom. */
export const brightButton = {
  style: { backgroundColor: Colors.primary },
  labelStyle: { color: Colors.black },
};

const styles = StyleSheet.create({
  text: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    paddingTop: Theme.NavBarHeight,
    paddingHorizontal: Theme.zeplinSize(24),
  },
});
