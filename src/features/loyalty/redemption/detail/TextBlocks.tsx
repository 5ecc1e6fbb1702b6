import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { DescriptionModule } from '@/features/product-detail';
import type { ProductWsDTO } from '@/records/product';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

const FOLDED_HEIGHT = 90;

interface ToggleProps {
  label: string;
  isHeading?: boolean;
  isOpen: boolean;
  onChange: (isOpen: boolean) => void;
}

const Toggle = ({ label, isHeading, isOpen, onChange }: ToggleProps) => (
  <CustomTouchableOpacity
    aria-label={label}
    aria-expanded={isOpen}
    hitSlop={Spacing.small}
    onPress={() => {
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
      onChange(!isOpen);
    }}
    style={[styles.toggle, isHeading && styles.spread]}
  >
    <CustomText variant={isHeading ? 'heading' : 'body'} color={isHeading ? 'text' : 'accent'}>
      {label}
    </CustomText>
    <AppImage source={Images.icon_arrow_gray()} style={[styles.arrow, isOpen ? styles.up : styles.down]} />
  </CustomTouchableOpacity>
);

export const RedemptionMethod = ({ text }: { text: string }) => (
  <Card title={I18n.translate('redemptionProduct_label_redemptionMethod')}>
    <DescriptionModule text={text} isShowTitle={false} />
  </Card>
);

/** The product's description; a long one is collapsed. */
export function Description({ product }: { product: ProductWsDTO }) {
  const [isLong, setIsLong] = useState(false);
  const [isExpanded, setIsExpanded] = useState(false);
  const label = I18n.translate(isExpanded ? 'redemptionProduct_label_showLess' : 'redemptionProduct_label_readMore');
  return (
    <Card title={I18n.translate('redemptionProduct_label_description')}>
      <View onLayout={({ nativeEvent }) => nativeEvent.layout.height > FOLDED_HEIGHT && setIsLong(true)}>
        <DescriptionModule
          pdpData={product}
          isShowTitle={false}
          isRedemptionCentre
          {...(isLong && !isExpanded && { numberOfLines: 3, maxHeight: FOLDED_HEIGHT })}
        />
      </View>
      {isLong && <Toggle label={label} isOpen={isExpanded} onChange={setIsExpanded} />}
    </Card>
  );
}

export function TermsAndConditions({ text }: { text: string }) {
  const [isExpanded, setIsExpanded] = useState(false);
  const label = I18n.translate('redemptionProduct_label_termsAndConditions');
  return (
    <Card>
      <Toggle label={label} isHeading isOpen={isExpanded} onChange={setIsExpanded} />
      {isExpanded && <DescriptionModule text={text} isShowTitle={false} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.smallest },
  spread: { justifyContent: 'space-between' },
  arrow: { width: 16, height: 16 },
  down: { transform: [{ rotate: '90deg' }] },
  up: { transform: [{ rotate: '-90deg' }] },
});
