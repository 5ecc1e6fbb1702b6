import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Button } from '@/ui/buttons/Button';
import { HtmlFrame } from '@/ui/html/HtmlFrame';
import { Images } from '@/ui/pictures/images';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';
import { frameStyle } from '../description/frame-style';
import { descriptionHtml } from './supplier-rules';

const COLLAPSED_HEIGHT = 125;
const fade = ['rgba(255, 255, 255, 0)', Palette.surface] as const;

/** The supplier's description of itself. The frame always has its full height; only the surrounding box is cropped. */
export function AboutThisShopModule({ page }: BlockProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const [height, setHeight] = useState(0);
  const title = I18n.translate('pdp_sdd_aboutThisShop_title');
  const isLong = height > COLLAPSED_HEIGHT;
  return (
    <Block style={styles.block}>
      <SectionHeading title={title} />
      <View testID="pdp-about-shop" style={!isExpanded && styles.collapsed}>
        <HtmlFrame
          html={descriptionHtml(page.variant)}
          aria-label={title}
          customStyle={frameStyle()}
          onHeightChange={setHeight}
        />
        {isLong && !isExpanded && <LinearGradient colors={fade} style={styles.fade} />}
      </View>
      {isLong && (
        <Button
          kind="plain"
          isSmall
          icon={isExpanded ? Images.icon_arrow_up() : Images.icon_arrow_down()}
          label={I18n.translate(isExpanded ? 'aboutThisShop_label_show_less' : 'aboutThisShop_label_show_more')}
          onPress={() => setIsExpanded(!isExpanded)}
        />
      )}
    </Block>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacing.smaller },
  collapsed: { maxHeight: COLLAPSED_HEIGHT, overflow: 'hidden' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 48, pointerEvents: 'none' },
});
