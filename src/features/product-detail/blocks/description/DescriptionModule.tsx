import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ProductWsDTO } from '@/records/product';
import { currentStore } from '@/store/current-store';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Spacing } from '@/ui/tokens/design-tokens';
import { type AttributeRow, attributeRows, featuresOf } from './attribute-rows';
import { RichText } from './RichText';

interface Props {
  pdpData?: ProductWsDTO;
  /** HTML that replaces the product's description. */
  text?: string;
  isShowTitle?: boolean;
  /** The most lines of each paragraph; 0 for all. */
  numberOfLines?: number;
  /** Only until `isExpanded`. */
  maxHeight?: number;
  isExpanded?: boolean;
  /** Reduces the space between paragraphs. */
  isRedemptionCentre?: boolean;
}

function Attribute({ name, kind, values = [] }: AttributeRow) {
  const title = I18n.translate(`pdp_description_${name}`);
  if (kind === 'badge') {
    return (
      <View style={styles.badge}>
        <AppImage source={Images.tick_purple()} style={styles.tick} />
        <CustomText variant="body">{title}</CustomText>
      </View>
    );
  }
  return (
    <View style={styles.section}>
      <CustomText role="heading" variant="bodyStrong">
        {title}
      </CustomText>
      {[...new Set(values)].map((html) => (
        <RichText key={html} html={html} label={title} isShort />
      ))}
    </View>
  );
}

/** A product's description and its attributes. It has no margins of its own. */
export function DescriptionModule({ pdpData, text, isShowTitle = true, maxHeight, isExpanded, ...look }: Props) {
  const title = I18n.translate('pdp_label_description');
  const html = text ?? pdpData?.description;
  const hasTitle = isShowTitle && (Boolean(pdpData?.description) || featuresOf(pdpData).length > 0);
  return (
    <View {...TestIds.testID(TestIds.pdpDescription)} style={[styles.block, !isExpanded && { height: maxHeight }]}>
      {hasTitle && <SectionHeading title={title} style={styles.title} />}
      {!!html && <RichText html={html} label={title} {...look} />}
      {attributeRows(pdpData, currentStore.region()).map((row) => (
        <Attribute key={row.name} {...row} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { overflow: 'hidden' },
  title: { marginBottom: Spacing.smaller },
  section: { marginTop: Spacing.base, gap: Spacing.smallest },
  badge: { marginTop: Spacing.smallest, flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  tick: { width: 16, height: 16 },
});
