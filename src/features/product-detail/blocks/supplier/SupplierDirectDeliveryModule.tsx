import { StyleSheet, View } from 'react-native';
import { EnvConstants } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import { DeepLink } from '@/navigation/deep-link';
import { appScheme } from '@/navigation/link-prefixes';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO, SupplierDetail } from '@/records/product';
import { ask } from '@/store/ask';
import { currentStore } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import { Button } from '@/ui/buttons/Button';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { HtmlContentView } from '@/ui/html/HtmlContentView';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading, ViewAllLink } from '@/ui/text/SectionHeading';
import { Spacing, TextStyles, Theme } from '@/ui/tokens/design-tokens';
import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';
import { RichText } from '../description/RichText';
import { deliveryTerms, descriptionHtml, type Term } from './supplier-rules';

const loadDetail = async (supplierCode: string | undefined): Promise<SupplierDetail | undefined> =>
  supplierCode ? ask((done, failed) => PdpActions.getSupplierDetail({ supplierCode }, done, failed)) : undefined;

function openShop({ supplierCode, supplierName, supplierWebUrl }: ProductWsDTO) {
  if (!supplierWebUrl) return NavigationService.navigate('PdpSupplierLandingPage', { supplierCode, supplierName });
  const link = `${appScheme}${currentStore.region()}/INAPPURL/?url=${supplierWebUrl}`;
  DeepLink.follow(link);
}

function Terms({ terms, isBrief }: { terms: Term[]; isBrief?: boolean }) {
  const variant = isBrief ? 'caption' : 'body';
  const numberOfLines = isBrief ? 1 : undefined;
  return (
    <View style={[styles.terms, isBrief && styles.fills]}>
      {terms.map((term) =>
        'html' in term ? (
          <HtmlContentView
            key={term.kind}
            source={term.html}
            numberOfLines={numberOfLines}
            textStyle={TextStyles[variant]}
          />
        ) : (
          <CustomText key={term.kind} variant={variant} numberOfLines={numberOfLines}>
            {term.text}
          </CustomText>
        ),
      )}
    </View>
  );
}

/** Who sends the product, on which terms, and a link to their shop. */
export function SupplierDirectDeliveryModule({ page: { variant, actions } }: BlockProps) {
  const { supplierCode, supplierName = '', supplierIcon } = variant;
  // Until the supplier's own text is loaded, or if that fails, the terms come from the product's record.
  const terms = deliveryTerms(variant, useLoad(() => loadDetail(supplierCode), supplierCode).data);
  const about = descriptionHtml(variant);
  const showMore = () =>
    actions.openInfoSheet(
      supplierName,
      <>
        <Terms terms={terms} />
        {!!about && <RichText html={about} label={supplierName} />}
      </>,
    );
  return (
    <Block testID="pdp-supplier" style={styles.block}>
      <SectionHeading title={I18n.translate('pdp_sdd_title')} />
      <View style={styles.row}>
        <View style={[styles.fills, styles.terms]}>
          <CustomText variant="bodyStrong">{supplierName}</CustomText>
          {!!about && <ViewAllLink text={I18n.translate('pdp_sdd_moreAboutThisShop')} onPress={showMore} />}
        </View>
        {!!supplierIcon?.url && (
          <AppImage
            source={{ uri: EnvConstants.TOLVARY_IMAGE() + supplierIcon.url }}
            resizeMode="contain"
            style={styles.logo}
          />
        )}
      </View>
      {terms.length > 0 && (
        <CustomTouchableOpacity onPress={showMore} style={styles.row}>
          <Terms terms={terms} isBrief />
          <AppImage source={Images.icon_arrow_gray()} style={styles.chevron} />
        </CustomTouchableOpacity>
      )}
      <Button kind="secondary" label={I18n.translate('pdp_sdd_btn')} onPress={() => openShop(variant)} />
    </Block>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacing.small },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  fills: { flex: 1 },
  terms: { gap: Spacing.smallest },
  logo: { width: Theme.zeplinSize(140), height: Theme.zeplinSize(40) },
  chevron: { width: 16, height: 16 },
});
