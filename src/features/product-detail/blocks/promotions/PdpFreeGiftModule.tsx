import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { GiftOfferRecord } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { htmlToText } from '@/ui/html/html-blocks';
import { Divider } from '@/ui/layout/Divider';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

function Gift({ offer, terms }: { offer: GiftOfferRecord; terms?: string }) {
  const url = ProductUtils.getPDPProductCoverImage(offer.ovraGiftProduct);
  const name = offer.ovraGiftProduct?.name ?? '';
  const termsTitle = I18n.translate('pdp_free_gift_tag_tnc');
  const enlarge = () =>
    NavigationService.navigate('ImageEnlargePage', { currentPage: 0, productImageData: url ? [{ url }] : [] });
  return (
    <View style={styles.gift}>
      <CustomTouchableOpacity
        aria-label={`${I18n.translate('pdp_gallery_enlarge')}, ${name}`}
        disabled={!url}
        onPress={enlarge}
      >
        <AppImage
          source={url ? { uri: url } : Images.icon_default_square()}
          resizeMode="contain"
          style={styles.picture}
        />
      </CustomTouchableOpacity>
      <View style={styles.texts}>
        <CustomText variant="body">
          {`${I18n.translate('pdp_free_gift_tag_title_subtag', { R1: offer.giftQty ?? 1 })} ${name}`}
        </CustomText>
        {!!terms && (
          <CustomTouchableOpacity
            role="link"
            hitSlop={12}
            onPress={() => NavigationService.navigate('Webview', { url: terms, title: termsTitle })}
          >
            <CustomText variant="caption" color="accent" style={styles.link}>
              {termsTitle}
            </CustomText>
          </CustomTouchableOpacity>
        )}
      </View>
    </View>
  );
}

interface GroupProps {
  offers: GiftOfferRecord[];
  isOpen: boolean;
  onPress: () => void;
}

/** The gifts of one promotion, with the texts of its first offer. */
function GiftGroup({ offers, isOpen, onPress }: GroupProps) {
  const { thresholdType, thresholdValue, promotionLongDescription, tnC } = offers[0] ?? {};
  const tag = ProductUtils.getTranslationFreeGiftTag(thresholdType, thresholdValue);
  return (
    <View style={styles.group}>
      <CustomTouchableOpacity aria-expanded={isOpen} onPress={onPress} style={styles.header}>
        <View style={styles.texts}>
          {tag !== '' && <Tag text={tag} tone="highlight" />}
          <CustomText variant="body">{htmlToText(promotionLongDescription)}</CustomText>
        </View>
        <AppImage source={isOpen ? Images.icon_arrow_up_grey() : Images.icon_arrow_down_grey()} style={styles.arrow} />
      </CustomTouchableOpacity>
      {isOpen &&
        offers.map((offer, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an offer has no code of its own
          <Fragment key={at}>
            {at > 0 && <Divider kind="inset" />}
            <Gift offer={offer} terms={tnC} />
          </Fragment>
        ))}
    </View>
  );
}

/** Free gifts by promotion. At most one group is expanded, initially the first. */
export function PdpFreeGiftModule({ ovraGiftOffers }: { ovraGiftOffers: GiftOfferRecord[] }) {
  const [activeIndex, setActiveIndex] = useState(0);
  const groups = ProductUtils.groupByFreeGiftOffersPromotionCode(ovraGiftOffers).reverse();
  return groups.map((offers, at) => (
    <GiftGroup
      key={offers[0]?.promotionCode}
      offers={offers}
      isOpen={at === activeIndex}
      onPress={() => setActiveIndex(at === activeIndex ? -1 : at)}
    />
  ));
}

const styles = StyleSheet.create({
  group: { overflow: 'hidden', borderWidth: 1, borderColor: Palette.divider, borderRadius: Spacing.rounded.tiny },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smaller,
    padding: Spacing.small,
    backgroundColor: Palette.warningTint,
  },
  arrow: { width: 16, height: 16 },
  gift: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small, padding: Spacing.smaller },
  picture: { width: 85, height: 85 },
  texts: { flex: 1, alignItems: 'flex-start', gap: Spacing.smallest },
  link: { textDecorationLine: 'underline' },
});
