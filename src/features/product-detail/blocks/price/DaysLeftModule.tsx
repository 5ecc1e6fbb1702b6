import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { EnvConstants } from '@/config/build/build-config';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import { useServerNow } from '@/config/use-server-now';
import { ShareHelper } from '@/flows/share-helper';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { AppConfigActions } from '@/store/app-config/actions';
import { currentStore, dispatch } from '@/store/current-store';
import { IconButton } from '@/ui/buttons/IconButton';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';
import { stampDeadlines } from './stamp-deadlines';

const looks = {
  issuance: { icon: Images.icon_iconEstamp, text: 'eStamp_pdp_label_estampIssurance' },
  redemption: { icon: Images.icon_iconEstampRedemption, text: 'eStamp_pdp_label_productRedemption' },
};

/** Stamps only exist in the app, so the link opens the app even in markets whose product links open the web shop. */
function share(product: ProductWsDTO) {
  const code = ProductUtils.getPDPCode(product);
  const name = `${ProductUtils.getPDPBrandName(product)} ${ProductUtils.getPDPProductName(product)}`;
  const base = EnvConstants.INTERNAL_SHARE_API.replace('{bu}', () => currentStore.region() || 'my');
  FaEventLog.sendFAEventLog(FaEventName.SHARE_PRODUCT, { product_id: code, productName: name });
  ShareHelper.openShare(`${name}\n${base}/app/share?type=PDP&refVal=${code}`);
}

/** The last days of the product's e-stamp campaign. */
export function DaysLeftModule({ page: { variant, data } }: BlockProps) {
  const now = useServerNow();
  useEffect(() => {
    dispatch(AppConfigActions.getServerTime());
  }, []);
  const deadlines = stampDeadlines(data.pdpEstampData?.[0], new Date(now));
  if (deadlines.length === 0) return null;
  return (
    <Block isJoined testID="pdp-stamp-days" style={styles.block}>
      {deadlines.map(({ kind, date, daysLeft }, at) => (
        <View key={kind} style={styles.row}>
          <AppImage source={looks[kind].icon()} resizeMode="contain" style={styles.icon} />
          <CustomText variant="caption" color="textSecondary" style={styles.text}>
            {`${I18n.translate(looks[kind].text)} ${formatDate(date, 'DD/MM/YY')}  `}
            {daysLeft !== undefined && (
              <CustomText variant="captionStrong" color="error">
                {`${daysLeft} ${I18n.translate('eStamp_pdp_label_daysLeft', { count: daysLeft })}`}
              </CustomText>
            )}
          </CustomText>
          {at === 0 && (
            <IconButton
              icon={Images.share()}
              label={I18n.translate('pdp_button_shareStampOffer')}
              onPress={() => share(variant)}
              style={styles.share}
            />
          )}
        </View>
      ))}
    </Block>
  );
}

const styles = StyleSheet.create({
  block: { paddingBottom: 0 },
  row: { minHeight: 28, flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  icon: { width: 18, height: 18 },
  text: { flex: 1 },
  share: { marginRight: -Spacing.smaller },
});
